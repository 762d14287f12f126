import { fireEvent, screen } from '@testing-library/react-native';
import { renderInScreen } from '@tests/harness';
import { PageHeader, type PageHeaderProps } from './PageHeader';

const buttonNames = () =>
  screen.queryAllByRole('button').map((button) => button.props.accessibilityLabel ?? null);

test.each<[string, PageHeaderProps, (string | null)[]]>([
  ['a tab page', { type: 'tabPage' }, []],
  ['a modal', { type: 'modal' }, [null]],
  [
    'kinds of the other side',
    { type: 'subPage', leftButtonType: 'options', rightButtonType: 'back' },
    ['Extra options menu', 'back'],
  ],
])('buttons of %s', (_, props, expected) => {
  renderInScreen(<PageHeader {...props} text="Title" />);
  expect(buttonNames()).toEqual(expected);
});

test('the left buttons leave the page by themselves', () => {
  const { navigation, rerender } = renderInScreen(<PageHeader type="modal" text="Title" />);
  fireEvent.press(screen.getByText('Close'));
  expect(navigation.dismissModal).toHaveBeenCalledWith();
  rerender(<PageHeader type="subPage" text="Title" leftButtonType="back" />);
  fireEvent.press(screen.getByTestId('PageHeaderBackButton'));
  expect(navigation.goBack).toHaveBeenCalledWith();
});

test.each<[boolean, Partial<PageHeaderProps>]>([
  [true, { useNetworkHandling: true, isConnected: true }],
  [true, { isConnected: false }],
  [false, { useNetworkHandling: true, isConnected: false }],
  [false, { useNetworkHandling: true }],
])('the right button acts: %s with %j', (acts, network) => {
  const onPress = jest.fn();
  const { navigation } = renderInScreen(
    <PageHeader
      type="subPage"
      text="Title"
      rightButtonText="Save"
      onRightButtonPress={onPress}
      {...network}
    />,
  );
  fireEvent.press(screen.getByText('Save'));
  expect(onPress).toHaveBeenCalledTimes(acts ? 1 : 0);
  expect(navigation.showModal.mock.calls).toEqual(acts ? [] : [['hv.no_network']]);
});

test('only some right buttons can be disabled', () => {
  const onPress = jest.fn();
  const props = { type: 'subPage', text: 'Title', isDisabled: true, onRightButtonPress: onPress } as const;
  const { rerender } = renderInScreen(<PageHeader {...props} rightButtonType="next" />);
  fireEvent.press(screen.getByText('Next'));
  expect(onPress).not.toHaveBeenCalled();
  rerender(<PageHeader {...props} rightButtonType="submit" />);
  fireEvent.press(screen.getByText('Submit'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

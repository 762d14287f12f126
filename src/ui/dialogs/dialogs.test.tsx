import { act, fireEvent, screen } from '@testing-library/react-native';
import { openApp, renderInScreen } from '@tests/harness';
import { Modal, Text } from 'react-native';
import { AlertDialog } from './AlertDialog';
import { BaseModal } from './BaseModal';
import { EditMenu } from './EditMenu';
import { TransparentModal } from './TransparentModal';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
const pressBackKey = () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');

test('a transparent modal closes by its button and the back key, and only when its owner says so', () => {
  const onClose = jest.fn();
  const draw = (visible: boolean) => (
    <TransparentModal visible={visible} onClose={onClose}>
      <Text>Card</Text>
    </TransparentModal>
  );
  const { rerender } = renderInScreen(draw(true));
  fireEvent.press(screen.getByTestId('closeButton'));
  pressBackKey();
  expect(onClose).toHaveBeenCalledTimes(2);
  expect(screen.getByText('Card')).toBeTruthy();
  rerender(draw(false));
  expect(screen.queryByText('Card')).toBeNull();
  wait(600);
  expect(screen.UNSAFE_getByType(Modal).props.visible).toBe(false);
});

test('a transparent modal without a way out has no close button', () => {
  renderInScreen(<TransparentModal visible />);
  expect(screen.queryByTestId('closeButton')).toBeNull();
  pressBackKey();
});

test('an alert asks or tells', () => {
  const onOkPress = jest.fn();
  const onCancelPress = jest.fn();
  const props = {
    visible: true,
    title: 'Leave?',
    description: 'Sure?',
    secondDescription: 'Really?',
    onOkPress,
  };
  const { rerender } = renderInScreen(<AlertDialog {...props} onCancelPress={onCancelPress} disabled />);
  expect(screen.queryByText('Really?')).toBeNull();
  fireEvent.press(screen.getByText('OK'));
  fireEvent.press(screen.getByText('Cancel'));
  pressBackKey();
  expect([onOkPress.mock.calls.length, onCancelPress.mock.calls.length]).toEqual([0, 2]);

  rerender(<AlertDialog {...props} />);
  expect(screen.queryByText('Cancel')).toBeNull();
  pressBackKey();
  expect(onOkPress).toHaveBeenCalledTimes(1);
});

test('the edit menu opens and closes with every change', () => {
  const draw = (showing: boolean) => (
    <EditMenu showing={showing} onClose={jest.fn()} titleLocale="editMenu.topBar.title" />
  );
  const isOpen = () => screen.root.props.accessibilityViewIsModal;
  const { rerender } = renderInScreen(draw(true));
  wait(400);
  expect(isOpen()).toBe(false);
  rerender(draw(false));
  wait(400);
  expect(isOpen()).toBe(true);
  rerender(draw(true));
  wait(400);
  expect(isOpen()).toBe(false);
});

test.each([
  [true, 1],
  [false, 0],
])('offline, the OK button of a card that it only closes (%s) takes %i presses', (okOnlyCloses, presses) => {
  const app = openApp();
  const okButton = jest.fn();
  app.render(<BaseModal okButton={okButton} okButtonText="Done" okOnlyCloses={okOnlyCloses} />);
  app.setConnected(false);
  fireEvent.press(screen.getByText('Done'));
  expect(okButton).toHaveBeenCalledTimes(presses);
});

import { fireEvent, screen } from '@testing-library/react-native';
import { renderInScreen } from '@tests/harness';
import { WeighInInput } from '@/forms/measures/WeighInInput';

jest.mock('@/platform/system/platformFlags', () => ({
  ...jest.requireActual('@/platform/system/platformFlags'),
  isAndroid: true,
}));
jest.mock('@/platform/accessibility/useScreenReaderEnabled', () => ({ useScreenReaderEnabled: () => true }));

test('Android’s screen reader is given one list after the other', () => {
  const onChange = jest.fn();
  renderInScreen(<WeighInInput onChange={onChange} />);
  for (const text of ['Enter your weight', '12']) fireEvent.press(screen.getByText(text));
  expect(screen.getByText('Pounds')).toBeTruthy();
  expect(onChange).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('7.5'));
  expect(onChange.mock.calls).toEqual([[79.60546093676122]]);
  screen.unmount();
});

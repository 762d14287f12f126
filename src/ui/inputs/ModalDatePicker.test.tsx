import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { fireEvent, screen } from '@testing-library/react-native';
import { renderInScreen } from '@tests/harness';
import { isAndroid } from '@/platform/system/platformFlags';
import { ModalDatePicker } from './ModalDatePicker';

const minimumDate = new Date(2026, 2, 1, 12);
const maximumDate = new Date(2026, 2, 20, 9);

const choose = (date: Date) => {
  if (isAndroid) {
    jest.mocked(DateTimePickerAndroid.open).mock.lastCall?.[0].onValueChange?.({} as never, date);
    return;
  }
  fireEvent(screen.getByLabelText('Date'), 'valueChange', {}, date);
  fireEvent.press(screen.getByText('Confirm'));
};

test.each([
  ['within the limits', new Date(2026, 2, 10, 15), new Date(2026, 2, 10, 15)],
  ['on the last day, after its limit', new Date(2026, 2, 20, 15), maximumDate],
  ['on the first day, before its limit', new Date(2026, 2, 1, 8), minimumDate],
])('a moment %s is confirmed as one within them', (_case, chosen, confirmed) => {
  const onConfirm = jest.fn();
  renderInScreen(
    <ModalDatePicker isVisible {...{ minimumDate, maximumDate, onConfirm }} onCancel={jest.fn()} />,
  );
  choose(chosen);
  expect(onConfirm.mock.calls).toEqual([[confirmed]]);
});

import { screen } from '@testing-library/react-native';
import { renderInScreen } from '@tests/harness';
import { ModalDatePicker } from '@/ui/inputs/ModalDatePicker';
import { FormDatePicker } from './FormDatePicker';

const lateEvening = new Date(2021, 2, 1, 23, 30);

test.each([
  [false, lateEvening],
  [true, new Date('2021-03-01T00:00:00Z')],
])('the field holds the preset, then the pick (date only: %s)', (isDateOnly, stored) => {
  const preset = new Date(2000, 0, 3);
  const input = { name: 'day', value: preset, onChange: jest.fn(), onBlur: jest.fn(), onFocus: jest.fn() };
  renderInScreen(
    <FormDatePicker
      input={input}
      date={preset}
      isDateOnly={isDateOnly}
      isVisible={false}
      onCancel={jest.fn()}
    />,
  );
  screen.UNSAFE_getByType(ModalDatePicker).props.onConfirm(lateEvening);
  expect(input.onChange.mock.calls).toEqual([[preset], [stored]]);
});

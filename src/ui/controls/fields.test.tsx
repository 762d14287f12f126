/*
 * Checks two form controls: that `CheckBox` holds back its change until presses have stopped, and
 * that `SchemaFieldError` needs both an error and a touched field.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInScreen } from '@tests/harness';
import { CheckBox } from './CheckBox';
import { SchemaFieldError } from './SchemaFieldError';

// Presses fall at 0 and 50 ms with a rate of 100. At 149 nothing has been called, though the first
// press alone would have been due at 100; at 150 the one call comes.
test('a burst of presses on a check box asks once, after the press', () => {
  jest.useFakeTimers();
  const onChange = jest.fn();
  renderInScreen(<CheckBox isChecked onChange={onChange} debounceRate={100} testID="box" />);
  const box = screen.getByTestId('box');
  expect(box).toHaveProp('accessibilityLabel', 'Checkbox');
  fireEvent.press(box);
  act(() => jest.advanceTimersByTime(50));
  fireEvent.press(box);
  act(() => jest.advanceTimersByTime(99));
  expect(onChange).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(1));
  // Comparing the whole call list checks the count and the value at once: a checked box asks for
  // false.
  expect(onChange.mock.calls).toEqual([[false]]);
  jest.useRealTimers();
});

// Columns: test name, `errors`, `touched`, and whether the message shows.
test.each([
  ['an error not left yet', { a: 'Wrong' }, {}, false],
  ['a field without error', {}, { a: true }, false],
  ['an error left behind', { a: 'Wrong' }, { a: true }, true],
])('%s', (_, errors, touched, isShown) => {
  renderInScreen(<SchemaFieldError fieldName="a" errors={errors} touched={touched} />);
  expect(screen.queryAllByText('Wrong')).toHaveLength(isShown ? 1 : 0);
});

/*
 * Tests how buttons limit presses and follow the network. Fake timers step through the 600 ms
 * window exactly, and a captured listener stands in for the connectivity monitor.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { type Reachability, subscribeReachability } from '@/platform/connectivity';
import { addErrorBreadcrumb } from '@/platform/reporting/crashReporter';
import { Button } from './Button';
import { TextButton } from './TextButton';
import { Unhurried } from './Unhurried';

/**
 * Looks the button up anew at each use, so a redraw can't leave a test with an old element.
 */
const button = () => screen.getByRole('button');

test('what can’t be undone takes no press in its first 600 ms', () => {
  jest.useFakeTimers();
  const onPress = jest.fn();
  render(
    <Unhurried>
      <Button onPress={onPress} />
    </Unhurried>,
  );
  // One millisecond short of the limit; the single one added below reaches 600 and lets the press
  // through.
  act(() => jest.advanceTimersByTime(599));
  fireEvent.press(button());
  expect(onPress).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(1));
  fireEvent.press(button());
  expect(onPress).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test('runs once in 600 ms, also when redrawn in between', () => {
  jest.useFakeTimers();
  const onPress = jest.fn();
  // Each draw passes a new onPress function, so the limit has to outlast a change of handler.
  const draw = () => (
    <Button onPress={() => onPress()} breadcrumbMessage="like">
      <Text>Like</Text>
    </Button>
  );
  const { rerender } = render(draw());
  fireEvent.press(button());
  rerender(draw());
  // Presses fall at 0, 300 and 600 ms. The one at 300 is dropped and doesn't start the wait again,
  // or the one at 600 would be dropped too.
  jest.advanceTimersByTime(300);
  fireEvent.press(button());
  expect(onPress).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(300);
  fireEvent.press(button());
  expect(onPress).toHaveBeenCalledTimes(2);

  fireEvent(button(), 'pressOut');
  expect(addErrorBreadcrumb).toHaveBeenCalledWith('like');
  jest.useRealTimers();
});

test('a button that needs the internet follows the monitor', () => {
  let report: (reachability: Reachability) => void = () => {};
  // Has to be set before render, since that is when the button subscribes and report gets its
  // listener.
  jest.mocked(subscribeReachability).mockImplementation((listener) => {
    report = listener;
    return jest.fn();
  });
  const onPress = jest.fn();
  render(
    <TextButton text="Log in" onPress={onPress} useReachable accessibilityState={{ disabled: false }} />,
  );
  for (const [reachability, isEnabled] of [
    [null, false],
    [true, true],
    [false, false],
  ] as const) {
    act(() => report(reachability));
    // Clears the count, so each round is judged by its own press.
    onPress.mockClear();
    fireEvent.press(button());
    expect(onPress).toHaveBeenCalledTimes(isEnabled ? 1 : 0);
    // The caller passed disabled: false, which must not hide the real state. Null, for not yet
    // known, counts as disabled.
    expect(button()).toHaveProp('accessibilityState', expect.objectContaining({ disabled: !isEnabled }));
  }
});

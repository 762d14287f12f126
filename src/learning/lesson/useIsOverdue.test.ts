/*
 * Pins the hook's limit with fake timers: not overdue at 9 seconds, overdue at 10, and not overdue
 * when nothing is awaited.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useIsOverdue } from './useIsOverdue';

test.each([
  [true, 9_000, false],
  [true, 10_000, true],
  [false, 10_000, false],
])('waiting: %s, after %i ms, overdue: %s', async (isWaiting, elapsed, isOverdue) => {
  jest.useFakeTimers();
  const { result } = await renderHook(() => useIsOverdue(isWaiting));
  await act(() => void jest.advanceTimersByTime(elapsed));
  expect(result.current).toBe(isOverdue);
});

import { act, render, renderHook, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { LoadingOverlay } from './LoadingOverlay';
import { useIsOverdue } from './useIsOverdue';

beforeEach(() => void jest.useFakeTimers());
const wait = async (elapsed: number) => act(() => void jest.advanceTimersByTime(elapsed));

test.each([
  [true, 9_000, false],
  [true, 10_000, true],
  [false, 10_000, false],
])('waiting: %s, after %i ms, overdue: %s', async (isWaiting, elapsed, isOverdue) => {
  const { result } = await renderHook(() => useIsOverdue(isWaiting));
  await wait(elapsed);
  expect(result.current).toBe(isOverdue);
});

test('a second wait has its own ten seconds', async () => {
  const { result, rerender } = await renderHook((isWaiting: boolean) => useIsOverdue(isWaiting), {
    initialProps: true,
  });
  await wait(10_000);
  await rerender(false);
  await rerender(true);
  expect(result.current).toBe(false);
  await wait(10_000);
  expect(result.current).toBe(true);
});

test.each([
  [9_000, true],
  [10_000, false],
])(
  'after %i ms the overlay keeps touches and the screen reader off its screen: %s',
  async (elapsed, covers) => {
    await render(<LoadingOverlay visible />);
    await wait(elapsed);
    const { accessibilityViewIsModal, style } = screen.root?.props ?? {};
    expect([accessibilityViewIsModal, StyleSheet.flatten(style).pointerEvents !== 'none']).toEqual([
      covers,
      covers,
    ]);
  },
);

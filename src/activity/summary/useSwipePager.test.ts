import { act, renderHook } from '@testing-library/react-native';
import { useSwipePager } from './useSwipePager';

test.each([
  ['over 40 points to the left turn forward', 3, [-41], 4, [[true]]],
  ['over 40 to the right turn back', 3, [41], 2, [[false]]],
  ['exactly 40 turn nothing', 3, [-40], 3, []],
  ['there is nothing after the last week', 4, [-200], 4, []],
  ['there is nothing before the first', 1, [200], 1, []],
  ['a drag while the page turns is ignored', 1, [-90, -90], 2, [[true]]],
  ['a week beyond the last shows the last', 6, [], 4, []],
])('%s', (_, initialWeek, drags, week, changes) => {
  jest.useFakeTimers();
  const onChange = jest.fn();
  const { result } = renderHook(() => useSwipePager(4, 400, initialWeek, onChange));
  for (const distance of drags) act(() => result.current.gesture.onEnd(distance));
  act(() => jest.advanceTimersByTime(1000));
  expect([result.current.week, onChange.mock.calls]).toEqual([week, changes]);
});

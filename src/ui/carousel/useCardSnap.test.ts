import { act, renderHook } from '@testing-library/react-native';
import { useCardSnap } from './useCardSnap';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['a slow drag of over a quarter turns the card', 1, -90, 0, 2],
  ['exactly a quarter, or exactly the speed, does not', 1, -75, -800, 1],
  ['a short flick does', 1, -10, -801, 2],
  ['a flick to the right wins over the distance', 1, -20, 801, 0],
  ['a distance to the right wins over a flick to the left', 1, 20, -801, 0],
  ['the first card springs back', 0, 200, 900, 0],
  ['the last card springs back', 2, -200, -900, 2],
])('%s', (_, initialIndex, distance, speed, index) => {
  const onSnap = jest.fn();
  const { result } = renderHook(() => useCardSnap({ count: 3, step: 300, initialIndex, onSnap }));
  act(() => result.current.drag.onEnd(distance, speed));
  expect(onSnap.mock.calls).toEqual([[index]]);
  expect(result.current.currentIndex).toBe(index);
});

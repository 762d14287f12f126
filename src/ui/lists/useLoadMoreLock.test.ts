import { act, renderHook } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { isiOS } from '@/platform/system/platformFlags';
import { useLoadMoreLock } from './useLoadMoreLock';

const open = async (isScreenReaderOn = false) => {
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(isScreenReaderOn);
  const onLoadMore = jest.fn();
  const { result } = renderHook(() => useLoadMoreLock(onLoadMore));
  await act(async () => undefined);
  const scrollTo = (y: number) =>
    result.current.listEvents.onScroll({ nativeEvent: { contentOffset: { y } } } as never);
  const events = {
    end: () => result.current.listEvents.onEndReached(),
    flick: () => result.current.listEvents.onMomentumScrollBegin?.(),
    creep: () => scrollTo(5),
    move: () => scrollTo(20),
  };
  return (order: (keyof typeof events)[]) => {
    for (const event of order) events[event]();
    return onLoadMore.mock.calls.length;
  };
};

test.each([
  ['a short first page waits for the member', ['end'], 0],
  ['and then asks, though the list tells its end only once', ['end', 'flick'], 1],
  ['one scroll, one page', ['flick', 'end', 'end'], 1],
  ['the next scroll asks again', ['flick', 'end', 'flick', 'end'], 2],
  ['moving without momentum is no scroll', ['move', 'end'], 0],
] as const)('%s', async (_case, order, pages) => expect((await open())([...order])).toBe(pages));

test('VoiceOver scrolls without momentum', async () => {
  expect((await open(true))(['creep', 'end'])).toBe(0);
  expect((await open(true))(['move', 'end'])).toBe(isiOS ? 1 : 0);
});

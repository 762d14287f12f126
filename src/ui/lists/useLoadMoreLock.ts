import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useScreenReaderEnabled } from '@/platform/accessibility/useScreenReaderEnabled';
import { reportsMomentum } from '@/platform/display/momentumScroll';
import { isiOS } from '@/platform/system/platformFlags';

const LEAST_MOVE = 5;

/**
 * What a list passes on so that it asks for its next page only at its end, and once per scroll of the member:
 * a first page shorter than the screen would otherwise load all others. `onLoadMore` may answer false: it
 * asked for nothing, and the lock stays open. It opens when the list glides on, or else as soon as it is dragged.
 */
export const useLoadMoreLock = (onLoadMore: () => unknown, startsOpen = false, opensByDrag = false) => {
  const isScreenReaderOn = useScreenReaderEnabled();
  const lock = useRef({ isOpen: startsOpen, isEndWaiting: false, offset: 0 });

  const ask = () => {
    lock.current.isEndWaiting = false;
    lock.current.isOpen = onLoadMore() === false;
  };
  const unlock = () => {
    // The list tells of its end once only, maybe while the lock was closed.
    if (lock.current.isEndWaiting) ask();
    else lock.current.isOpen = true;
  };

  const listEvents = {
    onEndReached: () => {
      if (lock.current.isOpen) ask();
      else lock.current.isEndWaiting = true;
    },
    onMomentumScrollBegin: opensByDrag ? undefined : unlock,
    onScrollBeginDrag: opensByDrag ? unlock : undefined,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { y } = nativeEvent.contentOffset;
      const hasMoved = Math.abs(y - lock.current.offset) > LEAST_MOVE;
      lock.current.offset = y;
      // Neither browsers nor VoiceOver scroll with momentum.
      if (hasMoved && (!reportsMomentum || (isiOS && isScreenReaderOn))) unlock();
    },
  };
  const close = () => {
    lock.current.isOpen = false;
  };
  return { listEvents, close };
};

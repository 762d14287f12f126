import { useState } from 'react';
import { Animated, type NativeScrollEvent } from 'react-native';

export type ScrollOffset = Animated.Value;

const SHRINKING = 60;

/** Over the first points of scrolling a floating button shrinks to its icon. */
export const getScaleX = (scrollY: ScrollOffset, wide: number, narrow: number) =>
  scrollY.interpolate({ inputRange: [0, SHRINKING], outputRange: [wide, narrow], extrapolate: 'clamp' });

const createScrollOffset = () => {
  const scrollY = new Animated.Value(0);
  let last = 0;
  const setScrollY = (y: number) => {
    const next = Math.min(y, SHRINKING);
    if (next !== last) scrollY.setValue(next);
    last = next;
  };
  const followScroll = ({ nativeEvent }: { nativeEvent: NativeScrollEvent }) =>
    setScrollY(nativeEvent.contentOffset.y);
  return { scrollY, setScrollY, followScroll };
};

/** A list's offset for its floating buttons. It stands still further down, where each change would redraw them. */
export const useScrollOffset = () => useState(createScrollOffset)[0];

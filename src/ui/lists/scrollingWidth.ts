import type { Animated } from 'react-native';

export type ScrollOffset = Animated.Value;

/** Over the first 60 points of scrolling a floating button shrinks to its icon. */
export const getScaleX = (scrollY: ScrollOffset, wide: number, narrow: number) =>
  scrollY.interpolate({ inputRange: [0, 60], outputRange: [wide, narrow], extrapolate: 'clamp' });

import type { Animated } from 'react-native';

/** A row's offset: 0 with the first card in place, one step less for each further one. */
export type ScrollX = Pick<Animated.Value, 'interpolate'>;

/** Offsets spread evenly from a step before the card's place to a step after it. */
const getNodeInputRange = (nodeCount: number, index: number, step: number) =>
  Array.from({ length: nodeCount }, (_, node) => (-index - 1 + (2 * node) / (nodeCount - 1)) * step);

const interpolateArray = (outputRange: number[]) => (scrollX: ScrollX, index: number, step: number) =>
  scrollX.interpolate<number>({
    inputRange: getNodeInputRange(outputRange.length, index, step),
    outputRange,
    extrapolate: 'clamp',
  });

const getZoomValue = interpolateArray([0.8, 1, 1, 0.8, 0.8]);
const getPositionXValue = interpolateArray([0, -10, 0, 10, 0]);
const getPositionYValue = interpolateArray([-5, 0, -5]);

export const getOpacityValue = interpolateArray([0, 1, 0]);
export const getDotScaleValue = interpolateArray([1, 1.5, 1]);

export const getAnimatedCardStyle = (scrollX: ScrollX, index: number, step: number) => ({
  transform: [
    { scale: getZoomValue(scrollX, index, step) },
    { translateX: getPositionXValue(scrollX, index, step) },
    { translateY: getPositionYValue(scrollX, index, step) },
  ],
});

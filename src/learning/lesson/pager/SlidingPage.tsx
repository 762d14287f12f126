import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { enterPageAnew } from '@/platform/accessibility/pageFocus';
import { animate } from '@/platform/display/animate';
import { appTheme } from '@/ui/theme/appTheme';

const { screenWidth, screenHeight } = appTheme.metrics;

/** Where a page comes in from. */
const startOffsets = { left: -screenWidth, right: screenWidth, up: -screenHeight, down: screenHeight };
export type SlideDirection = keyof typeof startOffsets;

export const SlidingPage = ({ direction, children }: { direction: SlideDirection; children: ReactNode }) => {
  const [offset] = useState(() => new Animated.Value(startOffsets[direction]));
  useEffect(() => animate(offset, 0, 200), [offset]);
  useEffect(() => enterPageAnew(), []);
  const move = direction === 'up' || direction === 'down' ? { translateY: offset } : { translateX: offset };
  return <Animated.View style={[styles.page, { transform: [move] }]}>{children}</Animated.View>;
};

// As high as the room under the header at least, so that pages can keep their button at the bottom.
const styles = StyleSheet.create({ page: { flexGrow: 1 } });

/*
 * Animates a full-width bar to the share of pages reached and gives the same two numbers to screen
 * readers as a label.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { animate } from '@/platform/display/animate';
import { AnimatedProgressBar } from '@/ui/loading/AnimatedProgressBar';
import { size } from '@/ui/theme/size';
import { useMetrics } from '@/ui/theme/useMetrics';
import { pageOfLabel } from '../parts/pageOfLabel';

export const ProgressBar = ({ progress, totalRange }: { progress: number; totalRange: number }) => {
  const { screenWidth } = useMetrics();
  // Kept in state so that the bar moves on from where it stands instead of starting again at 0 on
  // each page.
  const [percent] = useState(() => new Animated.Value(0));
  // Page 3 of 12 gives 100 * 3 / 12 = 25 percent. `totalRange` must not be 0, which the pager
  // ensures by drawing the bar on chapter pages only.
  useEffect(() => animate(percent, (100 * progress) / totalRange, 800), [percent, progress, totalRange]);
  return (
    <View accessible role="progressbar" aria-label={pageOfLabel(progress, totalRange)} style={styles.track}>
      <AnimatedProgressBar isLoaded isNoBorder progress={percent} width={screenWidth} barHeight={size(3)} />
    </View>
  );
};

const styles = StyleSheet.create({ track: { marginVertical: 2 } });

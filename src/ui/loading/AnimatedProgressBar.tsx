import { Animated, type ColorValue, StyleSheet, View } from 'react-native';
import { appTheme } from '../theme/appTheme';

const { colors } = appTheme;

type AnimatedProgressBarProps = {
  isLoaded: boolean;
  /** In percent. */
  progress: Animated.Value;
  width: number;
  barHeight: number;
  backgroundColor?: ColorValue;
  barColor?: ColorValue;
  isNoBorder?: boolean;
};

export const AnimatedProgressBar = ({
  isLoaded,
  progress,
  width,
  barHeight,
  backgroundColor = colors.lightTone,
  barColor = colors.brandRed,
  isNoBorder,
}: AnimatedProgressBarProps) => {
  if (!isLoaded) return null;
  const shape = { width, height: barHeight, borderRadius: barHeight / 2 };
  // Slid in, not widened: only a transform can run on the animation thread.
  const translateX = progress.interpolate({
    inputRange: [0, 100],
    outputRange: [-width, 0],
    extrapolate: 'clamp',
  });
  return (
    <View aria-hidden style={[shape, styles.track, { backgroundColor }, !isNoBorder && styles.border]}>
      <Animated.View style={[shape, { backgroundColor: barColor, transform: [{ translateX }] }]} />
    </View>
  );
};

const styles = StyleSheet.create({
  track: { overflow: 'hidden' },
  border: { borderWidth: 1, borderColor: colors.midTone },
});

/*
 * Draws a disc with the place in a series, such as 2/5, and gives the screen reader one label for
 * it.
 */
import { Animated, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';
import { pageOfLabel } from './pageOfLabel';

const { baseStyle, colors, metrics } = appTheme;

type Props = {
  /**
   * Printed as it comes, so it counts from 1; a caller with a zero-based position adds one first.
   */
  currentIndex: number;
  total: number;
  /** Its opacity. */
  animatedValue?: Animated.AnimatedInterpolation<number> | number;
  style?: StyleProp<ViewStyle>;
};

/**
 * The opacity comes last in the style list, so it overrides one given in `style`.
 */
export const SubPageIndicator = ({ currentIndex, total, animatedValue = 1, style }: Props) => (
  <Animated.View
    accessible
    role="img"
    aria-label={pageOfLabel(currentIndex, total)}
    style={[styles.disc, style, { opacity: animatedValue }]}
  >
    <Text maxFontSizeMultiplier={1.2} style={baseStyle.primaryLightSmall}>{`${currentIndex}/${total}`}</Text>
  </Animated.View>
);

const styles = StyleSheet.create({
  disc: {
    ...circle(size(8)),
    alignSelf: 'flex-end',
    marginHorizontal: metrics.screenWidth / size(4),
    backgroundColor: colors.white,
  },
});

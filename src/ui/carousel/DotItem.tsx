import { Animated, type ColorValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Button } from '../buttons/Button';
import { circle } from '../theme/circle';
import { colors } from '../theme/colors';
import { size } from '../theme/size';
import { getDotScaleValue, getOpacityValue, type ScrollX } from './CardAnimatorUtil';

export type DotItemProps = {
  index: number;
  scrollX: ScrollX;
  animationWidth: number;
  snapTo: (index: number) => void;
  /** Spoken. */
  title: string;
  isSelected?: boolean;
  /** With its card in place, and otherwise. */
  color?: ColorValue;
  restingColor?: ColorValue;
  customStyle?: Partial<Record<'dotContainer' | 'dot' | 'dotOverlay', StyleProp<ViewStyle>>>;
};

/** Grows and takes its colour as its card comes into place. */
export const DotItem = ({
  index,
  scrollX,
  animationWidth,
  snapTo,
  title,
  isSelected,
  color = colors.brandRed,
  restingColor = colors.white,
  customStyle,
}: DotItemProps) => {
  const scale = getDotScaleValue(scrollX, index, animationWidth);
  const opacity = getOpacityValue(scrollX, index, animationWidth);
  return (
    <Button
      isRepeatable
      accessibilityLabel={title}
      accessibilityState={{ selected: isSelected }}
      hitSlop={TOUCH_MARGIN}
      onPress={() => snapTo(index)}
      style={[styles.dotContainer, customStyle?.dotContainer]}
    >
      <Animated.View
        style={[styles.dot, customStyle?.dot, { backgroundColor: restingColor, transform: [{ scale }] }]}
      >
        <Animated.View style={[styles.dot, customStyle?.dotOverlay, { backgroundColor: color, opacity }]} />
      </Animated.View>
    </Button>
  );
};

const TOUCH_MARGIN = { top: 6, bottom: 6 };

const styles = StyleSheet.create({ dotContainer: { padding: size(3) }, dot: circle(size(2)) });

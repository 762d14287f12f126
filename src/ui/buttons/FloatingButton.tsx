import type { ReactNode } from 'react';
import {
  Animated,
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/iconNames';
import { getScaleX, type ScrollOffset } from '../lists/scrollingWidth';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';
import { usePressLimit } from './usePressLimit';

const { baseStyle, colors } = appTheme;

type FloatingButtonProps = Pick<PressableProps, 'accessibilityLabel' | 'testID' | 'aria-hidden'> & {
  onPress: () => void;
  /** The list's own offset; must not be driven natively, because the width follows it. */
  scrollY: ScrollOffset;
  icon: IconName;
  iconColor: string;
  label: string;
  labelColor: string;
  labelWidth: number;
  wide: number;
  narrow: number;
  inset: number;
  /** Stays in view when the button has shrunk. */
  extraText?: ReactNode;
  pillStyle: ViewStyle;
  containerStyle: StyleProp<ViewStyle>;
};

/** A labelled pill over a list that shrinks to a round icon as the list scrolls. */
export const FloatingButton = ({
  onPress,
  scrollY,
  icon,
  iconColor,
  label,
  labelColor,
  labelWidth,
  wide,
  narrow,
  inset,
  extraText,
  pillStyle,
  containerStyle,
  ...pressable
}: FloatingButtonProps) => {
  const press = usePressLimit(onPress);
  // The measures fit the label at its normal size; enlarged text gets the room it needs.
  const growth = Math.min(useWindowDimensions().fontScale, 1.5) - 1;
  const extraWidth = extraText ? size(6) * growth : 0;
  const width = getScaleX(scrollY, wide + labelWidth * growth + extraWidth, narrow + extraWidth);

  return (
    <View style={[styles.container, containerStyle]}>
      {Platform.OS === 'android' && <Animated.View style={[styles.androidShadow, { width }]} />}
      <Pressable
        {...pressable}
        accessibilityRole="button"
        onPress={press}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <Animated.View
          style={[styles.pill, Platform.OS === 'android' && styles.androidPill, pillStyle, { width }]}
        >
          <View style={[styles.content, { marginHorizontal: inset }]}>
            <Icon name={icon} color={iconColor} />
            <Animated.View style={{ width: getScaleX(scrollY, labelWidth * (1 + growth), 0) }}>
              <Text
                aria-hidden
                numberOfLines={1}
                ellipsizeMode="clip"
                maxFontSizeMultiplier={1.5}
                style={[styles.label, { color: labelColor, left: inset }]}
              >
                {label}
              </Text>
            </Animated.View>
            {extraText}
          </View>
        </Animated.View>
      </Pressable>
    </View>
  );
};

const PILL_HEIGHT = size(12);

const styles = StyleSheet.create({
  container: { position: 'absolute', bottom: 0, zIndex: 1, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.7 },
  pill: {
    ...baseStyle.shadow,
    height: PILL_HEIGHT,
    borderRadius: PILL_HEIGHT / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  androidPill: { marginHorizontal: 1, marginBottom: 2 },
  androidShadow: {
    position: 'absolute',
    top: 2,
    height: PILL_HEIGHT,
    borderRadius: PILL_HEIGHT / 2,
    backgroundColor: colors.midTone24,
  },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  label: { ...baseStyle.formalOriginal },
});

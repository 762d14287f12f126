/*
 * Draws a pill with an optional icon and a label on top of Button, and swaps frame and text styles
 * with isSelected. Being memoised, it redraws only when a prop changes; since onPress is given the
 * index, a list can share one handler among its capsules instead of making a new function for
 * each.
 */
import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';
import { Button, type ButtonProps } from './Button';

const { baseStyle, colors } = appTheme;

export type CapsuleButtonProps = Omit<
  ButtonProps,
  'onPress' | 'children' | 'accessibilityState' | 'breadcrumbMessage'
> & {
  label: string;
  isSelected: boolean;
  /** Told the capsule's own `index`. */
  onPress?: (index: number) => void;
  /**
   * Defaults to 0, so capsules that share a handler each need their own.
   */
  index?: number;
  icon?: ReactNode;
  /** Keeps the label out of session recordings and crash reports. */
  maskInfo?: boolean;
  selectedStyle?: StyleProp<ViewStyle>;
  unselectedStyle?: StyleProp<ViewStyle>;
  selectedTextStyle?: StyleProp<TextStyle>;
  unselectedTextStyle?: StyleProp<TextStyle>;
};

/** One choice among several, as a pill. */
export const CapsuleButton = memo(function CapsuleButton({
  label,
  isSelected,
  onPress,
  index = 0,
  icon,
  maskInfo,
  selectedStyle,
  unselectedStyle,
  selectedTextStyle,
  unselectedTextStyle,
  backgroundStyle,
  ...button
}: CapsuleButtonProps) {
  // The selected state is announced only if the caller gives a role. Without one, Button falls
  // back to its plain button role and limits quick presses. The caller's backgroundStyle comes
  // last and wins over both the selected and the unselected style.
  return (
    <Button
      {...button}
      onPress={() => onPress?.(index)}
      accessibilityState={button.accessibilityRole && { selected: isSelected, checked: isSelected }}
      breadcrumbMessage={maskInfo ? undefined : label}
      backgroundStyle={[
        styles.frame,
        isSelected ? [styles.selected, selectedStyle] : unselectedStyle,
        backgroundStyle,
      ]}
    >
      <View style={styles.content}>
        {icon}
        <Text
          ref={maskInfo ? maskSensitiveView : undefined}
          style={[styles.label, isSelected ? [styles.selectedLabel, selectedTextStyle] : unselectedTextStyle]}
        >
          {label}
        </Text>
      </View>
    </Button>
  );
});

/**
 * The selected frame recolours the border instead of removing it, so the pill keeps its size when
 * chosen.
 */
const styles = StyleSheet.create({
  frame: {
    margin: size(1),
    padding: size(4),
    borderWidth: 1,
    borderColor: colors.midTone,
    borderRadius: size(13) / 2,
  },
  selected: { backgroundColor: colors.brandRed, borderColor: colors.brandRed },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: size(2) },
  label: { ...baseStyle.formalOriginal, flexShrink: 1, textAlign: 'center' },
  selectedLabel: { color: colors.primaryLight },
});

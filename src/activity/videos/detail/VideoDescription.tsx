/*
 * Clamps a text to a few lines and offers a toggle when it is long enough to need one. The layout
 * event feeds the measurement, which decides whether the toggle appears, while the toggle itself
 * changes the clamp.
 */
import { useState } from 'react';
import { type LayoutChangeEvent, PixelRatio, StyleSheet, Text, View } from 'react-native';
import { useScreenReaderEnabled } from '@/platform/accessibility/useScreenReaderEnabled';
import { TextButton } from '@/ui/buttons/TextButton';
import { appTheme } from '@/ui/theme/appTheme';

const { baseStyle, colors } = appTheme;
const LINES = 3;
/**
 * The fallback keeps the division in measure valid when the body style sets no line height.
 */
const LINE_HEIGHT = baseStyle.body?.lineHeight ?? 24;

/** Three lines and "...more"; a screen reader gets it whole. */
export const VideoDescription = ({ text }: { text?: string }) => {
  const isScreenReaderOn = useScreenReaderEnabled();
  const [isExpanded, setIsExpanded] = useState(false);
  const [isLong, setIsLong] = useState(false);

  // By its height, as browsers don't tell a text's lines. Covered, they tell no height either.
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // The font scale enlarges the lines as well: at a line height of 24 and a scale of 1.5 a line
    // takes 36, so a height of 108 gives 3 lines.
    const lines = Math.round(layout.height / (LINE_HEIGHT * PixelRatio.getFontScale()));
    // Clamped text can't measure more than LINES, so reaching that number already counts as long.
    // A height of zero leaves the last answer standing, and the toggle stays.
    if (lines > 0) setIsLong(lines >= LINES);
  };

  return (
    <View>
      <Text
        numberOfLines={isExpanded || isScreenReaderOn ? undefined : LINES}
        onLayout={measure}
        style={baseStyle.body}
      >
        {text}
      </Text>
      {isLong && !isScreenReaderOn && (
        <TextButton
          isRepeatable
          text={isExpanded ? 'less' : '...more'}
          onPress={() => setIsExpanded(!isExpanded)}
          style={styles.toggle}
          textStyle={styles.toggleText}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  toggle: { alignSelf: 'flex-start' },
  toggleText: { ...baseStyle.body, color: colors.brandRed },
});

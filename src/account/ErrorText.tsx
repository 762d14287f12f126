import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AlertText } from '@/ui/controls/AlertText';
import { appTheme } from '@/ui/theme/appTheme';

const { baseStyle, colors, metrics } = appTheme;

type ErrorTextProps = { text: ReactNode; containerStyle?: StyleProp<ViewStyle> };

/** What has just failed, in a light red box. */
export const ErrorText = ({ text, containerStyle }: ErrorTextProps) => (
  <View style={[styles.box, containerStyle]}>
    <AlertText style={styles.text}>{text}</AlertText>
  </View>
);

const styles = StyleSheet.create({
  box: {
    padding: 5,
    borderWidth: 1,
    borderColor: colors.red200,
    borderRadius: metrics.borderRadius,
    backgroundColor: colors.red200,
  },
  text: { ...baseStyle.formalOriginal, color: colors.brandRed, textAlign: 'center' },
});

import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { appTheme } from '../theme/appTheme';
import { circle } from '../theme/circle';
import { size } from '../theme/size';
import { AlertText } from './AlertText';
import { LocaleText } from './LocaleText';

const { baseStyle, colors, fonts } = appTheme;

type ErrorLineProps = {
  children: ReactNode;
  hasCautionSymbol?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
};

/** One thing that is wrong in a form; a screen reader says it as soon as it appears. */
export const ErrorLine = ({
  children,
  hasCautionSymbol = true,
  style,
  textStyle,
  testID,
}: ErrorLineProps) => (
  <View style={[styles.line, style]}>
    {hasCautionSymbol && (
      <View style={styles.caution} aria-hidden>
        <LocaleText id="generalError.errorCautionText" maxFontSizeMultiplier={1} style={styles.cautionText} />
      </View>
    )}
    <AlertText testID={testID} style={[styles.text, textStyle]}>
      {children}
    </AlertText>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  caution: { ...circle(size(6)), marginRight: size(2), backgroundColor: colors.brandRed },
  cautionText: {
    ...baseStyle.formalOriginal,
    color: colors.primaryLight,
    fontFamily: fonts.SANS_SERIF_BOLD,
    textAlign: 'center',
  },
  text: { ...baseStyle.formal, color: colors.brandRed, fontFamily: fonts.SANS_SERIF_BOLD, flexShrink: 1 },
});

import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';
import { LocaleText } from './LocaleText';

const { baseStyle, colors, metrics } = appTheme;

export type SchemaFieldErrorProps = {
  fieldName: string;
  errors: Readonly<Record<string, string | undefined>>;
  touched: Readonly<Record<string, boolean | undefined>>;
  testID?: string;
  hasCautionSymbol?: boolean;
  containerStyleOverride?: StyleProp<ViewStyle>;
  textStyleOverride?: StyleProp<TextStyle>;
};

/** What is wrong with a field, once the member has left it. */
export const SchemaFieldError = ({
  fieldName,
  errors,
  touched,
  testID,
  hasCautionSymbol = true,
  containerStyleOverride,
  textStyleOverride,
}: SchemaFieldErrorProps) => {
  const error = errors[fieldName];
  if (!error || !touched[fieldName]) return null;
  return (
    <View style={[styles.container, hasCautionSymbol && styles.row, containerStyleOverride]}>
      {hasCautionSymbol && (
        <View style={styles.caution} aria-hidden>
          <LocaleText
            id="schemaFieldError.errorCautionText"
            maxFontSizeMultiplier={1}
            style={styles.cautionText}
          />
        </View>
      )}
      <Text
        accessibilityRole="alert"
        accessibilityLiveRegion="polite"
        testID={testID}
        style={[styles.error, textStyleOverride]}
      >
        {error}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  container: { marginVertical: size(2), width: metrics.screenWidth - size(18), alignItems: 'center' },
  row: { flexDirection: 'row' },
  caution: {
    width: size(6),
    height: size(6),
    borderRadius: 30,
    marginRight: size(2),
    justifyContent: 'center',
    backgroundColor: colors.brandRed,
  },
  cautionText: {
    ...baseStyle.formalOriginal,
    color: colors.primaryLight,
    fontWeight: 'bold',
    textAlign: 'center',
  },
  error: {
    ...baseStyle.formal,
    color: colors.brandRed,
    fontWeight: 'bold',
    textAlign: 'center',
    flexShrink: 1,
  },
});

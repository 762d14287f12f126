/*
 * Shows the message of one form field, or nothing. The form's whole `errors` and `touched` maps
 * come in, and `fieldName` picks the entry from both.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { size } from '../theme/size';
import { ErrorLine } from './ErrorLine';

type SchemaFieldErrorProps = {
  fieldName: string;
  /**
   * Keyed by field name, as is `touched`; a missing entry means no error, or a field not left yet.
   */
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
  // Both are needed: with errors { a: 'Wrong' } and touched { }, field a still shows nothing.
  if (!error || !touched[fieldName]) return null;
  return (
    <ErrorLine
      hasCautionSymbol={hasCautionSymbol}
      testID={testID}
      style={[styles.line, containerStyleOverride]}
      textStyle={[styles.text, textStyleOverride]}
    >
      {error}
    </ErrorLine>
  );
};

/**
 * The overrides follow these in the style lists, so a caller's value wins.
 */
const styles = StyleSheet.create({
  line: { marginVertical: size(2), alignSelf: 'stretch' },
  text: { textAlign: 'center' },
});

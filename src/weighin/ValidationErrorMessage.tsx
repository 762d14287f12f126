import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { getMessage, hasMessage, type MessageParams } from '@/messages/catalogue';
import { ErrorLine } from '@/ui/controls/ErrorLine';
import { size } from '@/ui/theme/size';

type ValidationErrorMessageProps = {
  /** A message key. A service's code that is none gives way to `errorString`, or else to the general text. */
  errorLocaleId?: string | null;
  params?: MessageParams;
  errorString?: string | null;
  containerStyle?: StyleProp<ViewStyle>;
};

/** What is wrong with a picked weight or height; nothing while all is well. */
export const ValidationErrorMessage = ({
  errorLocaleId,
  params,
  errorString,
  containerStyle,
}: ValidationErrorMessageProps) => {
  if (!errorLocaleId && !errorString) return null;
  return (
    <ErrorLine style={[styles.line, containerStyle]}>
      {errorLocaleId && hasMessage(errorLocaleId)
        ? getMessage(errorLocaleId, params)
        : errorString || getMessage('general.forms.generalErrorMessage')}
    </ErrorLine>
  );
};

const styles = StyleSheet.create({
  line: { alignSelf: 'center', marginTop: size(6), marginHorizontal: size(6) },
});

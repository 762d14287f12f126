/*
 * Shows the validation errors of chosen form fields as red lines, each with a caution mark. The
 * form's name comes from the surrounding context or from a property; selectors then read the
 * errors and the general error from the enhancedForm state, and FormErrorMessages turns them into
 * text. That last component touches no form state, so it can also be given errors directly.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { MessageKey } from '../../messages/catalogue';
import { useLocaleAndNavigation } from '../../platform/navigation/localeAndNavigation';
import type { RootState } from '../../store/types';
import { LocaleText } from '../../ui/controls/LocaleText';
import { appTheme } from '../../ui/theme/appTheme';
import { size } from '../../ui/theme/size';
import type { FieldMessage } from '../rules/types';
import { useFormName } from './FormContext';
import { type ListedError, makeGetErrorsForFields, makeGetGeneralFormError } from './validationSelectors';

const { baseStyle, colors, fonts, metrics } = appTheme;

/**
 * Both replace only the wording. With no error to show, neither appears; with both given, children
 * win.
 */
type ShownText = {
  /** Shown in place of every error's own text. */
  message?: string;
  /** Shown in place of all error texts. */
  children?: ReactNode;
};

export type FormErrorMessagesProps = ShownText & {
  errors: ListedError[];
  /**
   * Reaches the screen only together with showGeneral.
   */
  generalError?: FieldMessage | null;
  showGeneral?: boolean;
};

export const FormErrorMessages = ({
  errors,
  generalError,
  showGeneral = false,
  message,
  children,
}: FormErrorMessagesProps) => {
  const { getMessage } = useLocaleAndNavigation();
  // A string is already the final text. Anything else names a catalogue message, and missing
  // parameters become an empty record.
  const textOf = (error: FieldMessage) =>
    typeof error === 'string' ? error : getMessage(error.locale as MessageKey, error.params ?? {});

  // Drops errors that have no message, so they neither draw an empty line nor keep the container
  // on screen. Returning an empty array also narrows the type, so the entries' message is known to
  // be present.
  const entries = errors.flatMap((error) =>
    error.message ? [{ field: error.field, message: error.message }] : [],
  );
  // Added last, so it stands below the field errors. '__general' becomes its React key and must
  // differ from the field names listed.
  if (showGeneral && generalError) entries.push({ field: '__general', message: generalError });
  // Leaves before the container is drawn, so a form without errors has no stray margin.
  if (!entries.length) return null;
  // With two errors, children are drawn once and without a caution mark, while message is repeated
  // on two lines.
  return (
    <View style={styles.container}>
      {children ? (
        <Text accessibilityRole="alert" accessibilityLiveRegion="polite" style={styles.error}>
          {children}
        </Text>
      ) : (
        entries.map((entry) => (
          <View key={entry.field} style={styles.line}>
            <View style={styles.caution} aria-hidden>
              <LocaleText
                id="formErrorMessages.errorCautionText"
                maxFontSizeMultiplier={1}
                style={styles.cautionText}
              />
            </View>
            <Text accessibilityRole="alert" accessibilityLiveRegion="polite" style={styles.error}>
              {message ?? textOf(entry.message)}
            </Text>
          </View>
        ))
      )}
    </View>
  );
};

export type FormErrorsProps = ShownText & { form: string; fields?: string[]; showGeneral?: boolean };

/**
 * One shared array keeps the default identical from render to render. A literal in the parameter
 * list would be a new array each time, which looks like a changed argument to anything that
 * compares by reference.
 */
const noFields: string[] = [];

/** The errors of a form that doesn't enclose this element. */
export const FormErrorsOf = ({ form, fields = noFields, ...shown }: FormErrorsProps) => {
  // React calls the factory once and keeps the selector it returns, so each mounted element has
  // its own, which lasts as long as the element.
  const [getErrors] = useState(makeGetErrorsForFields);
  const [getGeneralError] = useState(makeGetGeneralFormError);
  const errors = useSelector(({ enhancedForm }: RootState) =>
    getErrors(enhancedForm.validation, { form, fields }),
  );
  const generalError = useSelector(({ enhancedForm }: RootState) => getGeneralError(enhancedForm, { form }));
  // The wording and showGeneral pass through in the rest properties; only the errors are added
  // here.
  return <FormErrorMessages {...shown} errors={errors} generalError={generalError} />;
};

/** What is wrong with the fields, placed under them. */
export const ConnectedFormErrorMessages = (props: Omit<FormErrorsProps, 'form'>) => (
  <FormErrorsOf {...props} form={useFormName()} />
);

/**
 * The error text may shrink, so a long message wraps beside the fixed-size caution mark instead of
 * pushing past the row's edge.
 */
const styles = StyleSheet.create({
  container: { marginTop: size(2), width: metrics.screenWidth - size(18) },
  line: { flexDirection: 'row', alignItems: 'center' },
  caution: {
    width: size(6),
    height: size(6),
    borderRadius: 30,
    marginRight: size(2),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.brandRed,
  },
  cautionText: {
    ...baseStyle.formalOriginal,
    color: colors.primaryLight,
    fontFamily: fonts.SANS_SERIF_BOLD,
    textAlign: 'center',
  },
  error: {
    ...baseStyle.formal,
    color: colors.brandRed,
    fontFamily: fonts.SANS_SERIF_BOLD,
    textAlign: 'left',
    flexShrink: 1,
  },
});

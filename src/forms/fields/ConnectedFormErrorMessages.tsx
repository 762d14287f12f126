/*
 * Shows validation errors under the fields they belong to, one ErrorLine for each. The enclosing
 * form's name leads to the errors and the general error in the store, and FormErrorMessages
 * filters them, picks the wording and draws them. Nothing is drawn when no message remains.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useAppSelector } from '@/store/hooks';
import { ErrorLine } from '@/ui/controls/ErrorLine';
import type { FieldMessage } from '@/ui/inputs/fieldProps';
import { size } from '@/ui/theme/size';
import { useMetrics } from '@/ui/theme/useMetrics';
import { useFormName } from '../state/FormContext';
import {
  type ListedError,
  makeGetErrorsForFields,
  makeGetGeneralFormError,
} from '../state/validationSelectors';
import { fieldText } from './fieldText';

/**
 * Children take precedence over message. Neither is shown unless there is an error.
 */
type ShownText = {
  /** Shown in place of every error's own text. */
  message?: string;
  /** Shown in place of all error texts. */
  children?: ReactNode;
};

type FormErrorMessagesProps = ShownText & {
  errors: ListedError[];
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
  const { screenWidth } = useMetrics();
  // An error without a message is dropped here, so it can't hold the container open below.
  const entries = errors.flatMap((error) =>
    error.message ? [{ field: error.field, message: error.message }] : [],
  );
  // Goes last, below the field errors. The made-up field name serves as the React key and must not
  // equal a listed field.
  if (showGeneral && generalError) entries.push({ field: '__general', message: generalError });
  if (!entries.length) return null;
  // The width is set here and not in the style sheet because it comes from a hook, which can run
  // only during rendering. Children give a single line however many errors there are; message is
  // repeated for each.
  return (
    <View style={[styles.container, { width: screenWidth - size(18) }]}>
      {children ? (
        <ErrorLine hasCautionSymbol={false}>{children}</ErrorLine>
      ) : (
        entries.map((entry) => (
          <ErrorLine key={entry.field}>{message ?? fieldText(entry.message, getMessage)}</ErrorLine>
        ))
      )}
    </View>
  );
};

type FormErrorsProps = ShownText & { form: string; fields?: string[]; showGeneral?: boolean };

/**
 * Shared so that the default keeps its identity between renders; a fresh array each time would
 * look like a new argument to a comparison by reference.
 */
const noFields: string[] = [];

/** The errors of a form that doesn't enclose this element. */
const FormErrorsOf = ({ form, fields = noFields, ...shown }: FormErrorsProps) => {
  // Passed as an initializer, the factory runs once per mounted element, and the selector it
  // returns is kept across renders.
  const [getErrors] = useState(makeGetErrorsForFields);
  const [getGeneralError] = useState(makeGetGeneralFormError);
  // The selector's result is compared with the previous one, and a different reference renders
  // this element again.
  const errors = useAppSelector(({ enhancedForm }) => getErrors(enhancedForm.validation, { form, fields }));
  const generalError = useAppSelector(({ enhancedForm }) => getGeneralError(enhancedForm, { form }));
  return <FormErrorMessages {...shown} errors={errors} generalError={generalError} />;
};

/** What is wrong with the fields, placed under them. */
export const ConnectedFormErrorMessages = (props: Omit<FormErrorsProps, 'form'>) => (
  <FormErrorsOf {...props} form={useFormName()} />
);

const styles = StyleSheet.create({
  container: { marginTop: size(2) },
});

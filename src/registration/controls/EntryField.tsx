import { StyleSheet, View } from 'react-native';
import { FormErrorMessages } from '@/forms/fields/ConnectedFormErrorMessages';
import { EnhancedField } from '@/forms/fields/EnhancedField';
import {
  PersonalInformationField,
  type PersonalInformationFieldProps,
} from '@/forms/fields/PersonalInformationField';
import { useFormName } from '@/forms/state/FormContext';
import { getMessage, type PlainMessageKey } from '@/messages/catalogue';
import { useAppSelector } from '@/store/hooks';
import { size } from '@/ui/theme/size';
import { QuestionGroup } from './QuestionGroup';

export const useFieldError = (field: string) => {
  const form = useFormName();
  return useAppSelector((state) => state.enhancedForm.validation[form]?.errors[field]);
};

export const FieldError = ({ field }: { field: string }) => {
  const error = useFieldError(field);
  if (!error?.message) return null;
  return (
    <View style={styles.error}>
      <FormErrorMessages errors={[{ field, ...error }]} />
    </View>
  );
};

export type EntryFieldProps = Omit<PersonalInformationFieldProps, 'input' | 'meta' | 'form' | 'label'> & {
  name: string;
  label: PlainMessageKey;
  normalize?: (text: string) => string;
};

/** A line to type in, with what is wrong with it. */
export const EntryField = ({ label, ...field }: EntryFieldProps) => (
  <QuestionGroup validationFields={[field.name]}>
    <EnhancedField
      component={PersonalInformationField}
      label={getMessage(label)}
      useLabelAsPlaceholder
      autoCorrect={false}
      {...field}
    />
    <FieldError field={field.name} />
  </QuestionGroup>
);

const styles = StyleSheet.create({ error: { marginBottom: size(2) } });

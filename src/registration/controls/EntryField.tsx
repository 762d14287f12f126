import { createContext, useContext } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { FormErrorMessages } from '@/forms/fields/ConnectedFormErrorMessages';
import { EnhancedField } from '@/forms/fields/EnhancedField';
import {
  PersonalInformationField,
  type PersonalInformationFieldProps,
} from '@/forms/fields/PersonalInformationField';
import { useFormName } from '@/forms/state/FormContext';
import { useMending } from '@/forms/state/useMending';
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

/** A page's lines to type in, by their fields' names. */
export const EntriesContext = createContext<Map<string, TextInput | null> | null>(null);

export type EntryFieldProps = Omit<PersonalInformationFieldProps, 'input' | 'meta' | 'form' | 'label'> & {
  name: string;
  label: PlainMessageKey;
  /** Where Return leads. Left out before a picker, which must not be skipped: Return then closes the keyboard. */
  nextField?: string;
  normalize?: (text: string) => string;
};

/** A line to type in, with what is wrong with it. */
export const EntryField = ({ label, nextField, ...field }: EntryFieldProps) => {
  const entries = useContext(EntriesContext);
  const mend = useMending();
  const onReturn = nextField
    ? ({
        returnKeyType: 'next',
        submitBehavior: 'submit',
        onSubmitEditing: () => entries?.get(nextField)?.focus(),
      } as const)
    : ({ returnKeyType: 'done' } as const);
  return (
    <QuestionGroup validationFields={[field.name]}>
      <EnhancedField
        component={PersonalInformationField}
        label={getMessage(label)}
        useLabelAsPlaceholder
        autoCorrect={false}
        inputRef={(entry: TextInput | null) => void entries?.set(field.name, entry)}
        {...onReturn}
        {...field}
        onChange={() => mend(field.name)}
      />
      <FieldError field={field.name} />
    </QuestionGroup>
  );
};

const styles = StyleSheet.create({ error: { marginBottom: size(2) } });

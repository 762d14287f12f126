import {
  PersonalInformationField,
  type PersonalInformationFieldProps,
} from '@/forms/fields/PersonalInformationField';
import type { ContactDetails, StepProps } from '../values';
import { FieldError } from './RejoinStep';

type Props = StepProps & { field: keyof ContactDetails } & Omit<PersonalInformationFieldProps, 'input'>;

export const ContactField = ({ formState, field, ...entry }: Props) => (
  <>
    <PersonalInformationField
      {...entry}
      input={{
        value: formState.values[field],
        onChange: (text) => void formState.setFieldValue(field, entry.mask?.(text) ?? text),
      }}
      meta={{ invalid: Boolean(formState.touched[field] && formState.errors[field]) }}
    />
    <FieldError formState={formState} field={field} />
  </>
);

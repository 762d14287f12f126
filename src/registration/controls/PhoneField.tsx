import { useEffect, useRef } from 'react';
import { useFormName } from '@/forms/state/FormContext';
import { changeField } from '@/forms/state/formState';
import { userDetailFields } from '@/forms/tables/formFieldNames';
import { phoneEntry } from '@/forms/tables/phoneNumbers';
import { useAppStore } from '@/store/hooks';
import { testIds } from '@/ui/testIds';
import { EntryField, type EntryFieldProps } from './EntryField';

const { PHONE_NUMBER } = userDetailFields;

type PhoneFieldProps = Pick<EntryFieldProps, 'label' | 'nextField'> & { country: string };

export const PhoneField = ({ country, ...field }: PhoneFieldProps) => {
  const store = useAppStore();
  const form = useFormName();
  const entry = phoneEntry(country);
  // One country's form may have no room for all the digits, which come back with the next country.
  const typed = useRef('');
  // Another country regroups the digits on show; what is stored, and tested, has to follow.
  useEffect(() => {
    if (typed.current)
      store.dispatch(changeField(form, PHONE_NUMBER, phoneEntry(country).mask(typed.current)));
  }, [store, form, country]);

  return (
    <EntryField
      {...entry}
      normalize={(text) => {
        typed.current = text;
        return entry.mask(text);
      }}
      name={PHONE_NUMBER}
      {...field}
      autoComplete="tel"
      testID={testIds.PHONE_NUMBER_FIELD}
    />
  );
};

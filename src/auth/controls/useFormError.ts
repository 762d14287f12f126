/*
 * Reads the validation errors of one form from the store and gives the first message as text in
 * the member's language, or undefined when there is none.
 */
import { fieldText } from '@/forms/fields/fieldText';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/types';
import type { FieldMessage } from '@/ui/inputs/fieldProps';

/**
 * A form without validation state counts as having no errors, and fields whose error has no
 * message are passed over.
 */
const firstMessage =
  (form: string) =>
  (state: RootState): FieldMessage | undefined =>
    Object.values(state.enhancedForm.validation[form]?.errors ?? {}).find(({ message }) => message)?.message;

/** The text of the first thing that is wrong with a form's fields. */
export const useFormError = (form: string): string | undefined => {
  const { getMessage } = useLocaleAndNavigation();
  const message = useAppSelector(firstMessage(form));
  return message && fieldText(message, getMessage);
};

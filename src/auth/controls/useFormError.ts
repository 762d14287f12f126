import { useSelector } from 'react-redux';
import { fieldText } from '../../forms/core/fieldText';
import type { FieldMessage } from '../../forms/rules/types';
import { useLocaleAndNavigation } from '../../platform/navigation/localeAndNavigation';
import type { RootState } from '../../store/types';

const firstMessage =
  (form: string) =>
  (state: RootState): FieldMessage | undefined =>
    Object.values(state.enhancedForm.validation[form]?.errors ?? {}).find(({ message }) => message)?.message;

/** The text of the first thing that is wrong with a form's fields. */
export const useFormError = (form: string): string | undefined => {
  const { getMessage } = useLocaleAndNavigation();
  const message = useSelector(firstMessage(form));
  return message && fieldText(message, getMessage);
};

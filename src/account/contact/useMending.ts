import { clearValidation } from '@/forms/state/enhancedFormActionTypes';
import { formNames } from '@/forms/tables/formNames';
import { useAppStore } from '@/store/hooks';

const form = formNames.CONTACT_FORM;

/** Takes a field's error away once the field is being changed. */
export const useMending = () => {
  const store = useAppStore();
  return (field: string): void => {
    if (store.getState().enhancedForm.validation[form]?.errors?.[field])
      store.dispatch(clearValidation(form, field));
  };
};

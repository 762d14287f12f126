import { useAppStore } from '@/store/hooks';
import { clearValidation } from './enhancedFormActionTypes';
import { useFormName } from './FormContext';

/** Takes a field's error away once the field is being changed. */
export const useMending = () => {
  const store = useAppStore();
  const form = useFormName();
  return (field: string): void => {
    if (store.getState().enhancedForm.validation[form]?.errors?.[field])
      store.dispatch(clearValidation(form, field));
  };
};

import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';
import { useAppStore } from '@/store/hooks';
import { useFormName } from '../state/FormContext';

/** Scrolls a form up when what is wrong stands at its top, where it can't be seen from the button. */
export const useShowErrors = (topFields: string[], scroll: RefObject<ScrollView | null>) => {
  const store = useAppStore();
  const form = useFormName();
  return (): void => {
    const errors = store.getState().enhancedForm.validation[form]?.errors ?? {};
    if (topFields.some((field) => errors[field])) scroll.current?.scrollTo({ x: 0, y: 0 });
  };
};

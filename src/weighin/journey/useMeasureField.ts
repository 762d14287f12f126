import { clearValidation } from '@/forms/state/enhancedFormActionTypes';
import { formValueSelector } from '@/forms/state/formSelectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { makeBlockingFormErrorSelector } from '../stepSelectors';

/** How the one weight or height of a step stands. */
export const useMeasureField = (form: string, field: string) => {
  const dispatch = useAppDispatch();
  return {
    hasValue: Boolean(useAppSelector(formValueSelector(form, field))),
    hasError: Boolean(useAppSelector(makeBlockingFormErrorSelector(form, field))),
    /** What the service said was about the pick before. */
    onPick: () => void dispatch(clearValidation(form)),
  };
};

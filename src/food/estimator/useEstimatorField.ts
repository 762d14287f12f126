import { clearValidation } from '@/forms/state/enhancedFormActionTypes';
import { formValueSelector } from '@/forms/state/formSelectors';
import { changeField } from '@/forms/state/formState';
import { formNames } from '@/forms/tables/formNames';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { EstimatorValues } from './records';

const { ZETS_ESTIMATOR } = formNames;

/** A field of the estimator's form, as the screens beside the form choose it. */
export const useEstimatorField = <Field extends keyof EstimatorValues>(field: Field) => {
  const dispatch = useAppDispatch();
  const value = useAppSelector(formValueSelector(ZETS_ESTIMATOR, field)) as
    | EstimatorValues[Field]
    | undefined;
  const choose = (chosen: EstimatorValues[Field]) => {
    dispatch(changeField(ZETS_ESTIMATOR, field, chosen));
    dispatch(clearValidation(ZETS_ESTIMATOR, field));
  };
  return [value, choose] as const;
};

import { useDispatch, useSelector } from 'react-redux';
import { clearValidation } from '../../forms/core/enhancedFormActionTypes';
import { formValueSelector } from '../../forms/core/formSelectors';
import { changeField } from '../../forms/core/formState';
import { formNames } from '../../forms/tables/formNames';
import type { EstimatorValues } from './records';

const { ZETS_ESTIMATOR } = formNames;

/** A field of the estimator's form, as the screens beside the form choose it. */
export const useEstimatorField = <Field extends keyof EstimatorValues>(field: Field) => {
  const dispatch = useDispatch();
  const value = useSelector(formValueSelector(ZETS_ESTIMATOR, field)) as EstimatorValues[Field] | undefined;
  const choose = (chosen: EstimatorValues[Field]) => {
    dispatch(changeField(ZETS_ESTIMATOR, field, chosen));
    dispatch(clearValidation(ZETS_ESTIMATOR, field));
  };
  return [value, choose] as const;
};

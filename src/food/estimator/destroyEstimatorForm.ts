import { destroyEnhancedForm } from '@/forms/state/enhancedFormActionTypes';
import { destroyForm } from '@/forms/state/formState';
import { formNames } from '@/forms/tables/formNames';
import type { AppThunk } from '@/store/types';

/** The form outlives its screen; only closing the estimator forgets what was typed. */
export const destroyEstimatorForm = (): AppThunk => (dispatch) => {
  dispatch(destroyForm(formNames.ZETS_ESTIMATOR));
  dispatch(destroyEnhancedForm(formNames.ZETS_ESTIMATOR));
};

import { useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { resetForm } from '../../forms/core/formState';
import { formNames } from '../../forms/tables/formNames';
import { VittaraCategory } from '../../planner/records';
import type { AppDispatch, RootState } from '../../store/types';
import { createOwnFood } from '../customFood/ownFood';
import { destroyEstimatorForm } from './destroyEstimatorForm';
import { Results } from './Results';
import type { NutritionalInfo } from './records';

export const ZetsEstimateResultsContainer = () => {
  const dispatch = useDispatch<AppDispatch>();
  const store = useStore<RootState>();
  // The form has stored it before it opened this screen; signing out may empty the store under it.
  const [nutritionalInfo] = useState(
    () => store.getState().view.pages.zetsEstimator.nutritionalInfo as NutritionalInfo,
  );
  const { productName, portionSize } = nutritionalInfo;
  return (
    <Results
      nutritionalInfo={nutritionalInfo}
      saveFood={(zets) =>
        dispatch(
          createOwnFood({
            vittaraCategory: VittaraCategory.ZETS,
            zets,
            name: productName,
            portionName: portionSize,
          }),
        )
      }
      resetForm={() => dispatch(resetForm(formNames.ZETS_ESTIMATOR))}
      destroyForm={() => dispatch(destroyEstimatorForm())}
    />
  );
};

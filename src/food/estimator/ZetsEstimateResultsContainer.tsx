import { useState } from 'react';
import { VittaraCategory } from '@/common/diary/records';
import { resetForm } from '@/forms/state/formState';
import { formNames } from '@/forms/tables/formNames';
import { useAppDispatch, useAppStore } from '@/store/hooks';
import { createOwnFood } from '../customFood/ownFood';
import { Results } from './Results';
import type { NutritionalInfo } from './records';

export const ZetsEstimateResultsContainer = () => {
  const dispatch = useAppDispatch();
  const store = useAppStore();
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
    />
  );
};

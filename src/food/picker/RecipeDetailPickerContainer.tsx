import { useState } from 'react';
import { validateRecipeBonavit } from '@/common/diary/bonavitChecks';
import type { PlannerAreaType } from '@/common/diary/records';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { ChosenPortion } from '../detail/ItemDetail';
import type { RecipeItem } from '../detailItem';
import { changeRecipe, createRecipePlanner, removeRecipe } from './planChanges';
import { RecipeDetailPicker } from './RecipeDetailPicker';
import { usePlanPlace } from './usePlanPlace';

type RecipeDetailPickerContainerProps = ChosenPortion & {
  itemToDisplay: RecipeItem;
  plannerAreaType?: PlannerAreaType;
};

export const RecipeDetailPickerContainer = ({
  plannerAreaType,
  ...picker
}: RecipeDetailPickerContainerProps) => {
  const dispatch = useAppDispatch();
  const [planRecipe] = useState(createRecipePlanner);
  // The add looks up the day's id.
  const place = usePlanPlace(picker.itemToDisplay, plannerAreaType, true);
  return (
    <RecipeDetailPicker
      {...picker}
      {...place}
      isConnected={useAppSelector(({ network }) => network.isConnected)}
      addRecipe={(item, placing) => dispatch(planRecipe(item, placing))}
      updateRecipe={(item, placing) => dispatch(changeRecipe(item, placing))}
      removeRecipe={(item, date) => dispatch(removeRecipe(item, date))}
      validateRecipeBonavit={(payload) => dispatch(validateRecipeBonavit(payload))}
    />
  );
};

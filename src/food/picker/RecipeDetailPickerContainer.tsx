import { useDispatch, useSelector } from 'react-redux';
import { validateRecipeBonavit } from '../../planner/bonavitChecks';
import type { PlannerAreaType } from '../../planner/records';
import type { AppDispatch, RootState } from '../../store/types';
import type { ChosenPortion } from '../detail/ItemDetail';
import type { RecipeItem } from '../detailItem';
import { changeRecipe, planRecipe, removeRecipe } from './planChanges';
import { RecipeDetailPicker } from './RecipeDetailPicker';
import { usePlanPlace } from './usePlanPlace';

export type RecipeDetailPickerContainerProps = ChosenPortion & {
  itemToDisplay: RecipeItem;
  plannerAreaType?: PlannerAreaType;
};

export const RecipeDetailPickerContainer = ({
  plannerAreaType,
  ...picker
}: RecipeDetailPickerContainerProps) => {
  const dispatch = useDispatch<AppDispatch>();
  // The add looks up the day's id.
  const place = usePlanPlace(picker.itemToDisplay, plannerAreaType, true);
  return (
    <RecipeDetailPicker
      {...picker}
      {...place}
      isConnected={useSelector(({ network }: RootState) => network.isConnected)}
      addRecipe={(item, placing) => dispatch(planRecipe(item, placing))}
      updateRecipe={(item, placing) => dispatch(changeRecipe(item, placing))}
      removeRecipe={(item, date) => dispatch(removeRecipe(item, date))}
      validateRecipeBonavit={(payload) => dispatch(validateRecipeBonavit(payload))}
    />
  );
};

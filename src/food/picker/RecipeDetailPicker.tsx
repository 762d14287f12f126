import { useState } from 'react';
import { View } from 'react-native';
import { screenIds } from '../../config/screenIds';
import type { RecipeBonavitCheck } from '../../planner/recipeActions';
import { useLocaleAndNavigation } from '../../platform/navigation/localeAndNavigation';
import { type RecipeItem, recipeIdOf, titleOf } from '../detailItem';
import { buildRecipeBonavitPayload, type Placing } from '../portions/bonavitPayloads';
import { couldBeBonavit, PORTION_LIMITS, stepPortion } from '../portions/portionRules';
import { portionText } from '../portions/portionText';
import { useBonavitAlerts } from '../portions/useBonavitAlerts';
import { ActionButtons, type PickerAction } from './ActionButtons';
import { MealPicker } from './MealPicker';
import { PlannerDatePicker } from './PlannerDatePicker';
import { PortionControl } from './PortionPicker';
import { useLeave } from './useLeave';
import type { PlanPlace } from './usePlanPlace';
import { useProgress } from './useProgress';

/** The changes resolve with whether the service took them, and tell the member where it didn't. */
export type RecipeOperations = {
  addRecipe: (item: RecipeItem, placing: Placing) => Promise<boolean>;
  updateRecipe: (item: RecipeItem, placing: Placing) => Promise<boolean>;
  removeRecipe: (item: RecipeItem, date: string) => Promise<boolean>;
  validateRecipeBonavit: (payload: RecipeBonavitCheck) => Promise<{ isValid: boolean }>;
};

export type RecipeDetailPickerProps = PlanPlace &
  RecipeOperations & {
    itemToDisplay: RecipeItem;
    portion: number;
    onPortionChange: (portion: number) => void;
    isConnected: boolean;
  };

/** The food picker's sibling for recipes, which have portion rules of their own. */
export const RecipeDetailPicker = ({
  itemToDisplay: item,
  portion,
  onPortionChange,
  isConnected,
  isEditMode,
  activeDay,
  mealCategories,
  selectedMeal,
  selectDay,
  ...operations
}: RecipeDetailPickerProps) => {
  const { getMessage, goToPage } = useLocaleAndNavigation();
  const [chosenMeal, setChosenMeal] = useState<number>();
  const { running, run } = useProgress<PickerAction>();
  const leave = useLeave();
  const placing = { portion, mealCategoryId: chosenMeal ?? selectedMeal, planDate: activeDay };
  const { showBonavitWarning } = useBonavitAlerts(async () => {
    const { isValid } = await operations.validateRecipeBonavit(buildRecipeBonavitPayload(item, placing));
    return isValid;
  });

  const hasBonavitChoice = item.associatedFood?.some(couldBeBonavit) ?? false;
  const isFreeRecipe = recipeIdOf(item) !== undefined && item.zets === 0;
  // How its Bonavit choices count was settled when it was planned.
  const isFixed = isFreeRecipe || (isEditMode && hasBonavitChoice);

  const leaveAfter = (action: PickerAction, change: () => Promise<boolean>) =>
    run(action, async () => {
      if (await change()) leave();
    });
  const add = () => leaveAfter('submit', () => operations.addRecipe(item, placing));
  const submit = () =>
    isEditMode
      ? leaveAfter('submit', () => operations.updateRecipe(item, placing))
      : run('submit', () => showBonavitWarning(add));

  return (
    <View>
      <PortionControl
        displayText={
          isFreeRecipe && !hasBonavitChoice
            ? getMessage('ItemDetailPicker.unlimited')
            : portionText(getMessage, portion)
        }
        onDecrease={() => onPortionChange(stepPortion(portion, false))}
        onIncrease={() => onPortionChange(stepPortion(portion, true))}
        isDecreaseDisabled={isFixed || portion === 1 || portion <= PORTION_LIMITS.MINIMUM_PORTION}
        isIncreaseDisabled={isFixed}
      />
      <MealPicker
        mealCategories={mealCategories}
        meal={placing.mealCategoryId}
        onMealChange={setChosenMeal}
      />
      {!isEditMode && <PlannerDatePicker date={activeDay} onChange={selectDay} />}
      <ActionButtons
        isEditMode={isEditMode}
        itemName={titleOf(item)}
        running={running}
        onSubmit={submit}
        onRemove={() => leaveAfter('remove', () => operations.removeRecipe(item, activeDay))}
        onView={() =>
          goToPage(screenIds.RECIPES_DETAIL, { passProps: { article: item, disableButton: true } })
        }
        primaryDisabled={!isConnected}
      />
    </View>
  );
};

import { useState } from 'react';
import { View } from 'react-native';
import type { BonavitCheck, HealthyPortion } from '../../planner/foodActions';
import { isCustomFood } from '../../planner/records';
import type { DetailItem } from '../detailItem';
import { buildFoodBonavitPayload, type Placing } from '../portions/bonavitPayloads';
import { isBonavit } from '../portions/portionRules';
import { useBonavitAlerts } from '../portions/useBonavitAlerts';
import { ActionButtons, type PickerAction } from './ActionButtons';
import { MealPicker } from './MealPicker';
import { PlannerDatePicker } from './PlannerDatePicker';
import { PortionPicker } from './PortionPicker';
import { useLeave } from './useLeave';
import type { PlanPlace } from './usePlanPlace';
import { useProgress } from './useProgress';

/** The changes resolve with whether the service took them, and tell the member where it didn't. */
export type FoodOperations = {
  addFood: (item: DetailItem, placing: Placing) => Promise<boolean>;
  updateFood: (item: DetailItem, placing: Placing) => Promise<boolean>;
  removeFood: (item: DetailItem, date: string) => Promise<boolean>;
  deleteCustomFood: (item: DetailItem) => Promise<boolean>;
  validateBonavit: (payload: BonavitCheck) => Promise<{ isValid: boolean }>;
  validateHealthyPortionAllowed: (food: DetailItem) => Promise<HealthyPortion>;
};

export type FoodDetailPickerProps = PlanPlace &
  FoodOperations & {
    itemToDisplay: DetailItem;
    portion: number;
    onPortionChange: (portion: number) => void;
    fromBarcode?: boolean;
  };

/** How much of a food, for which meal and day; adds it, changes it or takes it out. */
export const FoodDetailPicker = ({
  itemToDisplay: item,
  portion,
  onPortionChange,
  fromBarcode,
  isEditMode,
  activeDay,
  mealCategories,
  selectedMeal,
  selectDay,
  ...operations
}: FoodDetailPickerProps) => {
  const [chosenMeal, setChosenMeal] = useState<number>();
  const { running, run } = useProgress<PickerAction>();
  const leave = useLeave(fromBarcode);
  const placing = { portion, mealCategoryId: chosenMeal ?? selectedMeal, planDate: activeDay };
  const { showBonavitWarning } = useBonavitAlerts(async () => {
    const { isValid } = await operations.validateBonavit(buildFoodBonavitPayload(item, placing));
    return isValid;
  });

  const leaveAfter = (action: PickerAction, change: () => Promise<boolean>) =>
    run(action, async () => {
      if (await change()) leave();
    });
  const add = () => leaveAfter('submit', () => operations.addFood(item, placing));
  const submit = () => {
    if (isEditMode) return leaveAfter('submit', () => operations.updateFood(item, placing));
    return isBonavit(item) ? run('submit', () => showBonavitWarning(add)) : add();
  };

  return (
    <View>
      <PortionPicker
        foodItem={item}
        portion={portion}
        onPortionChange={onPortionChange}
        validateHealthyPortionAllowed={operations.validateHealthyPortionAllowed}
      />
      <MealPicker
        mealCategories={mealCategories}
        meal={placing.mealCategoryId}
        onMealChange={setChosenMeal}
      />
      {!isEditMode && <PlannerDatePicker date={activeDay} onChange={selectDay} />}
      <ActionButtons
        isEditMode={isEditMode}
        itemName={item.displayName ?? ''}
        running={running}
        onSubmit={submit}
        onRemove={() => leaveAfter('remove', () => operations.removeFood(item, activeDay))}
        onRemoveCustom={
          isCustomFood(item) ? () => leaveAfter('remove', () => operations.deleteCustomFood(item)) : undefined
        }
        primaryUseReachable
      />
    </View>
  );
};

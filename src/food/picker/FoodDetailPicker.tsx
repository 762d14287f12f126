import { View } from 'react-native';
import type { BonavitCheck, HealthyPortion } from '@/common/diary/bonavitChecks';
import { isCustomFood } from '@/common/diary/records';
import type { ChosenPortion } from '../detail/ItemDetail';
import type { DetailItem } from '../detailItem';
import { buildFoodBonavitPayload, type Placing } from '../portions/bonavitPayloads';
import { isBonavit } from '../portions/portionRules';
import { useBonavitAlerts } from '../portions/useBonavitAlerts';
import { ActionButtons } from './ActionButtons';
import { PlacePicker } from './PlacePicker';
import { PortionPicker } from './PortionPicker';
import { usePlacing } from './usePlacing';
import type { PlanPlace } from './usePlanPlace';

/** The changes resolve with whether the service took them, and tell the member where it didn't. */
type FoodOperations = {
  addFood: (item: DetailItem, placing: Placing) => Promise<boolean>;
  updateFood: (item: DetailItem, placing: Placing) => Promise<boolean>;
  removeFood: (item: DetailItem, date: string) => Promise<boolean>;
  deleteCustomFood: (item: DetailItem) => Promise<boolean>;
  validateBonavit: (payload: BonavitCheck) => Promise<{ isValid: boolean }>;
  validateHealthyPortionAllowed: (food: DetailItem) => Promise<HealthyPortion>;
};

type FoodDetailPickerProps = PlanPlace &
  ChosenPortion &
  FoodOperations & {
    itemToDisplay: DetailItem;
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
  selectedMealIndex,
  plannerRefreshBonavits,
  ...operations
}: FoodDetailPickerProps) => {
  const { placing, setChosenMeal, running, checkFirst, leaveAfter } = usePlacing({
    activeDay,
    selectedMealIndex,
    portion,
    fromBarcode,
  });
  const { showBonavitWarning } = useBonavitAlerts(async () => {
    const { isValid } = await operations.validateBonavit(buildFoodBonavitPayload(item, placing));
    return isValid;
  });

  const add = () => leaveAfter('submit', () => operations.addFood(item, placing));
  const submit = () => {
    if (isEditMode) return leaveAfter('submit', () => operations.updateFood(item, placing));
    return isBonavit(item) ? checkFirst(() => showBonavitWarning(add)) : add();
  };

  return (
    <View>
      <PortionPicker
        foodItem={item}
        portion={portion}
        onPortionChange={onPortionChange}
        validateHealthyPortionAllowed={operations.validateHealthyPortionAllowed}
      />
      <PlacePicker
        isEditMode={isEditMode}
        activeDay={activeDay}
        plannerRefreshBonavits={plannerRefreshBonavits}
        mealCategories={mealCategories}
        meal={placing.mealCategoryId}
        onMealChange={setChosenMeal}
      />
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

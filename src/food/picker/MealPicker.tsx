import type { MealCategory } from '@/common/diary/records';
import { iconNames } from '@/ui/icons/iconNames';
import { testIds } from '@/ui/testIds';
import { PickerControl } from './PickerControl';

type MealPickerProps = {
  mealCategories: MealCategory[];
  /** The id of the chosen meal. */
  meal: number;
  onMealChange: (meal: number) => void;
};

export const MealPicker = ({ mealCategories, meal, onMealChange }: MealPickerProps) => {
  const index = mealCategories.findIndex(({ id }) => id === meal);
  const before = mealCategories[index - 1];
  const after = mealCategories[index + 1];
  return (
    <PickerControl
      displayText={mealCategories[index]?.name ?? ''}
      onDecrease={() => before && onMealChange(before.id)}
      onIncrease={() => after && onMealChange(after.id)}
      isDecreaseDisabled={!before}
      isIncreaseDisabled={!after}
      decreaseLabelKey="ItemDetailPicker.decreaseMealType"
      increaseLabelKey="ItemDetailPicker.increaseMealType"
      leftIcon={iconNames.CHEVRON_LARGE_LEFT}
      rightIcon={iconNames.CHEVRON_LARGE_RIGHT}
      leftTestID={testIds.DECREASE_MEAL_BUTTON}
      rightTestID={testIds.INCREASE_MEAL_BUTTON}
    />
  );
};

import { MealPicker } from './MealPicker';
import { PlannerDatePicker } from './PlannerDatePicker';
import type { PlanPlace } from './usePlanPlace';

type PlacePickerProps = Omit<PlanPlace, 'selectedMealIndex'> & {
  /** The id of the chosen meal. */
  meal: number;
  onMealChange: (meal: number) => void;
};

/** The meal of an item, and its day: what is planned already stays on its own. */
export const PlacePicker = ({ mealCategories, meal, onMealChange, ...place }: PlacePickerProps) => (
  <>
    <MealPicker mealCategories={mealCategories} meal={meal} onMealChange={onMealChange} />
    {!place.isEditMode && (
      <PlannerDatePicker date={place.activeDay} onChange={place.plannerRefreshBonavits} />
    )}
  </>
);

import { today } from '@/common/diary/dates';
import type { FoodSearchExplanation } from '@/common/diary/foodSearchActions';
import { getUserMealCategories } from '@/common/diary/mealCategoryActions';
import { getPlannerDayFoodStats } from '@/common/diary/plannedDayActions';
import { type BoundFormProps, enhancedFormBinder } from '@/forms/state/enhancedFormBinder';
import { formValueSelector } from '@/forms/state/formSelectors';
import { formNames } from '@/forms/tables/formNames';
import { searchFormFields } from '@/forms/tables/searchFormFields';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { useLoad } from '@/ui/loading/useLoad';
import { FoodSearch } from './FoodSearch';
import { useFoodLists } from './useFoodLists';

const { QUERY } = searchFormFields;

/** The pickers that open from here offer the meals and mind the day's totals. */
const useDayOfPickers = () => {
  useLoad(() => getUserMealCategories(), [], { reportAs: 'Error with getUserMealCategories' });
  useLoad(() => getPlannerDayFoodStats(today()), []);
};

const ConnectedFoodSearch = ({ form, reset }: BoundFormProps) => {
  const store = useAppStore();
  const lists = useFoodLists();
  const { searchedQuery } = lists;
  const explanation = useAppSelector(
    ({ planner }) => planner.foodSeachResultExplanations?.[searchedQuery ?? ''],
  ) as FoodSearchExplanation | undefined;
  useDayOfPickers();

  return (
    <FoodSearch
      lists={lists}
      explanation={explanation}
      onSubmit={() => lists.search(String(formValueSelector(form, QUERY)(store.getState())))}
      onCancel={() => {
        reset();
        lists.endSearch();
      }}
    />
  );
};

export const FoodSearchContainer = enhancedFormBinder({
  form: formNames.FOOD_SEARCH,
  initialValues: { [QUERY]: '' },
})(ConnectedFoodSearch);

import { useEffect } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { enhancedFormBinder } from '../../forms/core/enhancedFormBinder';
import { formValueSelector } from '../../forms/core/formSelectors';
import { resetForm } from '../../forms/core/formState';
import { formNames } from '../../forms/tables/formNames';
import { searchFormFields } from '../../forms/tables/searchFormFields';
import { today } from '../../planner/dates';
import type { FoodSearchExplanation } from '../../planner/foodSearchActions';
import { getUserMealCategories } from '../../planner/mealCategoryActions';
import { getPlannerDayFoodStats } from '../../planner/plannedDayActions';
import { reportAs } from '../../platform/reportAs';
import type { AppDispatch, RootState } from '../../store/types';
import { FoodSearch } from './FoodSearch';
import { useFoodLists } from './useFoodLists';

const { FOOD_SEARCH } = formNames;
const { QUERY } = searchFormFields;

const typedQuery = formValueSelector(FOOD_SEARCH, QUERY);

/** The pickers that open from here offer the meals and mind the day's totals. */
const useDayOfPickers = () => {
  const dispatch = useDispatch<AppDispatch>();
  useEffect(() => {
    dispatch(getUserMealCategories()).catch(reportAs('Error with getUserMealCategories'));
    void dispatch(getPlannerDayFoodStats(today()));
  }, [dispatch]);
};

const ConnectedFoodSearch = () => {
  const store = useStore<RootState>();
  const lists = useFoodLists();
  const { searchedQuery } = lists;
  const explanation = useSelector(
    ({ planner }: RootState) => planner.foodSeachResultExplanations?.[searchedQuery ?? ''],
  ) as FoodSearchExplanation | undefined;
  useDayOfPickers();

  return (
    <FoodSearch
      lists={lists}
      explanation={explanation}
      onSubmit={() => lists.search(String(typedQuery(store.getState())))}
      onCancel={() => {
        store.dispatch(resetForm(FOOD_SEARCH));
        lists.endSearch();
      }}
    />
  );
};

export const FoodSearchContainer = enhancedFormBinder({
  form: FOOD_SEARCH,
  initialValues: { [QUERY]: '' },
})(ConnectedFoodSearch);

import { useEffect } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { enhancedFormBinder } from '../../forms/core/enhancedFormBinder';
import { formValueSelector } from '../../forms/core/formSelectors';
import { resetForm } from '../../forms/core/formState';
import { formNames } from '../../forms/tables/formNames';
import type { FoodSearchExplanation } from '../../planner/foodSearchActions';
import { getPlannerDayFoodStats, getUserMealCategories } from '../../planner/plannedDayActions';
import { today } from '../../planner/plannerActions';
import { captureErrorReport } from '../../platform/crashReporter';
import type { AppDispatch, RootState } from '../../store/types';
import { searchFormFields } from '../../ui/inputs/searchFormFields';
import { FoodSearch } from './FoodSearch';
import { useFoodLists } from './useFoodLists';

const { FOOD_SEARCH } = formNames;
const { QUERY } = searchFormFields;

const typedQuery = formValueSelector(FOOD_SEARCH, QUERY);

/** The pickers that open from here offer the meals and mind the day's totals. */
const useDayOfPickers = () => {
  const dispatch = useDispatch<AppDispatch>();
  useEffect(() => {
    dispatch(getUserMealCategories()).catch((errorObject) =>
      captureErrorReport({ errorMessage: 'Error with getUserMealCategories', errorObject }),
    );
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

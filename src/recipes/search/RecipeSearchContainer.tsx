import { useState } from 'react';
import { getUserMealCategories } from '@/common/diary/mealCategoryActions';
import { type PlannerAreaType, PlannerAreaTypes } from '@/common/diary/records';
import { type RecipeSearchType, recipeSearches } from '@/common/search/recipeSearchActions';
import { filterForm } from '@/common/search/searchFormConfig';
import { type SearchQuery, SearchType, searchQueryDefaults } from '@/common/search/searchQuery';
import { type BoundFormProps, enhancedFormBinder } from '@/forms/state/enhancedFormBinder';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { sortOrders } from '@/store/collections/queryTables';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useLoad } from '@/ui/loading/useLoad';
import { RecipeSearch } from './RecipeSearch';
import { RECIPE_TAB_IDS, useBookmarkedRecipes, useFoundRecipes, useRecentRecipes } from './recipeLists';

export type RecipeSearchOpening = {
  /** Opened as a modal, from the app's icon. */
  quickAction?: boolean;
  plannerAreaType?: PlannerAreaType;
};

type Props = RecipeSearchOpening & BoundFormProps & { filterType: RecipeSearchType };

const ConnectedRecipeSearch = ({ filterType, quickAction, plannerAreaType, form, handleSubmit }: Props) => {
  const dispatch = useAppDispatch();
  const { goBack, dismissModal } = useLocaleAndNavigation();
  const [chosenTab, setChosenTab] = useState<number>(RECIPE_TAB_IDS.ALL);
  const found = useFoundRecipes(filterType);
  const tab = found.query.query ? RECIPE_TAB_IDS.ALL : chosenTab;
  const lists = [found, useRecentRecipes(), useBookmarkedRecipes(tab === RECIPE_TAB_IDS.BOOKMARKED)];
  // The planner's search may lie below; both list what the stored query finds.
  const [queryBelow] = useState(form === filterForm[filterType] ? undefined : found.query);
  // For the screen that plans a recipe.
  useLoad(() => getUserMealCategories(), []);

  // The next visit begins without the words, and from the app's icon also without the filters. Not through the
  // form, which goes with the screen.
  const leave = () => {
    if (quickAction || found.query.query) {
      const filters = quickAction ? searchQueryDefaults[SearchType.RECIPE_FROM_PLANNER] : found.query;
      const query = queryBelow ?? { ...filters, query: null, sort: sortOrders.NEWEST };
      void dispatch(recipeSearches[filterType].search({ query }));
    }
    if (quickAction) dismissModal();
    else goBack();
  };

  return (
    <RecipeSearch
      list={lists[tab] ?? found}
      filterValues={found.query}
      filterType={filterType}
      form={form}
      selectedTab={tab}
      onChangeTab={setChosenTab}
      handleSubmit={handleSubmit}
      quickAction={quickAction}
      onLeave={quickAction || plannerAreaType === PlannerAreaTypes.SUMMARY ? leave : undefined}
    />
  );
};

const bindSearch = (filterType: RecipeSearchType, destroyOnUnmount: boolean) =>
  enhancedFormBinder<SearchQuery>({
    form: filterForm[filterType],
    destroyOnUnmount,
    onSubmit: (values, dispatch) => {
      const query = values.query?.trim() || null;
      const sort = query ? sortOrders.RELEVANCE : sortOrders.NEWEST;
      return dispatch(recipeSearches[filterType].search({ query: { ...values, query, sort } }));
    },
  })(ConnectedRecipeSearch);

const TabSearch = bindSearch('recipes', false);
const PlannerSearch = bindSearch('recipesPlanner', true);

// A new form holds the filters that still apply, or its first search would drop them.
export const RecipeSearchContainer = (opening: RecipeSearchOpening) => (
  <TabSearch
    {...opening}
    filterType="recipes"
    initialValues={useAppSelector(recipeSearches.recipes.storedQuery)}
  />
);

export const RecipesFromPlannerContainer = (opening: RecipeSearchOpening) => (
  <PlannerSearch
    {...opening}
    filterType="recipesPlanner"
    initialValues={useAppSelector(recipeSearches.recipesPlanner.storedQuery)}
  />
);

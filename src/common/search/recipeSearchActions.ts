import { requireOwnId } from '@/auth/account/requireOwnId';
import { userProfileSelector } from '@/auth/profile/profileSelectors';
import { addEntitiesFromApiData, apiGetCollection, type CollectionAnswer } from '@/gateway/apiGetCollection';
import { getDefaultApiEntityTransform } from '@/gateway/apiGetEntity';
import { gatewayIds } from '@/gateway/gatewayIds';
import * as s from '@/gateway/schema';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { collectionClearAll } from '@/store/collections/collectionActions';
import {
  foodPlannerResultsCollectionId,
  recipePlannerFiltersResultsCollectionId,
  searchResultsCollectionId,
} from '@/store/collections/collectionIds';
import { type CollectionViewId, collectionViewIds } from '@/store/collections/collectionViewIds';
import { dedupeAsyncThunk, SAME_MOMENT } from '@/store/dedupeAsyncThunk';
import type { EntityId } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk, RootState } from '@/store/types';
import { clearFilterSections } from './filterGroups';
import { correctId, DefaultLimitQuery, Filters, getOffset } from './listQueries';
import { GET_RECIPES_BY_IDS, getRecipesByIds } from './recipeActions';
import { type Recipe, recentRecipeSchema, recipeSchema } from './records';
import { filterContentTypes } from './searchFilterDefinitions';
import { type SearchQuery, SearchType, updateSearchQuery } from './searchQuery';

export const GET_SEARCH_RECIPES = 'plannerSearchActions/GET_SEARCH_RECIPES';
export const GET_RECENT_RECIPES = 'plannerActions/GET_RECENT_RECIPES';

declare module '@/store/actions' {
  interface Payloads {
    [GET_SEARCH_RECIPES]: Promise<CollectionAnswer<Recipe>>;
  }
}

const { GATEWAY_FOOD_AUTH: FOOD, GATEWAY_CONTENT_V2_AUTH: CONTENT } = gatewayIds;
const { FOOD_PLANNER } = entityTypes;
const views = collectionViewIds;

type RecipesQuery = SearchQuery & { limit?: number; offset?: number; filters?: string };

const noQuery: RecipesQuery = {};

const storeContentOf =
  (ids: EntityId[]): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (ids.length === 0) return;
    const { data } = await dispatch(getRecipesByIds(ids));
    const idOf = ({ recipeDbId, recipeId }: Recipe) => correctId('recipes', recipeDbId ?? recipeId);
    const stamp = getDefaultApiEntityTransform('/recipes', GET_RECIPES_BY_IDS);
    dispatch(addEntitiesFromApiData(data, FOOD_PLANNER, idOf, stamp));
  };

/** Every text, order and set of filters has its own list, so that a late answer can't pass for the next one's. */
export const recipesCollectionId = (query: RecipesQuery, view: CollectionViewId = views.RECIPES_ALL) => {
  if (query.filters === Filters.RECENT) return recipePlannerFiltersResultsCollectionId(query);
  const isTab = view === views.RECIPES_ALL || view === views.RECIPES_SEARCH;
  const idOf = isTab ? foodPlannerResultsCollectionId : recipePlannerFiltersResultsCollectionId;
  return idOf({ ...query, query: searchResultsCollectionId(query) });
};

/** Recipes found by search, or those the member planned of late. Resolves with whether they came. */
export const getRecipes =
  (
    query: RecipesQuery,
    loadMore = false,
    target: CollectionViewId = views.RECIPES_ALL,
  ): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { diet } = userProfileSelector(getState()) ?? {};
    const requestData: RecipesQuery = { ...query };
    if (diet && query.useFoodPreferences === true) requestData.dietaryPreferences = diet;

    const isRecent = query.filters === Filters.RECENT;
    const view = isRecent ? views.RECIPES_RECENT : target;
    try {
      const { result, fromCache } = await dispatch(
        apiGetCollection(
          isRecent ? GET_RECENT_RECIPES : GET_SEARCH_RECIPES,
          isRecent ? FOOD : CONTENT,
          isRecent ? `/members/${requireOwnId(getState)}/planned-recipes/recent` : '/recipes/search',
          recipesCollectionId(query, view),
          { limit: query.limit ?? DefaultLimitQuery.RECIPES, offset: getOffset(query, loadMore) },
          {
            requestData,
            answer: s.page(s.feed(isRecent ? recentRecipeSchema : recipeSchema)),
            entityType: FOOD_PLANNER,
            getId: (item) => correctId('recipes', isRecent ? item.recipeId : item.id),
            caching: false,
            // The food service only names them; what is shown comes from the content service.
            storeEntities: !isRecent,
            updatePaginationView: { target: view, extend: true },
          },
        ),
      );
      if (isRecent && !fromCache)
        await dispatch(storeContentOf(result.data.flatMap(({ recipeId }) => recipeId ?? [])));
      return true;
    } catch (errorObject) {
      captureErrorReport({ errorMessage: 'Error to request recipes', errorObject });
      return false;
    }
  };

const clearCollections =
  (prefix: string) =>
  (spared?: string): AppThunk =>
  (dispatch, getState) => {
    for (const [id, { refs }] of Object.entries(getState().collections)) {
      if (id.startsWith(prefix) && id !== spared && refs.length > 0) dispatch(collectionClearAll(id));
    }
  };

export const clearAllRecipeCollectionIds = clearCollections('foodPlannerResults[&&&');
export const clearAllRecipePlannerCollectionIds = clearCollections('recipePlannerFilters[&&&');
export const clearRecentRecipePlannerCollectionIds = clearCollections('recipePlannerFilters[recent');

type SearchViews = { all: CollectionViewId; found: CollectionViewId };

const recipeSearchOf = (
  type: SearchType,
  { all, found }: SearchViews,
  clear: typeof clearAllRecipeCollectionIds,
) => {
  const storedQuery = (state: RootState) => state.searchQuery.queries[type] ?? noQuery;
  const viewOf = ({ query }: RecipesQuery) => (query ? found : all);
  // Whoever stores a query asks for it, and so does the screen that shows it: they share the request.
  const getFirstPage = dedupeAsyncThunk(
    (query: RecipesQuery) => getRecipes(query, false, viewOf(query)),
    true,
    SAME_MOMENT,
  );

  const refresh = (): AppThunk<Promise<boolean>> => (dispatch, getState) =>
    dispatch(getFirstPage(storedQuery(getState())));

  const search =
    ({
      query = {},
      loadMore = false,
    }: {
      query?: RecipesQuery;
      loadMore?: boolean;
    }): AppThunk<Promise<boolean>> =>
    (dispatch, getState) => {
      if (loadMore) {
        const stored = storedQuery(getState());
        return dispatch(getRecipes(stored, true, viewOf(stored)));
      }
      dispatch(updateSearchQuery({ query, type }));
      dispatch(clear(recipesCollectionId(query, all)));
      return dispatch(refresh());
    };

  return {
    storedQuery,
    search,
    refresh,
    collectionIdOf: (query: RecipesQuery) => recipesCollectionId(query, all),
  };
};

/** That of the recipes tab, and the one that the planner opens. */
export const recipeSearches = {
  recipes: recipeSearchOf(
    SearchType.RECIPE,
    { all: views.RECIPES_ALL, found: views.RECIPES_SEARCH },
    clearAllRecipeCollectionIds,
  ),
  recipesPlanner: recipeSearchOf(
    SearchType.RECIPE_FROM_PLANNER,
    { all: views.RECIPES_ALL_PLANNER, found: views.RECIPES_PLANNER_SEARCH },
    clearAllRecipePlannerCollectionIds,
  ),
};
export type RecipeSearchType = keyof typeof recipeSearches;

/** A new search stores its query; `loadMore` and a refresh go on with the stored one. */
export const { search: getRecipesWithQuery, refresh: refreshRecipes } = recipeSearches.recipes;
export const { search: getRecipesWithQueryPlanner, refresh: refreshRecipesPlanner } =
  recipeSearches.recipesPlanner;

export const clearRecipesFilterSections = clearFilterSections(filterContentTypes.RECIPES);
export const clearRecipesFilterSectionsPlanner = clearFilterSections(filterContentTypes.RECIPE_PLANNER, {
  useFoodPreferences: true,
});

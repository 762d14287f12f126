import { requireOwnId } from '@/auth/account/requireOwnId';
import { userProfileSelector } from '@/auth/profile/profileSelectors';
import { formValuesSelector } from '@/forms/state/formSelectors';
import { formNames } from '@/forms/tables/formNames';
import { addEntitiesFromApiData, apiGetCollection } from '@/gateway/apiGetCollection';
import { getDefaultApiEntityTransform } from '@/gateway/apiGetEntity';
import { gatewayIds } from '@/gateway/gatewayIds';
import * as s from '@/gateway/schema';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { collectionClearAll } from '@/store/collections/collectionActions';
import {
  foodPlannerResultsCollectionId,
  recipePlannerFiltersResultsCollectionId,
} from '@/store/collections/collectionIds';
import { type CollectionViewId, collectionViewIds } from '@/store/collections/collectionViewIds';
import type { EntityId } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';
import { clearFilterSections } from './filterGroups';
import { correctId, DefaultLimitQuery, Filters, getOffset } from './listQueries';
import { GET_RECIPES_BY_IDS, getRecipesByIds } from './recipeActions';
import { type Recipe, recipeSchema } from './records';
import { filterContentTypes } from './searchFilterDefinitions';
import { type SearchQuery, SearchType, updateSearchQuery } from './searchQuery';

export const GET_SEARCH_RECIPES = 'plannerSearchActions/GET_SEARCH_RECIPES';
export const GET_RECENT_RECIPES = 'plannerActions/GET_RECENT_RECIPES';

const { GATEWAY_FOOD_AUTH: FOOD, GATEWAY_CONTENT_V2_AUTH: CONTENT } = gatewayIds;
const { FOOD_PLANNER } = entityTypes;
const views = collectionViewIds;

export type RecipesQuery = SearchQuery & { limit?: number; offset?: number; filters?: string };

const storeContentOf =
  (ids: EntityId[]): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (ids.length === 0) return;
    const { data } = await dispatch(getRecipesByIds(ids));
    const idOf = ({ recipeDbId, recipeId }: Recipe) => correctId('recipes', recipeDbId ?? recipeId);
    const stamp = getDefaultApiEntityTransform('/recipes', GET_RECIPES_BY_IDS);
    dispatch(addEntitiesFromApiData(data, FOOD_PLANNER, idOf, stamp));
  };

/** Recipes found by search, or those the member planned of late. Never rejects. */
export const getRecipes =
  (
    query: RecipesQuery,
    loadMore = false,
    target: CollectionViewId = views.RECIPES_ALL,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { diet } = userProfileSelector(getState()) ?? {};
    const requestData: RecipesQuery = { ...query };
    if (diet && query.useFoodPreferences === true) requestData.dietaryPreferences = diet;

    const isRecent = query.filters === Filters.RECENT;
    const view = isRecent ? views.RECIPES_RECENT : target;
    const isTab = view === views.RECIPES_ALL || view === views.RECIPES_SEARCH;
    const idOf = isTab ? foodPlannerResultsCollectionId : recipePlannerFiltersResultsCollectionId;
    try {
      const { result, fromCache } = await dispatch(
        apiGetCollection(
          isRecent ? GET_RECENT_RECIPES : GET_SEARCH_RECIPES,
          isRecent ? FOOD : CONTENT,
          isRecent ? `/members/${requireOwnId(getState)}/planned-recipes/recent` : '/recipes/search',
          idOf(requestData),
          { limit: query.limit ?? DefaultLimitQuery.RECIPES, offset: getOffset(query, loadMore) },
          {
            requestData,
            answer: s.page(s.feed(recipeSchema)),
            entityType: FOOD_PLANNER,
            getId: (item) => correctId('recipes', isRecent ? item.recipeId : item.id),
            caching: false,
            updatePaginationView: { target: view, extend: true },
          },
        ),
      );
      if (isRecent && !fromCache)
        await dispatch(storeContentOf(result.data.flatMap(({ recipeId }) => recipeId ?? [])));
    } catch (errorObject) {
      captureErrorReport({ errorMessage: 'Error to request recipes', errorObject });
    }
  };

const clearCollections = (part: string) => (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  for (const id of Object.keys(getState().collections)) {
    if (id.includes(part)) dispatch(collectionClearAll(id));
  }
};

export const clearAllRecipeCollectionIds = clearCollections('foodPlannerResults[&&&');
export const clearAllRecipePlannerCollectionIds = clearCollections('recipePlannerFilters[&&&');
export const clearRecentRecipePlannerCollectionIds = clearCollections('recipePlannerFilters[recent');
/** Called before either recipe screen is read again; what it empties is fetched anew anyway. */
export const clearRecipeCollectionIds = clearRecentRecipePlannerCollectionIds;

type QueryOptions = { query?: RecipesQuery; loadMore?: boolean; target?: CollectionViewId };

const queryRecipes =
  (type: SearchType, clear: () => AppThunk<Promise<void>>, defaultTarget: CollectionViewId) =>
  ({ query = {}, loadMore = false, target = defaultTarget }: QueryOptions): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const wanted = loadMore ? getState().searchQuery.queries[type] : query;
    dispatch(updateSearchQuery({ query: wanted ?? null, type }));
    if (!loadMore) await dispatch(clear());
    return dispatch(getRecipes(wanted ?? {}, loadMore, target));
  };

/** A new search of the recipes tab; `loadMore` goes on with the last one. */
export const getRecipesWithQuery = queryRecipes(
  SearchType.RECIPE,
  clearAllRecipeCollectionIds,
  views.RECIPES_ALL,
);
/** The same for the recipe search that the planner opens. */
export const getRecipesWithQueryPlanner = queryRecipes(
  SearchType.RECIPE_FROM_PLANNER,
  clearAllRecipePlannerCollectionIds,
  views.RECIPES_ALL_PLANNER,
);

const refresh =
  (form: string, type: SearchType, search: typeof getRecipesWithQuery, errorMessage: string) =>
  (): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    try {
      const { query } = formValuesSelector(form)(getState());
      const stored = getState().searchQuery.queries[type];
      await dispatch(clearRecipeCollectionIds());
      await dispatch(search({ query: { ...stored, query: query as string | undefined } }));
    } catch (errorObject) {
      captureErrorReport({ errorMessage, errorObject });
    }
  };

export const refreshRecipes = refresh(
  formNames.SEARCH_RECIPES,
  SearchType.RECIPE,
  getRecipesWithQuery,
  'Error refreshing recipes',
);
export const refreshRecipesPlanner = refresh(
  formNames.SEARCH_RECIPES_PLANNER,
  SearchType.RECIPE_FROM_PLANNER,
  getRecipesWithQueryPlanner,
  'Error refreshing recipes planner',
);

export const clearRecipesFilterSections = clearFilterSections(filterContentTypes.RECIPES);
export const clearRecipesFilterSectionsPlanner = clearFilterSections(filterContentTypes.RECIPE_PLANNER, {
  useFoodPreferences: true,
});

import { requireOwnId } from '../auth/requireOwnId';
import { formValuesSelector } from '../forms/core/formSelectors';
import { initializeForm, resetFormSection } from '../forms/core/formState';
import type { FormValues } from '../forms/rules/types';
import { COMPOSITE_FORMSECTION_NAME_PREFIX } from '../forms/tables/compositeInputs';
import { formNames } from '../forms/tables/formNames';
import { addEntitiesFromApiData, apiGetCollection } from '../gateway/apiGetCollection';
import { getDefaultApiEntityTransform } from '../gateway/apiGetEntity';
import { gatewayIds } from '../gateway/gatewayIds';
import { accepting, apiDelete, apiPatch, apiPost } from '../gateway/requests';
import { captureErrorReport } from '../platform/crashReporter';
import { dayjs } from '../platform/dates';
import { debugLog } from '../platform/debugLog';
import { recipeFilterKeys } from '../recipes/filterGroups';
import { GET_RECIPES_BY_IDS, getRecipesByIds } from '../recipes/recipeActions';
import { type SearchQuery, SearchType, updateSearchQuery } from '../recipes/searchQuery';
import { collectionClearAll } from '../store/collections/collectionActions';
import {
  foodPlannerResultsCollectionId,
  recipePlannerFiltersResultsCollectionId,
} from '../store/collections/collectionIds';
import { type CollectionViewId, collectionViewIds } from '../store/collections/collectionViewIds';
import { getEntity } from '../store/entities/entitiesReducer';
import { type Entity, setEntity } from '../store/entities/entityActions';
import { entityTypes } from '../store/entities/entityTypes';
import type { AppThunk } from '../store/types';
import { userProfileSelector } from '../weighin/profileSelectors';
import { getOffset } from './foodLists';
import { dayFreshness } from './freshness';
import { getPlannerDayFood, getPlannerDayFoodStats } from './plannedDayActions';
import { activeDateOf, plannedDayIdOf } from './plannerActions';
import { showBanner } from './plannerNativeSlice';
import {
  correctId,
  DefaultLimitQuery,
  Filters,
  FORMAT_DATE,
  mergeRecipe,
  type PlannedRecipe,
} from './records';

export const POST_RECIPE = 'plannerRecipeActions/POST_RECIPE';
export const UPDATE_RECIPE = 'plannerRecipeActions/UPDATE_RECIPE';
export const DELETE_RECIPE = 'plannerRecipeActions/DELETE_RECIPE';
export const DELETE_RECIPE_MULTIPLE = 'plannerFoodActions/DELETE_RECIPE_MULTIPLE';
export const VALIDATE_RECIPE_BONAVIT = 'plannerRecipeActions/VALIDATE_RECIPE_BONAVIT';
export const GET_SEARCH_RECIPES = 'plannerSearchActions/GET_SEARCH_RECIPES';
export const GET_RECENT_RECIPES = 'plannerActions/GET_RECENT_RECIPES';

const log = debugLog('appRecipeActions');
const { GATEWAY_FOOD_AUTH: FOOD, GATEWAY_CONTENT_V2_AUTH: CONTENT } = gatewayIds;
const { PLANNED_DAY, FOOD_PLANNER } = entityTypes;
const views = collectionViewIds;

const report = (errorMessage: string, errorObject: unknown) =>
  captureErrorReport({ errorMessage, errorObject });
const dateKeyOf = (date: string | undefined) => dayjs(date).format(FORMAT_DATE);

export type RecipeToPlan = { recipeId: string | number; slug?: string; characteristics?: number };

/** Rejects when the service doesn't take the recipe. */
export const addRecipe =
  (
    recipeId: string | number,
    mealCategoryId: number,
    slug: string | undefined,
    characteristics: number | undefined,
    multiplePortionOrFractionOfZetValue: number,
    date?: string,
    itemName = '',
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const before = getState();
    const planDate = date || activeDateOf(before);
    const body = {
      plannedDayId: plannedDayIdOf(before, planDate),
      recipeId,
      mealCategoryId,
      slug,
      planDate,
      multiplePortionOrFractionOfZetValue,
      zets: 0,
      characteristics,
    };
    const path = `/members/${requireOwnId(getState)}/planned-recipes`;
    const planned = await dispatch(apiPost<PlannedRecipe>(POST_RECIPE, FOOD, path, body, accepting(201)));
    const dateKey = dateKeyOf(planned.planDate);

    dispatch(getPlannerDayFoodStats(planDate));
    dispatch(showBanner({ showBanner: true, localeId: 'plannerBanner.itemAdded', itemName }));
    if (getEntity(before.entities, PLANNED_DAY, dateKey)) {
      dayFreshness.overtake(dateKey);
      dispatch(setEntity(PLANNED_DAY, dateKey, planned, mergeRecipe));
    }
    // The answer holds no foods of the recipe, and the day shows them beneath it.
    dispatch(getPlannerDayFood(planDate));
    dispatch(clearRecentRecipePlannerCollectionIds());
    dispatch(getRecipes({ limit: DefaultLimitQuery.RECIPES, filters: Filters.RECENT }, false));
  };

/** Resolves with whether the service took the change. */
export const updateRecipe =
  (
    plannedRecipeId: string,
    mealCategoryId: number,
    multiplePortionOrFractionOfZetValue: number,
    itemName = '',
  ): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    try {
      const path = `/members/${requireOwnId(getState)}/planned-recipes/${plannedRecipeId}`;
      const body = { mealCategoryId, multiplePortionOrFractionOfZetValue };
      const planned = await dispatch(
        apiPatch<PlannedRecipe>(UPDATE_RECIPE, FOOD, path, body, accepting(200)),
      );
      const date = dateKeyOf(planned.planDate);
      dayFreshness.overtake(date);
      dispatch(setEntity(PLANNED_DAY, date, planned, mergeRecipe));
      dispatch(showBanner({ showBanner: true, localeId: 'plannerBanner.itemEdited', itemName }));
      return true;
    } catch (error) {
      log(error);
      return false;
    }
  };

/** Resolves with whether it has gone. */
export const deleteRecipe =
  (date: string, plannedRecipeId: string, itemName = ''): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    try {
      const path = `/members/${requireOwnId(getState)}/planned-recipes/${plannedRecipeId}`;
      await dispatch(apiDelete(DELETE_RECIPE, FOOD, path));
      dayFreshness.overtake(date);
      dispatch(setEntity(PLANNED_DAY, date, { id: plannedRecipeId, delete: true }, mergeRecipe));
      dispatch(showBanner({ showBanner: true, localeId: 'plannerBanner.itemRemoved', itemName }));
      return true;
    } catch (error) {
      log(error);
      return false;
    }
  };

/** Takes recipes off the day on show. Resolves with whether they have gone. */
export const deleteRecipeMultiple =
  (ids: string[]): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const date = activeDateOf(getState());
    const plannedDayId = plannedDayIdOf(getState(), date) || undefined;
    try {
      const path = `/members/${requireOwnId(getState)}/planned-recipes`;
      await dispatch(apiDelete(DELETE_RECIPE_MULTIPLE, FOOD, path, { ids, plannedDayId }));
      await dispatch(getPlannerDayFood(date));
      await dispatch(getPlannerDayFoodStats(date));
      if (ids.length > 0) {
        dispatch(showBanner({ showBanner: true, localeId: 'plannerBanner.multipleItemsRemoved' }));
      }
      return true;
    } catch (error) {
      log('Failed to delete multiple recipes -', (error as Error).message);
      return false;
    }
  };

export type RecipeBonavitCheck = RecipeToPlan & {
  /** A date-time text in UTC. */
  planDate: string;
  planDateUtc?: string;
  mealCategoryId: number;
  multiplePortionOrFractionOfZetValue: number;
  plannedDayId?: string | 0;
};

export const validateRecipeBonavit =
  ({ plannedDayId, ...data }: RecipeBonavitCheck): AppThunk<Promise<{ isValid: boolean }>> =>
  async (dispatch, getState) => {
    const body = {
      // An id of 0 means that the caller knows none.
      plannedDayId: plannedDayId || plannedDayIdOf(getState(), dateKeyOf(data.planDate)),
      ...data,
      planDateUtc: data.planDateUtc ?? dayjs(data.planDate).toISOString(),
    };
    try {
      const path = `/members/${requireOwnId(getState)}/planned-recipes/validate-bonavits`;
      const isValid = await dispatch(
        apiPost<boolean>(VALIDATE_RECIPE_BONAVIT, FOOD, path, body, accepting(200)),
      );
      return { isValid: isValid === true };
    } catch (error) {
      report('Error with validatePlannedRecipeBonavit', error);
      return { isValid: false };
    }
  };

export type RecipesQuery = SearchQuery & { limit?: number; offset?: number; filters?: string };

const storeContentOf =
  (recipes: Entity[]): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const ids = recipes.map(({ recipeId }) => recipeId as string);
    if (ids.length === 0) return;
    const { data } = await dispatch(getRecipesByIds(ids));
    const idOf = ({ recipeDbId, recipeId }: Entity) =>
      correctId('recipes', (recipeDbId ?? recipeId) as string);
    const stamp = getDefaultApiEntityTransform('/recipes', GET_RECIPES_BY_IDS);
    dispatch(addEntitiesFromApiData<Entity>(data, FOOD_PLANNER, idOf, stamp));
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
      const { result } = await dispatch(
        apiGetCollection(
          isRecent ? GET_RECENT_RECIPES : GET_SEARCH_RECIPES,
          isRecent ? FOOD : CONTENT,
          isRecent ? `/members/${requireOwnId(getState)}/planned-recipes/recent` : '/recipes/search',
          idOf(requestData),
          { limit: query.limit ?? DefaultLimitQuery.RECIPES, offset: getOffset(query, loadMore) },
          {
            requestData,
            entityType: FOOD_PLANNER,
            getId: (item) => correctId('recipes', (isRecent ? item.recipeId : item.id) as string),
            caching: false,
            updatePaginationView: { target: view, extend: true },
          },
        ),
      );
      if (isRecent) await dispatch(storeContentOf(result.data));
    } catch (error) {
      report('Error to request recipes', error);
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
    } catch (error) {
      report(errorMessage, error);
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

/** Takes all filters off, back to what `initial` says; the search text stays. */
const clearFilterSections = (form: string, initial: FormValues) => (): AppThunk => (dispatch) => {
  dispatch(initializeForm(form, initial, true));
  for (const key of recipeFilterKeys) {
    dispatch(resetFormSection(form, key));
    dispatch(resetFormSection(form, COMPOSITE_FORMSECTION_NAME_PREFIX + key));
  }
};

export const clearRecipesFilterSections = clearFilterSections(formNames.SEARCH_RECIPES, {});
export const clearRecipesFilterSectionsPlanner = clearFilterSections(formNames.SEARCH_RECIPES_PLANNER, {
  useFoodPreferences: true,
});

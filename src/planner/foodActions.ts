import { requireOwnId } from '../auth/requireOwnId';
import { apiGetCollection, type CollectionFetchResult } from '../gateway/apiGetCollection';
import { statusOf } from '../gateway/GatewayError';
import { gatewayIds } from '../gateway/gatewayIds';
import { accepting, apiDelete, apiGet, apiPost, apiPut } from '../gateway/requests';
import { captureErrorReport } from '../platform/crashReporter';
import { dayjs } from '../platform/dates';
import { debugLog } from '../platform/debugLog';
import { collectionClearAll, collectionUnshift } from '../store/collections/collectionActions';
import {
  foodBookmarkResultsCollectionId,
  foodCustomResultsCollectionId,
  foodRecentResultsCollectionId,
} from '../store/collections/collectionIds';
import { collectionViewIds } from '../store/collections/collectionViewIds';
import { getEntity } from '../store/entities/entitiesReducer';
import { addEntitiesOfType, type Entity, setEntity } from '../store/entities/entityActions';
import { entityTypes } from '../store/entities/entityTypes';
import type { AppThunk } from '../store/types';
import {
  bookmarkedFoodsQuery,
  type FoodListQuery,
  getOffset,
  recentFoodsQuery,
  withProductDetails,
} from './foodLists';
import { getFoods } from './foodSearchActions';
import { dayFreshness } from './freshness';
import { getPlannerDayFood, getPlannerDayFoodStats } from './plannedDayActions';
import { activeDateOf, plannedDayIdOf } from './plannerActions';
import { showBanner } from './plannerNativeSlice';
import {
  correctId,
  FORMAT_DATE,
  type FoodFields,
  mergeFood,
  type PlannedFood,
  VittaraCategory,
} from './records';

export const POST_FOOD = 'plannerFoodActions/POST_FOOD';
export const UPDATE_FOOD = 'plannerFoodActions/UPDATE_FOOD';
export const DELETE_FOOD = 'plannerFoodActions/DELETE_FOOD';
export const DELETE_FOOD_MULTIPLE = 'plannerFoodActions/DELETE_FOOD_MULTIPLE';
export const GET_BOOKMARK_FOOD = 'plannerFoodActions/GET_BOOKMARK_FOOD';
export const ADD_BOOKMARK_FOOD = 'plannerFoodActions/ADD_BOOKMARK_FOOD';
export const REMOVE_BOOKMARK_FOOD = 'plannerFoodActions/REMOVE_BOOKMARK_FOOD';
export const GET_CUSTOM_FOOD = 'plannerFoodActions/GET_CUSTOM_FOOD';
export const GET_RECENT_FOOD = 'appFoodActions/GET_RECENT_FOOD';
export const VALIDATE_HEALTHY_PORTION_ALLOWED = 'plannerFoodActions/VALIDATE_HEALTHY_PORTION_ALLOWED';
export const VALIDATE_BONAVIT = 'plannerFoodActions/VALIDATE_BONAVIT';

const log = debugLog('appFoodActions');
const FOOD = gatewayIds.GATEWAY_FOOD_AUTH;
const { PLANNED_DAY, RECENT_FOOD, CUSTOM_FOOD } = entityTypes;

const report = (errorMessage: string, errorObject: unknown) =>
  captureErrorReport({ errorMessage, errorObject });

export const getRecentFoods =
  (params: FoodListQuery, loadMore = false, force = false): AppThunk<Promise<CollectionFetchResult>> =>
  (dispatch, getState) => {
    const path = `/members/${requireOwnId(getState)}/plannedfoods/recent`;
    const collectionId = foodRecentResultsCollectionId({ ...params });
    if (!loadMore) dispatch(collectionClearAll(collectionId));
    const page = { limit: params.limit, offset: getOffset(params, loadMore) };
    return dispatch(
      apiGetCollection(GET_RECENT_FOOD, FOOD, path, collectionId, page, {
        entityType: RECENT_FOOD,
        getId: (item) => correctId('foods', item.portionId as string),
        transformEntity: withProductDetails,
        caching: force ? false : undefined,
        updatePaginationView: { target: collectionViewIds.PLANNER_FOODS_RECENT, extend: true },
      }),
    );
  };

/** A member's own food, from the service's answer to the record that is kept. */
export const asCustomFood = ({ name, id, ...food }: Entity): Entity => {
  const category = Number(food.vittaraCategory);
  return {
    ...food,
    displayName: name,
    customFoodId: id,
    portionId: 0,
    isBonavitA: category === VittaraCategory.BONAVIT_A,
    isBonavitB: category === VittaraCategory.BONAVIT_B,
    isBonavitC: category === VittaraCategory.BONAVIT_C,
  };
};

export const getCustomFoods =
  (
    params: FoodListQuery,
    loadMore = false,
    force = false,
  ): AppThunk<Promise<CollectionFetchResult | undefined>> =>
  async (dispatch, getState) => {
    const path = `/members/${requireOwnId(getState)}/custom-foods`;
    const page = { limit: params.limit, offset: getOffset(params, loadMore) };
    try {
      return await dispatch(
        apiGetCollection(GET_CUSTOM_FOOD, FOOD, path, foodCustomResultsCollectionId(params), page, {
          requestData: { sort: params.sort },
          entityType: CUSTOM_FOOD,
          transformEntity: asCustomFood,
          caching: force ? false : undefined,
          updatePaginationView: { target: collectionViewIds.PLANNER_FOODS_CUSTOM, extend: true },
        }),
      );
    } catch (error) {
      report('Error with getCustomFoods', error);
      return undefined;
    }
  };

/** Plans a food. Resolves with whether the service took it; the member is told by banner. */
export const addFood =
  (
    portionId: string | number,
    mealCategoryId: number,
    multiplePortionOrFractionOfZetValue: number,
    customFoodId?: string | null,
    itemName = '',
    date = '',
  ): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const before = getState();
    const planDate = date || activeDateOf(before);
    const body = {
      plannedDayId: plannedDayIdOf(before, planDate),
      portionId,
      mealCategoryId,
      planDate,
      multiplePortionOrFractionOfZetValue,
      ...(customFoodId && { customFoodId }),
    };
    try {
      const path = `/members/${requireOwnId(getState)}/plannedfoods`;
      const [planned] = await dispatch(apiPost<PlannedFood[]>(POST_FOOD, FOOD, path, body, accepting(201)));
      const dateKey = dayjs(planned.planDate).format(FORMAT_DATE);

      dispatch(getPlannerDayFoodStats(planDate));
      dispatch(showBanner({ showBanner: true, localeId: 'plannerBanner.itemAdded', itemName }));
      dispatch(getRecentFoods(recentFoodsQuery, false, true)).catch((error) =>
        report('Error with getRecentFoods', error),
      );
      if (getEntity(before.entities, PLANNED_DAY, dateKey)) {
        dayFreshness.overtake(dateKey);
        dispatch(setEntity(PLANNED_DAY, dateKey, planned, mergeFood));
      } else {
        dispatch(getPlannerDayFood(planDate));
      }

      const id = correctId('foods', portionId);
      const recentFoods = foodRecentResultsCollectionId(recentFoodsQuery);
      const isRecent = before.collections[recentFoods]?.refs.some((ref) => ref?.id === id);
      if (!customFoodId && !isRecent) {
        // The list is being read again; until then the new food stands in it, with its record.
        dispatch(addEntitiesOfType({ [id]: planned }, RECENT_FOOD));
        dispatch(collectionUnshift(recentFoods, { id, type: RECENT_FOOD }));
      }
      return true;
    } catch (error) {
      report('Error with addFood', error);
      return false;
    }
  };

/** Resolves with whether the service took the change. */
export const updateFood =
  (
    id: string,
    mealCategoryId: number,
    multiplePortionOrFractionOfZetValue: number,
    itemName = '',
  ): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const date = activeDateOf(getState());
    const body = { id, mealCategoryId, multiplePortionOrFractionOfZetValue };
    try {
      const path = `/members/${requireOwnId(getState)}/plannedfoods`;
      await dispatch(apiPut(UPDATE_FOOD, FOOD, path, body, accepting(200)));
      await dispatch(getPlannerDayFood(date));
      dispatch(showBanner({ showBanner: true, localeId: 'plannerBanner.itemEdited', itemName }));
      return true;
    } catch (error) {
      report('Error with updateFood', error);
      return false;
    }
  };

/** Resolves with whether it has gone. */
export const deleteFood =
  (date: string, id: string, plannedDayId: string | undefined, itemName = ''): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    try {
      const path = `/members/${requireOwnId(getState)}/plannedfoods?plannedDayId=${encodeURIComponent(plannedDayId ?? '')}`;
      await dispatch(apiDelete(DELETE_FOOD, FOOD, path, { ids: [id] }));
      dayFreshness.overtake(date);
      dispatch(setEntity(PLANNED_DAY, date, { id, delete: true }, mergeFood));
      dispatch(showBanner({ showBanner: true, localeId: 'plannerBanner.itemRemoved', itemName }));
      return true;
    } catch (error) {
      report('Error with deleteFood', error);
      return false;
    }
  };

/** Takes foods off the day on show. Resolves with whether they have gone. */
export const deleteFoodMultiple =
  (ids: string[]): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const date = activeDateOf(getState());
    const plannedDayId = plannedDayIdOf(getState(), date) || undefined;
    try {
      const path = `/members/${requireOwnId(getState)}/plannedfoods`;
      await dispatch(apiDelete(DELETE_FOOD_MULTIPLE, FOOD, path, { plannedDayId, ids }));
      await dispatch(getPlannerDayFood(date));
      await dispatch(getPlannerDayFoodStats(date));
      if (ids.length > 0) {
        dispatch(showBanner({ showBanner: true, localeId: 'plannerBanner.multipleItemsRemoved' }));
      }
      return true;
    } catch (error) {
      log('Failed to delete multiple foods -', (error as Error).message);
      return false;
    }
  };

export const BookmarkResult = {
  ADD_BOOKMARK_FAILED: 0,
  ADD_BOOKMARK_SUCCESS: 1,
  REMOVE_BOOKMARK_FAILED: 2,
  REMOVE_BOOKMARK_SUCCESS: 3,
} as const;
export type BookmarkOutcome = {
  status: (typeof BookmarkResult)[keyof typeof BookmarkResult];
  id?: string | number;
};

/** The id of the food's bookmark, or null. */
export const getBookmarkFood =
  ({ portionId }: FoodFields): AppThunk<Promise<string | number | null>> =>
  async (dispatch, getState) => {
    try {
      const path = `/members/${requireOwnId(getState)}/favourites`;
      const { id } = await dispatch(
        apiGet<{ id: string | number }>(GET_BOOKMARK_FOOD, FOOD, path, { portionId }),
      );
      return id;
    } catch (error) {
      if (statusOf(error) !== 404) report('Error with getBookmarkFood', error);
      return null;
    }
  };

export const addBookmarkFood =
  (portionId: string | number): AppThunk<Promise<BookmarkOutcome>> =>
  async (dispatch, getState) => {
    try {
      const path = `/members/${requireOwnId(getState)}/favourites`;
      const { id } = await dispatch(
        apiPost<{ id: string | number }>(ADD_BOOKMARK_FOOD, FOOD, path, { portionId }, accepting(201)),
      );
      dispatch(getFoods(bookmarkedFoodsQuery, false, true));
      return { status: BookmarkResult.ADD_BOOKMARK_SUCCESS, id };
    } catch (error) {
      report('Error with addBookmarkFood', error);
      return { status: BookmarkResult.ADD_BOOKMARK_FAILED };
    }
  };

export const removeBookmarkFood =
  (favouriteId: string | number): AppThunk<Promise<BookmarkOutcome>> =>
  async (dispatch, getState) => {
    try {
      const path = `/members/${requireOwnId(getState)}/favourites/${favouriteId}`;
      await dispatch(apiDelete(REMOVE_BOOKMARK_FOOD, FOOD, path));
      dispatch(collectionClearAll(foodBookmarkResultsCollectionId(bookmarkedFoodsQuery)));
      dispatch(getFoods(bookmarkedFoodsQuery, false, true));
      return { status: BookmarkResult.REMOVE_BOOKMARK_SUCCESS };
    } catch (error) {
      report('Error with removeBookmarkFood', error);
      return { status: BookmarkResult.REMOVE_BOOKMARK_FAILED };
    }
  };

export type HealthyPortion = {
  isBonavit: boolean;
  portionUsed: number;
  totalPortionSizeAllowed: number;
  maxPortionSizeAllowedForUpdate: number;
};

/** A day id of 0 means that the caller knows none: the one just looked up holds. */
const withDayId = (
  plannedDayId: string | 0,
  { plannedDayId: given, ...fields }: { plannedDayId?: unknown },
) => ({
  plannedDayId: given || plannedDayId,
  ...fields,
});

export const validateHealthyPortionAllowed =
  (food: FoodFields & Pick<PlannedFood, 'planDate' | 'plannedDayId'>): AppThunk<Promise<HealthyPortion>> =>
  async (dispatch, getState) => {
    const date = dayjs(food.planDate).format(FORMAT_DATE);
    const body = withDayId(plannedDayIdOf(getState(), date), food);
    let answer: Partial<HealthyPortion> = {};
    try {
      const path = `/members/${requireOwnId(getState)}/plannedfoods/validate-healthy-portion-allowed`;
      answer = await dispatch(
        apiPost<Partial<HealthyPortion>>(VALIDATE_HEALTHY_PORTION_ALLOWED, FOOD, path, body, accepting(200)),
      );
    } catch (error) {
      report('Error with validateBonavitTotals', error);
    }
    return {
      isBonavit: answer.isBonavit || false,
      portionUsed: answer.portionUsed || 0,
      totalPortionSizeAllowed: answer.totalPortionSizeAllowed || 0,
      maxPortionSizeAllowedForUpdate: answer.maxPortionSizeAllowedForUpdate || 0,
    };
  };

export type BonavitCheck = {
  planDate: string;
  mealCategoryId: number;
  multiplePortionOrFractionOfZetValue: number;
  plannedDayId?: string | 0;
  [field: string]: unknown;
};

export const validateBonavit =
  (payload: BonavitCheck): AppThunk<Promise<{ isValid: boolean }>> =>
  async (dispatch, getState) => {
    const date = dayjs(payload.planDate).format(FORMAT_DATE);
    const body = withDayId(plannedDayIdOf(getState(), date), payload);
    try {
      const path = `/members/${requireOwnId(getState)}/plannedfoods/validate-bonavit`;
      const isValid = await dispatch(apiPost<boolean>(VALIDATE_BONAVIT, FOOD, path, body, accepting(200)));
      return { isValid: isValid === true };
    } catch (error) {
      report('Error with validateBonavit', error);
      return { isValid: false };
    }
  };

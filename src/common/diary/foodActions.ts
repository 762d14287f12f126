import { requireOwnId } from '@/auth/account/requireOwnId';
import { correctId } from '@/common/search/listQueries';
import { gatewayIds } from '@/gateway/gatewayIds';
import { accepting, apiDelete, apiPost, apiPut } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { doneOrOverdue } from '@/platform/patience';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { reportAs } from '@/platform/reporting/reportAs';
import { collectionUnshift } from '@/store/collections/collectionActions';
import { foodRecentResultsCollectionId } from '@/store/collections/collectionIds';
import { getEntity } from '@/store/entities/entitiesReducer';
import { addEntitiesOfType } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';
import { tellSuccess } from '@/ui/banner/bannerActions';
import { changeStoredDay } from './changeStoredDay';
import { dateKeyOf } from './dates';
import { plannedDayByDateSelector } from './daySelectors';
import { deleteMultiple } from './deleteMultiple';
import { getRecentFoods } from './foodListActions';
import { recentFoodsQuery } from './foodListQueries';
import { changeDay, getPlannerDayFood, getPlannerDayFoodStats } from './plannedDayActions';
import { activeDateOf, plannedDayIdOf } from './plannerActions';
import { hasLost, isAs, mergeFood, plannedFoodSchema } from './records';

export const POST_FOOD = 'plannerFoodActions/POST_FOOD';
export const UPDATE_FOOD = 'plannerFoodActions/UPDATE_FOOD';
export const DELETE_FOOD = 'plannerFoodActions/DELETE_FOOD';
export const DELETE_FOOD_MULTIPLE = 'plannerFoodActions/DELETE_FOOD_MULTIPLE';

const FOOD = gatewayIds.GATEWAY_FOOD_AUTH;
const { PLANNED_DAY, RECENT_FOOD } = entityTypes;

/** Plans a food, and tells the member by banner. Rejects when the service doesn't take it. */
export const postFood =
  (
    portionId: string | number,
    mealCategoryId: number,
    multiplePortionOrFractionOfZetValue: number,
    customFoodId?: string | null,
    itemName = '',
    date = '',
  ): AppThunk<Promise<void>> =>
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
    const path = `/members/${requireOwnId(getState)}/plannedfoods`;
    const planned = await dispatch(
      apiPost(POST_FOOD, FOOD, path, body, accepting(201, s.first(plannedFoodSchema))),
    );
    if (!planned) throw new Error('The answer holds no planned food');
    const dateKey = dateKeyOf(planned.planDate ?? planDate);

    dispatch(getPlannerDayFoodStats(planDate));
    dispatch(tellSuccess('plannerBanner.itemAdded', itemName));
    dispatch(getRecentFoods(recentFoodsQuery, false, true)).catch(reportAs('Error with getRecentFoods'));
    if (getEntity(before.entities, PLANNED_DAY, dateKey)) {
      dispatch(changeStoredDay(dateKey, planned, mergeFood));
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
  };

/** The same; resolves with whether the service took the food. */
export const addFood =
  (...food: Parameters<typeof postFood>): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    try {
      await dispatch(postFood(...food));
      return true;
    } catch (errorObject) {
      captureErrorReport({ errorMessage: 'Error with addFood', errorObject });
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
    planDate = '',
  ): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const date = planDate || activeDateOf(getState());
    const body = { id, mealCategoryId, multiplePortionOrFractionOfZetValue };
    try {
      const path = `/members/${requireOwnId(getState)}/plannedfoods`;
      const request = apiPut(UPDATE_FOOD, FOOD, path, body, accepting(200));
      await dispatch(changeDay(date, request, (day) => day?.food.find(isAs(body))));
      const stored = plannedDayByDateSelector(date)(getState())?.food.find((food) => food.id === id);
      if (stored) dispatch(changeStoredDay(date, { ...stored, ...body }, mergeFood));
      await doneOrOverdue(dispatch(getPlannerDayFood(date)));
      dispatch(tellSuccess('plannerBanner.itemEdited', itemName));
      return true;
    } catch (errorObject) {
      captureErrorReport({ errorMessage: 'Error with updateFood', errorObject });
      return false;
    }
  };

/** Resolves with whether it has gone. */
export const deleteFood =
  (date: string, id: string, plannedDayId: string | undefined, itemName = ''): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    try {
      const path = `/members/${requireOwnId(getState)}/plannedfoods?plannedDayId=${encodeURIComponent(plannedDayId ?? '')}`;
      const request = apiDelete(DELETE_FOOD, FOOD, path, { ids: [id] });
      await dispatch(changeDay(date, request, hasLost('food', [id])));
      dispatch(changeStoredDay(date, { id, delete: true }, mergeFood));
      dispatch(tellSuccess('plannerBanner.itemRemoved', itemName));
      return true;
    } catch (errorObject) {
      captureErrorReport({ errorMessage: 'Error with deleteFood', errorObject });
      return false;
    }
  };

export const deleteFoodMultiple = deleteMultiple(DELETE_FOOD_MULTIPLE, 'foods');

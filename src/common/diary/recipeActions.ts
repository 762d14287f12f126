import { requireOwnId } from '@/auth/account/requireOwnId';
import { DefaultLimitQuery, Filters } from '@/common/search/listQueries';
import { getRecipes } from '@/common/search/recipeSearchActions';
import { gatewayIds } from '@/gateway/gatewayIds';
import { accepting, apiDelete, apiPatch, apiPost } from '@/gateway/requests';
import { debugLog } from '@/platform/reporting/debugLog';
import { getEntity } from '@/store/entities/entitiesReducer';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';
import { tellSuccess } from '@/ui/banner/bannerActions';
import { changeStoredDay } from './changeStoredDay';
import { dateKeyOf } from './dates';
import { deleteMultiple } from './deleteMultiple';
import { changeDay, getPlannerDayFood, getPlannerDayFoodStats } from './plannedDayActions';
import { activeDateOf, plannedDayIdOf } from './plannerActions';
import { hasLost, isAs, mergeRecipe, plannedRecipeSchema } from './records';

export const POST_RECIPE = 'plannerRecipeActions/POST_RECIPE';
export const UPDATE_RECIPE = 'plannerRecipeActions/UPDATE_RECIPE';
export const DELETE_RECIPE = 'plannerRecipeActions/DELETE_RECIPE';
export const DELETE_RECIPE_MULTIPLE = 'plannerFoodActions/DELETE_RECIPE_MULTIPLE';

const log = debugLog('appRecipeActions');
const FOOD = gatewayIds.GATEWAY_FOOD_AUTH;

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
    const planned = await dispatch(
      apiPost(POST_RECIPE, FOOD, path, body, accepting(201, plannedRecipeSchema)),
    );
    const dateKey = dateKeyOf(planned.planDate ?? planDate);

    dispatch(getPlannerDayFoodStats(planDate));
    dispatch(tellSuccess('plannerBanner.itemAdded', itemName));
    if (getEntity(before.entities, entityTypes.PLANNED_DAY, dateKey)) {
      dispatch(changeStoredDay(dateKey, planned, mergeRecipe));
    }
    // The answer holds no foods of the recipe, and the day shows them beneath it.
    dispatch(getPlannerDayFood(planDate));
    dispatch(getRecipes({ limit: DefaultLimitQuery.RECIPES, filters: Filters.RECENT }, false));
  };

/** Resolves with whether the service took the change. */
export const updateRecipe =
  (
    plannedRecipeId: string,
    mealCategoryId: number,
    multiplePortionOrFractionOfZetValue: number,
    itemName = '',
    planDate = '',
  ): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const date = planDate || activeDateOf(getState());
    try {
      const path = `/members/${requireOwnId(getState)}/planned-recipes/${plannedRecipeId}`;
      const body = { mealCategoryId, multiplePortionOrFractionOfZetValue };
      const request = apiPatch(UPDATE_RECIPE, FOOD, path, body, accepting(200, plannedRecipeSchema));
      const isChanged = isAs({ id: plannedRecipeId, ...body });
      const planned = await dispatch(changeDay(date, request, (day) => day?.recipes.find(isChanged)));
      dispatch(changeStoredDay(dateKeyOf(planned.planDate ?? date), planned, mergeRecipe));
      dispatch(tellSuccess('plannerBanner.itemEdited', itemName));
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
      await dispatch(
        changeDay(date, apiDelete(DELETE_RECIPE, FOOD, path), hasLost('recipes', [plannedRecipeId])),
      );
      dispatch(changeStoredDay(date, { id: plannedRecipeId, delete: true }, mergeRecipe));
      dispatch(tellSuccess('plannerBanner.itemRemoved', itemName));
      return true;
    } catch (error) {
      log(error);
      return false;
    }
  };

export const deleteRecipeMultiple = deleteMultiple(DELETE_RECIPE_MULTIPLE, 'recipes');

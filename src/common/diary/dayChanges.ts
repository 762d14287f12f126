import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { reportAs } from '@/platform/reporting/reportAs';
import type { AppThunk } from '@/store/types';
import { tellFailure, tellSuccess } from '@/ui/banner/bannerActions';
import { plannedDayByDateSelector } from './daySelectors';
import { deleteFood, deleteFoodMultiple } from './foodActions';
import { getUserMealCategories } from './mealCategoryActions';
import { mealCategoriesSelector } from './mealSections';
import {
  createPlannedDay,
  deleteDay,
  getPlannerDayFood,
  loadPlannedDay,
  rereadDay,
  updatePlanType,
} from './plannedDayActions';
import { updateActiveDate } from './plannerActions';
import { deleteRecipe, deleteRecipeMultiple } from './recipeActions';
import type { ItemIds } from './records';
import { isRecipe, type PlannedItem } from './records';

/** Reads the active day anew. Resolves with whether it can be shown. */
export const loadDay =
  (date: string): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const hasCategories = () => mealCategoriesSelector(getState()).length > 0;
    const categories = hasCategories()
      ? undefined
      : dispatch(getUserMealCategories()).catch(reportAs('Error loading meal categories'));
    const [isRead] = await Promise.all([dispatch(loadPlannedDay(date)), categories]);
    // Every date has totals, also one without a plan.
    return isRead && hasCategories() && Boolean(getState().entities.plannedDayOverview?.[date]);
  };

/** Makes a date the active day and reads it. */
export const showDay =
  (date: string): AppThunk<Promise<boolean>> =>
  (dispatch) => {
    dispatch(updateActiveDate(date));
    return dispatch(loadDay(date));
  };

/** Resolves with whether the service took the change; where it didn't, the member has been told. */
export type Change = AppThunk<Promise<boolean>>;

/** Tells of a change that failed. It may only be its answer that was lost, so the day is read again. */
const giveUp =
  (date: string): AppThunk =>
  (dispatch) => {
    dispatch(tellFailure());
    void dispatch(rereadDay(date));
  };

/** Whatever has come of the change, the day is then read again. */
export const onDay =
  (date: string, change: Change): Change =>
  async (dispatch) => {
    const isTaken = await dispatch(change);
    if (isTaken) void dispatch(rereadDay(date));
    else dispatch(giveUp(date));
    return isTaken;
  };

export const removeItem = (item: PlannedItem, date: string): Change =>
  onDay(
    date,
    isRecipe(item)
      ? deleteRecipe(date, item.id, item.name)
      : deleteFood(date, item.id, item.plannedDayId, item.displayName),
  );

/** Resolves with whether all have gone. */
export const removeItems =
  ({ foods, recipes }: ItemIds, date: string): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const [areFoodsGone, areRecipesGone] = await Promise.all([
      dispatch(deleteFoodMultiple(foods, date)),
      dispatch(deleteRecipeMultiple(recipes, date)),
    ]);
    const isDone = (areFoodsGone || foods.length === 0) && (areRecipesGone || recipes.length === 0);
    if (!isDone) dispatch(giveUp(date));
    return isDone;
  };

export const resetDay =
  (date: string, dayId: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isGone = await dispatch(deleteDay(date, dayId));
    if (isGone) dispatch(tellSuccess('plannerBanner.plannerDayReset'));
    else dispatch(giveUp(date));
  };

/**
 * To the type that the member was offered: the day may have been loading. A date without a plan becomes such a day.
 * Resolves with whether an existing day has changed its type.
 */
export const switchPlanType =
  (date: string, isPX: boolean): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    try {
      const storedDay = () => plannedDayByDateSelector(date)(getState());
      // A day that merely couldn't be loaded must not give way to a new one.
      if (!storedDay() && (await dispatch(getPlannerDayFood(date))) === undefined) {
        throw new Error('The day to switch could not be read');
      }
      const day = storedDay();
      if (day?.isPX === isPX) return false;
      await dispatch(day ? updatePlanType(day.id, isPX, date) : createPlannedDay(date, isPX));
      return Boolean(day);
    } catch (errorObject) {
      captureErrorReport({ errorMessage: 'Error switching the plan-day type', errorObject });
      dispatch(giveUp(date));
      return false;
    }
  };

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
  reloadDay,
  updatePlanType,
} from './plannedDayActions';
import { updateActiveDate } from './plannerActions';
import { deleteRecipe, deleteRecipeMultiple } from './recipeActions';
import type { ItemIds } from './records';
import { isRecipe, type PlannedItem } from './records';

/** Makes a date the active day, which is then always read anew. Resolves with whether it can be shown. */
export const showDay =
  (date: string): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    dispatch(updateActiveDate(date));
    const hasCategories = () => mealCategoriesSelector(getState()).length > 0;
    const categories = hasCategories()
      ? undefined
      : dispatch(getUserMealCategories()).catch(reportAs('Error loading meal categories'));
    const [isRead] = await Promise.all([dispatch(loadPlannedDay(date)), categories]);
    // Every date has totals, also one without a plan.
    return isRead && hasCategories() && Boolean(getState().entities.plannedDayOverview?.[date]);
  };

/** Resolves with whether the service took the change; where it didn't, the member has been told. */
export type Change = AppThunk<Promise<boolean>>;

/** Whatever has come of the change, the day is then read again. */
export const onDay =
  (date: string, change: Change): Change =>
  async (dispatch) => {
    const isTaken = await dispatch(change);
    if (!isTaken) dispatch(tellFailure());
    void dispatch(reloadDay(date));
    return isTaken;
  };

export const removeItem = (item: PlannedItem, date: string): Change =>
  onDay(
    date,
    isRecipe(item)
      ? deleteRecipe(date, item.id, item.name)
      : deleteFood(date, item.id, item.plannedDayId, item.displayName),
  );

/** Takes items off the active day. Resolves with whether all have gone. */
export const removeItems =
  ({ foods, recipes }: ItemIds): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const [areFoodsGone, areRecipesGone] = await Promise.all([
      dispatch(deleteFoodMultiple(foods)),
      dispatch(deleteRecipeMultiple(recipes)),
    ]);
    const isDone = (areFoodsGone || foods.length === 0) && (areRecipesGone || recipes.length === 0);
    if (!isDone) dispatch(tellFailure());
    return isDone;
  };

export const resetDay =
  (date: string, dayId: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isGone = await dispatch(deleteDay(date, dayId));
    dispatch(isGone ? tellSuccess('plannerBanner.plannerDayReset') : tellFailure());
  };

/** A date without a plan becomes a PX day. Resolves with whether an existing day has changed its type. */
export const switchPlanType =
  (date: string): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    try {
      const storedDay = () => plannedDayByDateSelector(date)(getState());
      // A day that merely couldn't be loaded must not give way to a new one.
      if (!storedDay() && (await dispatch(getPlannerDayFood(date))) === undefined) {
        throw new Error('The day to switch could not be read');
      }
      const day = storedDay();
      await dispatch(day ? updatePlanType(day.id, !day.isPX) : createPlannedDay(date, true));
      return Boolean(day);
    } catch (errorObject) {
      captureErrorReport({ errorMessage: 'Error switching the plan-day type', errorObject });
      dispatch(tellFailure());
      return false;
    }
  };

import type { RootState } from '@/store/types';
import { today } from './dates';
import { plannedDayByDateSelector } from './daySelectors';
import { type ActiveMealCategory, plannerTypes as types } from './plannerSlice';

export const updateActiveDate = (payload: string) => ({ type: types.UPDATE_ACTIVE_PLANNED_DAY, payload });
export const updateActiveMealCategory = (payload: ActiveMealCategory) => ({
  type: types.UPDATE_ACTIVE_MEAL_CATEGORY,
  payload,
});
export const updateItemAdded = (payload: boolean) => ({ type: types.UPDATE_ITEM_ADDED, payload });
export const updateMaxZetModal = (payload: string) => ({ type: types.UPDATE_MAX_ZET_MODAL, payload });
export const removeMaxZetModal = (payload: string) => ({ type: types.REMOVE_MAX_ZET_MODAL, payload });
export const storeRecipeContentId = (payload: string | null | undefined) => ({
  type: types.STORE_RECIPE_CONTENT_ID,
  payload,
});

export const activeDateOf = (state: RootState): string => state.planner.activePlannedDay ?? today();

/** The service's id of a date's day; 0 while nothing is planned on it. */
export const plannedDayIdOf = (state: RootState, date: string): string | 0 =>
  plannedDayByDateSelector(date)(state)?.id ?? 0;

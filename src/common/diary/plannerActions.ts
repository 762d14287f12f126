import { creatorOf } from '@/store/actions';
import type { RootState } from '@/store/types';
import { today } from './dates';
import { plannedDayByDateSelector } from './daySelectors';
import { plannerTypes as types } from './plannerSlice';

export const updateActiveDate = creatorOf(types.UPDATE_ACTIVE_PLANNED_DAY);
export const updateActiveMealCategory = creatorOf(types.UPDATE_ACTIVE_MEAL_CATEGORY);
export const updateItemAdded = creatorOf(types.UPDATE_ITEM_ADDED);
export const updateMaxZetModal = creatorOf(types.UPDATE_MAX_ZET_MODAL);
export const removeMaxZetModal = creatorOf(types.REMOVE_MAX_ZET_MODAL);
export const storeRecipeContentId = creatorOf(types.STORE_RECIPE_CONTENT_ID);

export const activeDateOf = (state: RootState): string => state.planner.activePlannedDay ?? today();

/** The service's id of a date's day; 0 while nothing is planned on it. */
export const plannedDayIdOf = (state: RootState, date: string): string | 0 =>
  plannedDayByDateSelector(date)(state)?.id ?? 0;

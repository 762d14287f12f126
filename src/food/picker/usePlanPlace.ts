import { useEffect, useEffectEvent } from 'react';
import { showDay } from '@/common/diary/dayChanges';
import { mealCategoriesSelector } from '@/common/diary/mealSections';
import { type MealCategory, type PlannerAreaType, PlannerAreaTypes } from '@/common/diary/records';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { DetailItem } from '../detailItem';
import { useItemDay } from './useItemDay';

/** Where an item goes, as far as the planner knows. */
export type PlanPlace = {
  /** An item of the day is changed; any other is added. */
  isEditMode: boolean;
  activeDay: string;
  mealCategories: MealCategory[];
  /** The id of the meal to begin with. */
  selectedMealIndex: number;
  /** Makes a date the planner's active day. */
  plannerRefreshBonavits: (date: string) => void;
};

export const usePlanPlace = (
  item: DetailItem,
  plannerAreaType: PlannerAreaType | undefined,
  needsLoadedDay = false,
): PlanPlace => {
  const dispatch = useAppDispatch();
  const isEditMode = plannerAreaType === PlannerAreaTypes.SUMMARY;
  const activeDay = useItemDay(isEditMode);
  const mealCategories = useAppSelector(mealCategoriesSelector);
  const activeMeal = useAppSelector(({ planner }) => planner.activeMealCategory.id);
  const plannedMeal = isEditMode ? item.mealCategoryId : undefined;
  const plannerRefreshBonavits = (date: string) => void dispatch(showDay(date));

  const open = useEffectEvent(() => {
    // The member may come here without having seen the planner.
    if (needsLoadedDay || mealCategories.length === 0) plannerRefreshBonavits(activeDay);
  });
  useEffect(() => open(), []);

  return {
    isEditMode,
    activeDay,
    mealCategories,
    selectedMealIndex: plannedMeal ?? activeMeal ?? mealCategories[0]?.id ?? 0,
    plannerRefreshBonavits,
  };
};

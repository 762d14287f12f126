import { createSelector } from 'reselect';
import { recordsOf } from '@/store/entities/entitiesReducer';
import type { RootState } from '@/store/types';
import { activeDaySelector, nestedFoodsSelector } from './daySelectors';
import { type DayRow, isRecipe, type MealCategory, type PlannedItem } from './records';

/** One meal of a date. */
export type MealSection = { date: string; category: MealCategory; items: DayRow[] };

/** Foods and recipes are numbered apart. */
export const rowKeyOf = (item: PlannedItem): string => `${isRecipe(item) ? 'recipe' : 'food'}-${item.id}`;

const noCategories: MealCategory[] = [];

export const mealCategoriesSelector = createSelector(
  ({ entities }: RootState) => entities.mealCategory,
  (stored) => (stored ? recordsOf(stored).sort((a, b) => a.id - b.id) : noCategories),
);

/**
 * A reload replaces every record of the day, mostly by an equal one. Equal rows stay the same objects, so
 * that only what has changed is drawn again.
 */
const createRowKeeper = () => {
  let kept = new Map<string, { text: string; row: DayRow }>();
  return (rows: DayRow[]): DayRow[] => {
    const next = new Map<string, { text: string; row: DayRow }>();
    for (const row of rows) {
      const key = rowKeyOf(row);
      const before = kept.get(key);
      const text = before?.row === row ? before.text : JSON.stringify(row);
      next.set(key, before?.text === text ? before : { text, row });
    }
    kept = next;
    return [...next.values()].map(({ row }) => row);
  };
};

export const dayRowsSelector = createSelector([nestedFoodsSelector], createRowKeeper());

export const mealSectionsSelector = createSelector(
  [mealCategoriesSelector, dayRowsSelector, activeDaySelector],
  (categories, rows, date): MealSection[] =>
    categories.map((category) => ({
      date: date ?? '',
      category,
      items: rows.filter(({ mealCategoryId }) => mealCategoryId === category.id),
    })),
);

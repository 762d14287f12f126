import { createSelector } from 'reselect';
import { dayjs } from '@/platform/dates';
import { recordsOf } from '@/store/entities/entitiesReducer';
import type { EntityMap } from '@/store/entities/entityActions';
import type { RootState } from '@/store/types';
import { convertDurationToMinutes } from './durations';
import {
  ActivitySource,
  type DayRow,
  isRecipe,
  isTopLevel,
  type PlannedActivity,
  PlannedActivityStatus,
  type PlannedDay,
  type PlannedFood,
  type PlannedRecipe,
  type RecipeRow,
  VittaraCategory,
} from './records';

const noRows: never[] = [];

const plannedDayFoodsSelector = ({ entities }: RootState) => entities.plannedDay;
const plannedDayOverviewsSelector = ({ entities }: RootState) => entities.plannedDayOverview;
const plannedDayActivitySelector = ({ entities }: RootState) => entities.plannerActivity;
export const activeDaySelector = ({ planner }: RootState) => planner.activePlannedDay;

/**
 * A day's key is its date. `planDateUtc` won't do: west of Greenwich midnight UTC belongs to the day before.
 */
const findDay = (days: EntityMap<'plannedDay'> | undefined, date: string): PlannedDay | undefined =>
  days?.[date] ?? undefined;

export const plannedDayByDateSelector =
  (date: string) =>
  ({ entities }: RootState): PlannedDay | null | undefined =>
    entities.plannedDay ? findDay(entities.plannedDay, date) : null;

export const daySelector = createSelector([plannedDayFoodsSelector, activeDaySelector], (days, date) =>
  date ? findDay(days, date) : undefined,
);

export const dayTotalsSelector = createSelector(
  [plannedDayOverviewsSelector, activeDaySelector],
  (totals, date) => (date ? (totals?.[date] ?? undefined) : undefined),
);

const byCode = (a: string, b: string) => (a < b ? -1 : a > b ? 1 : 0);

const withFoods = (recipe: PlannedRecipe, foods: PlannedFood[]): RecipeRow => {
  const associatedFood = foods
    .filter(({ plannedRecipeId }) => plannedRecipeId === recipe.id)
    .sort((a, b) => byCode(a.displayName ?? '', b.displayName ?? ''));
  const countsZets = ({ vittaraCategory }: PlannedFood) => Number(vittaraCategory) === VittaraCategory.ZETS;
  const ownZets = recipe.zets ?? recipe.elantoZetValue;
  const bonavitZetned = recipe.bonavitZetned || (!ownZets && associatedFood.some(countsZets));
  if (!bonavitZetned) return { ...recipe, associatedFood, zets: ownZets };
  const zets = associatedFood.filter(countsZets).reduce((sum, food) => sum + (food.zetValue ?? 0), 0);
  return { ...recipe, associatedFood, bonavitZetned, zets };
};

export const sortedItemsSelector = createSelector([daySelector], (day): DayRow[] => {
  if (!day) return noRows;
  const foods = day.food;
  const recipes = day.recipes.map((recipe) => withFoods(recipe, foods));
  return [...foods.filter(isTopLevel), ...recipes].sort((a, b) => byCode(a.dateCreatedUtc, b.dateCreatedUtc));
});

/** Each item of the day, a recipe followed by its foods. */
export const nestedFoodsSelector = createSelector([sortedItemsSelector], (items): DayRow[] =>
  items.flatMap((item) => (isRecipe(item) ? [item, ...(item as RecipeRow).associatedFood] : [item])),
);

/** Without its "Z" an activity's date counts as it is written, wherever the phone is. */
export const activitiesOn = (date: string, activities: EntityMap<'plannerActivity'>): PlannedActivity[] =>
  recordsOf(activities).filter(({ plannedDate }) => dayjs(plannedDate.replace(/Z$/, '')).isSame(date, 'day'));

const activitiesOfDay = createSelector(
  [plannedDayActivitySelector, activeDaySelector],
  (activities, date): PlannedActivity[] => (activities && date ? activitiesOn(date, activities) : noRows),
);

export const dayActivitySelector = createSelector([activitiesOfDay], (activities) =>
  activities.filter(({ activitySource }) => activitySource !== ActivitySource.STEPS),
);
export const dayActivityStepsSelector = createSelector([activitiesOfDay], (activities) =>
  activities.filter(({ activitySource }) => activitySource === ActivitySource.STEPS),
);

const minutesOf = (activities: PlannedActivity[]) =>
  activities.reduce((sum, { duration }) => sum + convertDurationToMinutes(duration), 0);

export const plannedAndCompletedActivitiesSelector = createSelector([dayActivitySelector], (activities) => ({
  completedDailyActivityMins: minutesOf(
    activities.filter(({ status }) => status === PlannedActivityStatus.ACHIEVED),
  ),
  plannedDailyActivityMins: minutesOf(activities),
}));

import type { RootState } from '@/store/types';
import {
  dayActivityStepsSelector,
  daySelector,
  nestedFoodsSelector,
  plannedAndCompletedActivitiesSelector,
  plannedDayByDateSelector,
} from './daySelectors';
import { convertDurationToMinutes } from './durations';
import { mergeFood, type PlannedFood, type PlannedRecipe } from './records';

const date = '2024-03-05';
const food = (id: string, more: Partial<PlannedFood> = {}): PlannedFood => ({
  id,
  displayName: id,
  mealCategoryId: 1,
  plannedRecipeId: '-1',
  dateCreatedUtc: `2024-03-05T0${id.length}:00:00Z`,
  multiplePortionOrFractionOfZetValue: 1,
  ...more,
});
const recipe = (more: Partial<PlannedRecipe> = {}): PlannedRecipe => ({
  id: 'r1',
  recipeId: 7,
  slug: 'curry',
  name: 'Curry',
  mealCategoryId: 1,
  zets: 0,
  multiplePortionOrFractionOfZetValue: 1,
  dateCreatedUtc: '2024-03-05T04:30:00Z',
  ...more,
});
const state = (
  foods: PlannedFood[],
  recipes: PlannedRecipe[] = [],
  activities: Record<string, object> = {},
  planDateUtc = '2024-03-05T00:00:00Z',
) =>
  ({
    planner: { activePlannedDay: date },
    entities: {
      plannedDay: { [date]: { id: 'd', planDateUtc, isPX: false, food: foods, recipes } },
      plannerActivity: activities,
    },
  }) as unknown as RootState;

const partOf = (id: string, zetValue: number, vittaraCategory = '3') =>
  food(id, { plannedRecipeId: 'r1', zetValue, vittaraCategory });

test('rows stand in the order they were planned, a recipe followed by its foods by name', () => {
  const rows = nestedFoodsSelector(
    state(
      [
        food('Banana'),
        partOf('Rice', 1),
        partOf('Chicken', 1),
        food('Tea'),
        food('Lost', { plannedRecipeId: 'gone' }),
      ],
      [recipe()],
    ),
  );
  expect(rows.map(({ id }) => id)).toEqual(['Tea', 'r1', 'Chicken', 'Rice', 'Banana']);
});

test.each([
  [
    'of the foods that cost some',
    recipe(),
    [partOf('A', 1.5), partOf('B', 2), partOf('C', 9, '0')],
    3.5,
    true,
  ],
  ['as stored when it has any', recipe({ zets: 4 }), [partOf('A', 1.5)], 4, undefined],
  [
    'of the plan when only those are told',
    recipe({ zets: undefined, elantoZetValue: 4 }),
    [partOf('A', 1)],
    4,
    undefined,
  ],
  ['of its foods when none are told', recipe({ zets: undefined }), [partOf('A', 1.5)], 1.5, true],
  ['none when no food costs any', recipe(), [partOf('A', 0, '0')], 0, undefined],
])("a recipe's Zets are those %s", (_name, planned, foods, zets, bonavitZetned) => {
  const [row] = nestedFoodsSelector(state(foods, [planned]));
  expect([(row as PlannedRecipe).zets, row?.bonavitZetned]).toEqual([zets, bonavitZetned]);
  expect(planned.bonavitZetned).toBeUndefined();
});

test('a day is found by its date, whatever its midnight is in the phone’s zone', () => {
  const dayBefore = state([], [], {}, '2024-03-04T00:00:00');
  expect(daySelector(dayBefore)?.id).toBe('d');
  expect(plannedDayByDateSelector('2024-03-04')(dayBefore)).toBeUndefined();
});

test('activities belong to the date as written; step counts stand apart', () => {
  const activity = (id: string, duration: string, status: number, activitySource = 0) => ({
    id,
    duration,
    status,
    activitySource,
    plannedDate: '2024-03-05T00:00:00Z',
  });
  const shown = state([], [], {
    a: activity('a', 'PT45M', 1),
    b: activity('b', 'PT1H30M', 0),
    c: activity('c', 'PT10M', 1, 3),
    d: { ...activity('d', 'PT9M', 1), plannedDate: '2024-03-06' },
  });
  expect(plannedAndCompletedActivitiesSelector(shown)).toEqual({
    completedDailyActivityMins: 45,
    plannedDailyActivityMins: 135,
  });
  expect(dayActivityStepsSelector(shown).map(({ id }) => id)).toEqual(['c']);
  expect(convertDurationToMinutes('PT2H')).toBe(120);
});

test('a changed item takes its old place, a new one the end, a removed one leaves', () => {
  const day = { food: [food('a'), food('b')] };
  const ids = (change: Parameters<typeof mergeFood>[1]) =>
    mergeFood(day, change).food.map(({ id, mealCategoryId }) => id + mealCategoryId);
  expect(ids({ ...food('a', { mealCategoryId: 3 }) })).toEqual(['a3', 'b1']);
  expect(ids({ ...food('c') })).toEqual(['a1', 'b1', 'c1']);
  expect(ids({ id: 'a', delete: true })).toEqual(['b1']);
  expect(day.food).toHaveLength(2);
});

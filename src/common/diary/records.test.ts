import { parse } from 'valibot';
import { dayTotalsSchema, plannedActivitySchema, plannedDaySchema } from './records';

test.each([
  ['in words', { totalZetsStringRepresentation: '2½', totalBonavitCForDay: 1 }, ['2½', 1]],
  ['as numbers only, and not of every kind', { totalZetsStringRepresentation: null }, ['2.5', 0]],
])('a day’s totals, told %s', (_, told, expected) => {
  const totals = parse(dayTotalsSchema, { totalZetsForDay: 2.5, totalAvailableZets: 15, ...told });
  expect([totals.totalZetsStringRepresentation, totals.totalBonavitCForDay]).toEqual(expected);
});

test('a day keeps the rows of which little is told, and takes none for free', () => {
  const food = [{ id: 1, mealCategoryId: '0', displayName: 'Rice', zfBxId: {} }];
  const recipes = [{ id: 2, mealCategoryId: 1, recipeId: 7, displayName: 'Stew', memberId: [] }];
  const day = parse(plannedDaySchema, { id: 5, food, recipes });
  expect(day).toMatchObject({
    isPX: false,
    food: [{ id: '1', mealCategoryId: 0, displayName: 'Rice' }],
    recipes: [{ id: '2', recipeId: 7, displayName: 'Stew' }],
  });
  expect(day.recipes[0]?.zets).toBeUndefined();
});

test.each(['2027-03-10', '2027-03-10T00:00:00Z', '2027-03-10T00:00:00'])(
  'an activity of %s is on the day that is written, wherever the phone is',
  (plannedDate) => {
    expect(parse(plannedActivitySchema, { id: 1, status: 0, plannedDate }).plannedDate).toBe('2027-03-10');
  },
);

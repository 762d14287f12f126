import type { DayRow, PlannedFood } from '@/common/diary/records';
import { getMessage } from '@/messages/catalogue';
import { buildItemsByCategory } from './buildItemsByCategory';
import { itemAccessibilityLabel } from './VittaraViewItems';

const food = (fields: Partial<PlannedFood>): PlannedFood => ({
  id: fields.displayName ?? 'food',
  mealCategoryId: 0,
  dateCreatedUtc: '2024-06-03T08:00:00Z',
  multiplePortionOrFractionOfZetValue: 1,
  ...fields,
});

test('foods stand under their category, those of a recipe too, in the order of the day', () => {
  const recipe = { id: '7', recipeId: 7, name: 'Stew', slug: 'stew', associatedFood: [] };
  const rows = [
    food({ displayName: 'Rice', vittaraCategory: '0' }),
    { ...food({}), ...recipe, zets: 0, plannedRecipeId: undefined } as DayRow,
    food({ displayName: 'Leek', vittaraCategory: '0', isS: true, plannedRecipeId: '7' }),
    food({ displayName: 'Milk', vittaraCategory: '1', isS: true }),
    food({ displayName: 'Pasta', vittaraCategory: 0 }),
  ];
  const names = [...buildItemsByCategory(rows)].map(([category, foods]) => [
    category,
    ...foods.map(({ displayName }) => displayName),
  ]);
  expect(names).toEqual([
    ['0', 'Rice', 'Pasta'],
    ['5', 'Leek'],
    ['1', 'Milk'],
  ]);
});

test.each([
  ['5', { isS: true, isF: true }, '1 times Leek,Fibre,Speed,Speed Zerofood'],
  ['0', {}, '1 times Leek,Zerofood'],
  ['1', { multiplePortionOrFractionOfZetValue: 0.5 }, '0.5 times Leek,Bonavit Calcium'],
  ['3', { zetString: '1' }, '1 times Leek,1 Kivo'],
  ['3', { zetString: '½', zetValue: 0.5 }, '1 times Leek,½ Kivo'],
  ['3', { zetString: '2' }, '1 times Leek,2 Kivos'],
] as const)('a food of category %s says %j', (category, fields, label) => {
  expect(itemAccessibilityLabel(food({ displayName: 'Leek', ...fields }), category, getMessage)).toBe(label);
});

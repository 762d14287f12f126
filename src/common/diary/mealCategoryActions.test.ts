import { club, openAppAs } from '@tests/harness';
import { updateMealTypes } from './mealCategoryActions';

test.each([
  ['PATCH', false],
  ['GET', true],
] as const)('when only the %s fails, a meal has its new name: %s', async (method, isRenamed) => {
  const { store } = await openAppAs('group');
  club.answer(`${method} /mealcategories/`, { status: 500 });
  expect(await store.dispatch(updateMealTypes(1, 'Brunch'))).toBe(isRenamed);
  expect(store.getState().entities.mealCategory?.[1]?.name === 'Brunch').toBe(isRenamed);
});

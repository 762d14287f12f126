import { GatewayError } from '@/gateway/GatewayError';
import { gatewayIds } from '@/gateway/gatewayIds';
import { serviceRegistry } from '@/gateway/serviceRegistry';
import { foodRecentResultsCollectionId } from '@/store/collections/collectionIds';
import { makeCollectionSelector } from '@/store/collections/collectionSelector';
import { createPlannerStore } from '../../../tests/plannerStore';
import { nestedFoodsSelector } from './daySelectors';
import { addFood, deleteFood, updateFood } from './foodActions';
import { recentFoodsQuery } from './foodListQueries';
import { createPlannedDay, deleteDay, getPlannerDayFood } from './plannedDayActions';
import { updateActiveDate } from './plannerActions';
import type { PlannedFood } from './records';

const date = '2024-06-03';
const calls = { get: jest.fn(), post: jest.fn(), put: jest.fn(), delete: jest.fn() };

/** The diary as the service keeps it; an answer tells it as it is when the request arrives. */
let foods: PlannedFood[];
const planned = (id: string): PlannedFood => ({
  id,
  portionId: `p${id}`,
  displayName: id,
  planDate: `${date}T00:00:00`,
  mealCategoryId: 1,
  plannedRecipeId: '-1',
  dateCreatedUtc: `2024-06-03T0${id}:00:00Z`,
  multiplePortionOrFractionOfZetValue: 1,
});
const refusal = (status: number) =>
  new GatewayError('refused', { method: 'get', url: '' }, { status, text: '', parsed: {} });

const totals = {
  totalAvailableZets: 15,
  totalZetsStringRepresentation: '1',
  totalBonavitAForDay: 0,
  totalBonavitBForDay: 0,
  totalBonavitCForDay: 0,
};

beforeEach(() => {
  jest.resetAllMocks();
  foods = [planned('1')];
  calls.get.mockImplementation(async (path: string) => {
    if (path.includes('totalbydate')) return { ...totals, totalZetsForDay: foods.length };
    if (path.includes('recent')) {
      const data = foods.map((food) => ({ id: food.id, portionId: food.portionId, productDetails: food }));
      return { data, pagination: { total: data.length } };
    }
    return { id: 'day', isPX: false, planDateUtc: `${date}T00:00:00Z`, food: [...foods], recipes: [] };
  });
  calls.post.mockImplementation(async () => {
    foods = [...foods, planned('2')];
    return [planned('2')];
  });
  calls.delete.mockImplementation(async () => {
    foods = [];
  });
  serviceRegistry.setValue(gatewayIds.GATEWAY_FOOD_AUTH, calls);
});

const create = async () => {
  const store = await createPlannerStore();
  store.dispatch(updateActiveDate(date));
  await store.dispatch(getPlannerDayFood(date));
  const rows = () => nestedFoodsSelector(store.getState()).map(({ id }) => id);
  const banner = () => store.getState().plannerNative.bannerInfo;
  return { store, rows, banner };
};

test('an added food stands in the day, heads the recent foods once and is told by banner', async () => {
  const { store, rows, banner } = await create();
  await expect(store.dispatch(addFood('p2', 1, 2, undefined, 'Tea'))).resolves.toBe(true);
  const recent = () =>
    makeCollectionSelector('recentFood')(store.getState(), {
      collectionId: foodRecentResultsCollectionId(recentFoodsQuery),
    }).entities.map((entity) => entity?.displayName);
  await new Promise(process.nextTick);
  expect([rows(), recent()]).toEqual([
    ['1', '2'],
    ['1', '2'],
  ]);
  expect(banner()).toMatchObject({ localeId: 'plannerBanner.itemAdded', itemName: 'Tea' });
  expect(calls.post.mock.calls[0].slice(0, 2)).toEqual([
    '/members/m1/plannedfoods',
    {
      plannedDayId: 'day',
      portionId: 'p2',
      mealCategoryId: 1,
      planDate: date,
      multiplePortionOrFractionOfZetValue: 2,
    },
  ]);
});

test.each([
  ['adding', addFood('p2', 1, 1), 'post'],
  ['changing', updateFood('1', 2, 1), 'put'],
  ['removing', deleteFood(date, '1', 'day'), 'delete'],
] as const)(
  '%s that the service refuses changes nothing and raises no banner',
  async (_name, thunk, method) => {
    const { store, rows, banner } = await create();
    calls[method].mockRejectedValue(refusal(500));
    await expect(store.dispatch(thunk)).resolves.toBe(false);
    expect([rows(), banner().showBanner]).toEqual([['1'], false]);
  },
);

test.each([
  ['removal', deleteFood(date, '1', 'day', 'Toast')],
  ['reset', deleteDay(date, 'day')],
])('a slow answer from before a %s does not bring the food back', async (_name, change) => {
  const { store, rows } = await create();
  let answerLate = () => {};
  const old = { id: 'day', food: [...foods], recipes: [] };
  calls.get.mockImplementationOnce(
    () =>
      new Promise((resolve) => {
        answerLate = () => resolve(old);
      }),
  );
  const slow = store.dispatch(getPlannerDayFood(date));
  calls.get.mockRejectedValueOnce(refusal(404));
  await store.dispatch(change);
  answerLate();
  await slow;
  expect(rows()).toEqual([]);
});

test('a day that the service no longer knows shows as unplanned; any other failure keeps it', async () => {
  const { store, rows } = await create();
  calls.get.mockRejectedValueOnce(refusal(500));
  await store.dispatch(getPlannerDayFood(date));
  expect(rows()).toEqual(['1']);
  calls.get.mockRejectedValueOnce(refusal(404));
  await store.dispatch(getPlannerDayFood(date));
  expect(rows()).toEqual([]);
});

test('deleting a day tells how it went; copying rejects when refused', async () => {
  const { store, rows } = await create();
  calls.delete.mockRejectedValueOnce(refusal(500));
  await expect(store.dispatch(deleteDay(date, 'day'))).resolves.toBe(false);
  expect(rows()).toEqual(['1']);
  calls.get.mockRejectedValue(refusal(500));
  await expect(store.dispatch(deleteDay(date, 'day'))).resolves.toBe(true);
  expect(rows()).toEqual([]);
  calls.post.mockRejectedValueOnce(refusal(200));
  await expect(store.dispatch(createPlannedDay(date, true, 'day', []))).rejects.toThrow('refused');
});

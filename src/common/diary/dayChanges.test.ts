import { GatewayError } from '@/gateway/GatewayError';
import { gatewayIds } from '@/gateway/gatewayIds';
import { serviceRegistry } from '@/gateway/serviceRegistry';
import type { AppThunk } from '@/store/types';
import { createPlannerStore } from '../../../tests/plannerStore';
import { removeItem, removeItems, resetDay, showDay, switchPlanType } from './dayChanges';
import { dayRowsSelector } from './mealSections';
import type { PlannedFood } from './records';

const date = '2024-06-03';
const calls = { get: jest.fn(), post: jest.fn(), patch: jest.fn(), delete: jest.fn() };
const refusal = (status: number) =>
  new GatewayError('refused', { method: 'get', url: '' }, { status, text: '', parsed: {} });

const food = (id: string): PlannedFood => ({
  id,
  displayName: id,
  mealCategoryId: 0,
  plannedDayId: 'day',
  plannedRecipeId: '-1',
  dateCreatedUtc: `2024-06-03T0${id}:00:00Z`,
  multiplePortionOrFractionOfZetValue: 1,
});
let foods: PlannedFood[] | undefined;

const totals = {
  totalAvailableZets: 15,
  totalZetsStringRepresentation: '1',
  totalBonavitAForDay: 0,
  totalBonavitBForDay: 0,
  totalBonavitCForDay: 0,
};

beforeEach(() => {
  jest.resetAllMocks();
  foods = [food('1'), food('2')];
  calls.get.mockImplementation(async (path: string) => {
    if (path.includes('mealcategories')) return [{ id: 0, name: 'Breakfast' }];
    if (path.includes('totalbydate')) return { ...totals, totalZetsForDay: 1 };
    if (!foods) throw refusal(404);
    return { id: 'day', isPX: false, planDateUtc: `${date}T00:00:00Z`, food: [...foods], recipes: [] };
  });
  calls.delete.mockImplementation(async (path: string, body?: { ids?: string[] }) => {
    foods = path.includes('/days/') ? undefined : foods?.filter(({ id }) => !body?.ids?.includes(id));
  });
  serviceRegistry.setValue(gatewayIds.GATEWAY_FOOD_AUTH, calls);
  serviceRegistry.setValue(gatewayIds.GATEWAY_ACTIVITY_AUTH, {
    get: async () => ({ data: [], pagination: { total: 0 } }),
  });
});

const open = async () => {
  const store = await createPlannerStore();
  const isShown = await store.dispatch(showDay(date));
  const rows = () => dayRowsSelector(store.getState());
  const told = () => store.getState().plannerNative.bannerInfo.localeId;
  return { store, rows, told, isShown };
};

const FAILED = 'plannerBanner.syncFailed';

test.each<[string, AppThunk<Promise<unknown>>, string, string[]]>([
  ['removing an item', removeItem(food('1'), date), 'plannerBanner.itemRemoved', ['2']],
  [
    'removing several',
    removeItems({ foods: ['1', '2'], recipes: [] }),
    'plannerBanner.multipleItemsRemoved',
    [],
  ],
  ['resetting the day', resetDay(date, 'day'), 'plannerBanner.plannerDayReset', []],
])('%s: a refusal is told and leaves everything, a second try works', async (_name, change, done, left) => {
  const { store, rows, told } = await open();
  calls.delete.mockRejectedValueOnce(refusal(500)).mockRejectedValueOnce(refusal(500));
  await store.dispatch(change);
  expect([told(), rows().map(({ id }) => id)]).toEqual([FAILED, ['1', '2']]);

  calls.delete.mockReset().mockImplementation(async (path: string, body?: { ids?: string[] }) => {
    foods = path.includes('/days/') ? undefined : foods?.filter(({ id }) => !body?.ids?.includes(id));
  });
  await store.dispatch(change);
  expect([told(), rows().map(({ id }) => id)]).toEqual([done, left]);
});

test.each([
  ['anything', ''],
  ['its foods', '/days/'],
])('a day that isn’t planned is shown; one without %s is neither shown nor replaced', async (_name, part) => {
  foods = undefined;
  expect((await open()).isShown).toBe(true);
  const answer = calls.get.getMockImplementation();
  calls.get.mockImplementation(async (path: string) => {
    if (path.includes(part)) throw refusal(500);
    return answer?.(path);
  });
  const { store, isShown, told } = await open();
  expect(isShown).toBe(false);
  await store.dispatch(switchPlanType(date));
  expect([calls.post.mock.calls, told()]).toEqual([[], FAILED]);
});

test.each([
  ['an existing day changes its type', true, 'patch', { isPX: true }],
  ['a date without a plan becomes a PX day', false, 'post', { isPX: true, planDate: date }],
] as const)('%s, or the member reads why not', async (_name, exists, method, body) => {
  if (!exists) foods = undefined;
  const { store, told } = await open();
  expect(await store.dispatch(switchPlanType(date))).toBe(exists);
  expect(calls[method].mock.calls[0][1]).toMatchObject(body);
  expect(told()).toBe('');

  calls[method].mockRejectedValue(refusal(500));
  expect([await store.dispatch(switchPlanType(date)), told()]).toEqual([false, FAILED]);
});

test('a reload that changes one item leaves the other rows as they are', async () => {
  const { store, rows } = await open();
  const [first, second] = rows();
  foods = [food('1'), { ...food('2'), multiplePortionOrFractionOfZetValue: 3 }];
  await store.dispatch(showDay(date));
  expect(rows()[0]).toBe(first);
  expect(rows()[1]).not.toBe(second);
});

import { planDay } from '@tests/diary';
import { club, openAppAs, settle } from '@tests/harness';
import type { AppThunk } from '@/store/types';
import { nextDay } from './dates';
import { removeItem, removeItems, resetDay, showDay, switchPlanType } from './dayChanges';
import { dayRowsSelector } from './mealSections';
import { updateActiveDate } from './plannerActions';
import { addRecipe } from './recipeActions';
import type { PlannedDay } from './records';

const date = '2024-06-03';
const FAILED = 'plannerBanner.syncFailed';

const open = async (foods = ['Apple', 'Banana']) => {
  const { store, memberId } = await openAppAs('group');
  const day = foods.length > 0 ? planDay(memberId, date, foods) : undefined;
  const isShown = await store.dispatch(showDay(date));
  const rows = () => dayRowsSelector(store.getState());
  const told = () => store.getState().plannerNative.bannerInfo.localeId;
  const run = async <Result>(change: AppThunk<Promise<Result>>) => {
    const result = await store.dispatch(change);
    await settle();
    return result;
  };
  return { day: day as PlannedDay, run, rows, told, isShown };
};

test.each<[string, (day: PlannedDay) => AppThunk<Promise<unknown>> | undefined, string, number]>([
  [
    'removing an item',
    ({ food: [first] }) => first && removeItem(first, date),
    'plannerBanner.itemRemoved',
    1,
  ],
  [
    'removing several',
    ({ food }) => removeItems({ foods: food.map(({ id }) => id), recipes: [] }, date),
    'plannerBanner.multipleItemsRemoved',
    2,
  ],
  ['resetting the day', ({ id }) => resetDay(date, id), 'plannerBanner.plannerDayReset', 2],
])(
  '%s: a refusal is told and leaves everything, a second try works, though its answer is lost',
  async (_name, changeOf, done, gone) => {
    const { day, run, rows, told } = await open();
    const ids = day.food.map(({ id }) => id);
    const change = changeOf(day) as AppThunk<Promise<unknown>>;
    club.answer('DELETE', { status: 500 });
    await run(change);
    expect([told(), rows().map(({ id }) => id)]).toEqual([FAILED, ids]);

    club.heal();
    club.answerOnce('DELETE', { status: 504, isTaken: true });
    await run(change);
    expect([told(), rows().map(({ id }) => id)]).toEqual([done, ids.slice(gone)]);
  },
);

test.each([
  ['anything', 'GET /food/'],
  ['its foods', 'GET /days/'],
])('a day that isn’t planned is shown; one without %s is neither shown nor replaced', async (_name, call) => {
  expect((await open([])).isShown).toBe(true);
  club.answer(call, { status: 500 });
  const { run, isShown, told } = await open([]);
  expect(isShown).toBe(false);
  await run(switchPlanType(date, true));
  expect([club.calls('POST'), told()]).toEqual([[], FAILED]);
});

test('a day whose activities can’t be read is shown, and isn’t taken for one without any', async () => {
  club.answer('GET /activities', { status: 200, body: {} });
  const { isShown, told } = await open();
  expect([isShown, told()]).toEqual([true, FAILED]);
});

test.each([
  ['an existing day changes its type', true, 'PATCH /days/', { isPX: true }],
  ['a date without a plan becomes a PX day', false, 'POST /days', { isPX: true, planDate: date }],
] as const)('%s, or the member reads why not', async (_name, exists, call, body) => {
  const { run, told } = await open(exists ? ['Apple'] : []);
  club.answerOnce(call, { status: 500 });
  expect([await run(switchPlanType(date, true)), told()]).toEqual([false, FAILED]);

  const next = await open([]);
  club.answerOnce(call, 'lost');
  expect(await next.run(switchPlanType(date, true))).toBe(exists);
  expect(club.requests(call)[0]?.body).toMatchObject(body);
  expect(next.told()).toBe('');
});

test.each([
  ['a PX day that was still loading when PX was offered stays one', true, []],
  ['a day takes the type that was offered, and no other that is shown by then does', false, ['PATCH']],
])('%s', async (_name, wasPX, sent) => {
  const { store, memberId } = await openAppAs('group');
  const next = nextDay(date);
  for (const each of [date, next]) planDay(memberId, each, ['Apple']).isPX = each === date && wasPX;
  store.dispatch(updateActiveDate(date));
  const arrive = club.delayOnce('GET /days/');
  const change = store.dispatch(switchPlanType(date, true));
  await settle();
  void store.dispatch(showDay(next));
  await settle();
  arrive();
  await change;
  const isPX = (day: string) => store.getState().entities.plannedDay?.[day]?.isPX;
  expect([isPX(date), isPX(next)]).toEqual([true, false]);
  expect(club.calls('PATCH').map((call) => call.split(' ')[0])).toEqual(sent);
});

test('a recipe that was added just before a switch of the plan stands there with its foods', async () => {
  const { run, rows } = await open();
  const arrive = club.delayOnce('GET /days/');
  await run(addRecipe(7001, 1, 'soup', 0, 1, date));
  await run(switchPlanType(date, true));
  arrive();
  await settle();
  expect(rows().filter((row) => row.plannedRecipeId && row.plannedRecipeId !== '-1')).not.toEqual([]);
});

test('a reload that changes one item leaves the other rows as they are', async () => {
  const { day, run, rows } = await open();
  const [first, second] = rows();
  Object.assign(day.food[1] ?? {}, { multiplePortionOrFractionOfZetValue: 3 });
  await run(showDay(date));
  expect(rows()[0]).toBe(first);
  expect(rows()[1]).not.toBe(second);
});

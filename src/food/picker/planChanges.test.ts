import { foodNamed, planDay } from '@tests/diary';
import { club, openAppAs, type Reply, settle } from '@tests/harness';
import { getPlannerDayFoodStats, loadPlannedDay } from '@/common/diary/plannedDayActions';
import { updateActiveDate } from '@/common/diary/plannerActions';
import type { AppThunk } from '@/store/types';
import { dayOf, planFood } from '../../../services/food/diary';
import { createFoodPlanner, createRecipePlanner } from './planChanges';

const date = '2024-06-03';
const nextDate = '2024-06-04';
const banana = foodNamed('Banana');
const recipe = { recipeId: 7001, name: 'Soup', slug: 'soup' };

const open = async () => {
  const { store, memberId } = await openAppAs('newGroup');
  const held = (on = date) => {
    const { food, recipes } = dayOf(club.state.food, memberId, on);
    const foods = food.filter(({ plannedRecipeId }) => !plannedRecipeId || plannedRecipeId === '-1');
    return [...foods, ...recipes].map(
      ({ multiplePortionOrFractionOfZetValue }) => multiplePortionOrFractionOfZetValue,
    );
  };
  const openPicker = (kind: 'food' | 'recipe') => {
    const planFood = createFoodPlanner();
    const planRecipe = createRecipePlanner();
    return async (portion: number, planDate = date) => {
      const placing = { portion, mealCategoryId: 0, planDate };
      store.dispatch(updateActiveDate(planDate));
      const isTaken = await store.dispatch(
        kind === 'food' ? planFood(banana, placing) : planRecipe(recipe, placing),
      );
      await settle();
      return isTaken;
    };
  };
  const leaveOutPortions = () => {
    const { food, recipes } = dayOf(club.state.food, memberId, date);
    for (const item of [...food, ...recipes])
      Object.assign(item, { multiplePortionOrFractionOfZetValue: undefined });
  };
  const look = (read: (date: string) => AppThunk<Promise<unknown>>) => store.dispatch(read(date));
  const told = () => store.getState().plannerNative.bannerInfo.localeId;
  return { memberId, held, openPicker, leaveOutPortions, look, told };
};

describe.each([
  ['food', 'POST /plannedfoods'],
  ['recipe', 'POST /planned-recipes'],
] as const)('a %s is planned once', (kind, create) => {
  test.each<[string, Reply, number, [number, string?][], number[], number[]]>([
    ['its answer is lost', 'lost', 0, [[2]], [2], []],
    ['the day can’t be read at first', 'lost', 2, [[2], [2], [2]], [2], []],
    ['the portion is changed before the retry', 'lost', 1, [[2], [3]], [3], []],
    ['the day is changed before the retry', 'lost', 1, [[2], [2, nextDate]], [], [2]],
    ['it never arrived', 'offline', 0, [[2], [2]], [2], []],
  ])('when %s', async (_name, fault, blindTimes, tries, added, addedNextDay) => {
    const { held, openPicker, told } = await open();
    const plan = openPicker(kind);
    club.answerOnce(create, fault);
    for (const [turn, [portion, planDate]] of tries.entries()) {
      // Each blind turn fails to look, and to read the day again.
      const reading = turn < blindTimes;
      if (reading) club.answer('GET /days/', 'offline');
      expect(await plan(portion, planDate)).toBe(turn === tries.length - 1);
      if (reading) club.heal();
    }
    expect([held(), held(nextDate), told()]).toEqual([added, addedNextDay, 'plannerBanner.itemAdded']);
  });

  test('when the day leaves its single portion out', async () => {
    const { held, openPicker, leaveOutPortions } = await open();
    const plan = openPicker(kind);
    club.answerOnce(create, 'lost');
    club.answer('GET /days/', 'offline');
    expect(await plan(1)).toBe(false);
    club.heal();
    leaveOutPortions();
    expect([await plan(1), held()]).toEqual([true, [1]]);
  });

  test('and a try that fails late leaves alone what was planned since', async () => {
    const { held, openPicker } = await open();
    const answer = club.holdOnce(create);
    const first = openPicker(kind)(1);
    await settle();
    await openPicker(kind)(2);
    answer('offline');
    expect([await first, held()]).toEqual([false, [2]]);
  });
});

test('a refused food is told as such beside an older one, and a second one is the member’s wish', async () => {
  const { memberId, held, openPicker, told } = await open();
  planDay(memberId, date, ['Banana']);
  club.answerOnce('POST /plannedfoods', { status: 400 });
  expect([await openPicker('food')(1), told()]).toEqual([false, 'plannerBanner.syncFailed']);
  club.answerOnce('POST /plannedfoods', { status: 500 });
  expect([await openPicker('food')(1), held()]).toEqual([false, [1]]);

  club.answerOnce('POST /plannedfoods', 'lost');
  club.answer('GET /days/', 'offline');
  await openPicker('food')(1);
  club.heal();
  await openPicker('food')(1);
  expect(held()).toEqual([1, 1, 1]);
});

test.each([
  ['nothing', () => async () => {}],
  ['only its totals', getPlannerDayFoodStats],
])(
  'a food that fails beside one of a moment ago is told as such, with %s of the day read before',
  async (_what, read) => {
    const { memberId, held, openPicker, look } = await open();
    planFood(
      club.state.food,
      dayOf(club.state.food, memberId, date),
      banana,
      { mealCategoryId: 0, multiplePortionOrFractionOfZetValue: 1 },
      new Date(),
    );
    await look(read);
    club.answerOnce('POST /plannedfoods', { status: 500 });
    expect([await openPicker('food')(1), held()]).toEqual([false, [1]]);
  },
);

test.each([
  ['the planner has shown', loadPlannedDay],
  ['was not read before', () => async () => {}],
])(
  'the first food of a day that %s is planned once, however far ahead the phone’s clock is',
  async (_day, read) => {
    const { held, openPicker, look } = await open();
    await look(read);
    club.state.clock.aheadMs = -10 * 60_000;
    club.answerOnce('POST /plannedfoods', 'lost');
    expect([await openPicker('food')(1), held()]).toEqual([true, [1]]);
  },
);

test('a day that was empty is not taken for empty once it couldn’t be read after a change', async () => {
  const { held, openPicker, look } = await open();
  await look(loadPlannedDay);
  club.answerOnce('POST /plannedfoods', 'lost');
  club.answer('GET /days/', 'offline');
  await openPicker('food')(1);
  club.heal();
  club.answerOnce('POST /plannedfoods', { status: 500 });
  expect([await openPicker('food')(1), held()]).toEqual([false, [1]]);
});

test('a day that was empty is not taken for empty while it is read again after its first food', async () => {
  const { held, openPicker, look } = await open();
  await look(loadPlannedDay);
  club.answer('GET /days/', 'hangs');
  expect(await openPicker('food')(1)).toBe(true);
  club.heal();
  club.answerOnce('POST /plannedfoods', { status: 500 });
  expect([await openPicker('food')(1), held()]).toEqual([false, [1]]);
});

test('a food for a day that the planner has shown without a plan is sent at once', async () => {
  const { openPicker, look } = await open();
  await look(loadPlannedDay);
  club.forgetRequests();
  expect([await openPicker('food')(1), club.calls()[0]]).toEqual([true, expect.stringMatching(/^POST/)]);
});

import { foodNamed, planDay } from '@tests/diary';
import { club, holdTime, openAppAs, type Reply, settle } from '@tests/harness';
import { DefaultLimitQuery, Filters } from '@/common/search/listQueries';
import { getRecipes, recipesCollectionId } from '@/common/search/recipeSearchActions';
import {
  foodBookmarkResultsCollectionId,
  foodRecentResultsCollectionId,
} from '@/store/collections/collectionIds';
import { makeCollectionSelector } from '@/store/collections/collectionSelector';
import { recordsOf } from '@/store/entities/entitiesReducer';
import type { AppThunk } from '@/store/types';
import { today } from './dates';
import { switchPlanType } from './dayChanges';
import { nestedFoodsSelector } from './daySelectors';
import { addFood, deleteFood, deleteFoodMultiple, updateFood } from './foodActions';
import { getBookmarkFood, removeBookmarkFood } from './foodBookmarkActions';
import { getRecentFoods } from './foodListActions';
import { bookmarkedFoodsQuery, recentFoodsQuery } from './foodListQueries';
import { getFoods } from './foodSearchActions';
import {
  createPlannedDay,
  deleteDay,
  getPlannerDayFood,
  getPlannerDayFoodStats,
  rereadDay,
} from './plannedDayActions';
import { updateActiveDate } from './plannerActions';
import { addRecipe, deleteRecipeMultiple, updateRecipe } from './recipeActions';

const date = '2024-06-03';
const DAY = 'GET /days/date/';
const banana = foodNamed('Banana').portionId;

type Change = (ids: { dayId: string; foodId: string }) => AppThunk<Promise<boolean>>;

/** A member who has never planned anything but one apple. */
const create = async () => {
  const { store, memberId } = await openAppAs('newGroup');
  const day = planDay(memberId, date, ['Apple']);
  store.dispatch(updateActiveDate(date));
  await store.dispatch(getPlannerDayFood(date));
  const rows = () =>
    nestedFoodsSelector(store.getState()).map((row) => 'displayName' in row && row.displayName);
  const banner = () => store.getState().plannerNative.bannerInfo;
  return { store, memberId, rows, banner, dayId: day.id, foodId: day.food[0]?.id ?? '' };
};

test('an added food stands in the day, heads the recent foods once and is told by banner', async () => {
  const { store, memberId, dayId, rows, banner } = await create();
  await expect(store.dispatch(addFood(banana, 1, 2, undefined, 'Tea'))).resolves.toBe(true);
  const recent = () =>
    makeCollectionSelector('recentFood')(store.getState(), {
      collectionId: foodRecentResultsCollectionId(recentFoodsQuery),
    }).entities.map((entity) => entity?.displayName);
  await settle();
  expect([rows(), recent()]).toEqual([
    ['Apple', 'Banana'],
    ['Banana', 'Apple'],
  ]);
  expect(banner()).toMatchObject({ localeId: 'plannerBanner.itemAdded', itemName: 'Tea' });
  expect(club.requests('POST').map(({ call, body }) => [call, body])).toEqual([
    [
      `POST /food/v1/members/${memberId}/plannedfoods`,
      {
        plannedDayId: dayId,
        portionId: banana,
        mealCategoryId: 1,
        planDate: date,
        multiplePortionOrFractionOfZetValue: 2,
      },
    ],
  ]);
});

test('a change empties no list, should that not be read again', async () => {
  const { store } = await openAppAs('group');
  const recentRecipes = { limit: DefaultLimitQuery.RECIPES, filters: Filters.RECENT };
  await store.dispatch(getRecentFoods(recentFoodsQuery));
  await store.dispatch(getRecipes(recentRecipes));
  await store.dispatch(getFoods(bookmarkedFoodsQuery));
  const lengths = () =>
    [
      foodRecentResultsCollectionId(recentFoodsQuery),
      recipesCollectionId(recentRecipes),
      foodBookmarkResultsCollectionId(bookmarkedFoodsQuery),
    ].map((id) => store.getState().collections[id]?.refs.length ?? 0);
  const [foods = 0, recipes = 0, bookmarks = 0] = lengths();
  expect([recipes, bookmarks]).not.toContain(0);

  const [bookmark] = recordsOf(store.getState().entities.bookmarkFood);
  const portionId = bookmark?.portionId ?? 0;
  const bookmarkId = await store.dispatch(getBookmarkFood({ portionId }));
  const recipe = store.getState().collections[recipesCollectionId(recentRecipes)]?.refs[0]?.id;
  club.answer('GET', { status: 500 });
  await store.dispatch(addFood(foodNamed('Gooseberries').portionId, 1, 1));
  await store.dispatch(addRecipe(String(recipe).replace('recipes-', ''), 1, '', 0, 1));
  await store.dispatch(removeBookmarkFood(bookmarkId ?? 0, portionId));
  await settle();
  expect(lengths()).toEqual([foods + 1, recipes, bookmarks - 1]);
});

test.each<[string, Change, string]>([
  ['adding', () => addFood(banana, 1, 1), 'POST'],
  ['changing', ({ foodId }) => updateFood(foodId, 2, 1), 'PUT'],
  ['removing', ({ foodId, dayId }) => deleteFood(date, foodId, dayId), 'DELETE'],
])('%s that the service refuses changes nothing and raises no banner', async (_name, change, method) => {
  const { store, rows, banner, ...ids } = await create();
  club.answer(method, { status: 500 });
  await expect(store.dispatch(change(ids))).resolves.toBe(false);
  expect([rows(), banner().showBanner]).toEqual([['Apple'], false]);
});

test.each<[string, string, Reply, (foodId: string, recipeId: string) => AppThunk<Promise<boolean>>]>([
  ['a changed food', 'PUT', 'lost', (id) => updateFood(id, 2, 3, '', date)],
  ['a changed recipe', 'PATCH', 'lost', (_, id) => updateRecipe(id, 2, 3, '', date)],
  ['removed foods', 'DELETE', 'offline', (id) => deleteFoodMultiple([id], date)],
  ['removed recipes', 'DELETE', 'offline', (_, id) => deleteRecipeMultiple([id], date)],
])(
  'what became of %s is read from their day, though the planner shows another',
  async (_what, method, reply, change) => {
    const { store, foodId } = await create();
    await store.dispatch(addRecipe(7001, 1, 'soup', 0, 1, date));
    await settle();
    const recipeId = store.getState().entities.plannedDay?.[date]?.recipes[0]?.id ?? '';
    store.dispatch(updateActiveDate(today()));
    club.answerOnce(method, reply);
    await expect(store.dispatch(change(foodId, recipeId))).resolves.toBe(reply === 'lost');
  },
);

test.each<[string, Change]>([
  ['removal', ({ foodId, dayId }) => deleteFood(date, foodId, dayId, 'Apple')],
  ['reset', ({ dayId }) => deleteDay(date, dayId)],
])('a slow answer from before a %s does not bring the food back', async (_name, change) => {
  const { store, rows, ...ids } = await create();
  const answerLate = club.delayOnce(DAY);
  const slow = store.dispatch(getPlannerDayFood(date));
  await settle();
  await store.dispatch(change(ids));
  answerLate();
  await slow;
  expect(rows()).toEqual([]);
});

test.each<[string, string, (row: object) => Reply, AppThunk<Promise<unknown>>]>([
  ['an added food', 'POST', (row) => ({ status: 201, body: [row] }), addFood(banana, 1, 1)],
  ['an added recipe', 'POST', (row) => ({ status: 201, body: row }), addRecipe(7, 1, '', 0, 1)],
  ['a changed recipe', 'PATCH', (row) => ({ body: row }), updateRecipe('9', 1, 1)],
])('%s of which no day is told isn’t taken for one of today’s', async (_what, method, answer, change) => {
  const { store, memberId } = await create();
  const [row] = planDay(memberId, today(), ['Pear']).food;
  await store.dispatch(getPlannerDayFood(today()));
  const todays = () => store.getState().entities.plannedDay?.[today()];
  const before = todays();
  club.answerOnce(method, answer({ ...row, id: '9', recipeId: 7, planDate: undefined }));
  await store.dispatch(change);
  expect(todays()).toEqual(before);
});

test('a day that the service no longer knows shows as unplanned; any other failure keeps it', async () => {
  const { store, rows } = await create();
  club.answerOnce(DAY, { status: 500 });
  await store.dispatch(getPlannerDayFood(date));
  expect(rows()).toEqual(['Apple']);
  club.answerOnce(DAY, { status: 404 });
  await store.dispatch(getPlannerDayFood(date));
  expect(rows()).toEqual([]);
});

test('an empty day that couldn’t be read after a change shows what a later answer tells', async () => {
  const { store, rows } = await create();
  club.answerOnce(DAY, { status: 404 });
  await store.dispatch(getPlannerDayFood(date));
  const answer = club.holdOnce(DAY);
  const rereading = store.dispatch(rereadDay(date));
  await settle();
  const arrive = club.delayOnce(DAY);
  const reading = store.dispatch(getPlannerDayFood(date));
  await settle();
  answer({ status: 500 });
  await rereading;
  arrive();
  await reading;
  expect(rows()).toEqual(['Apple']);
});

test('a reading that fails leaves the totals that were asked for after it', async () => {
  const { store } = await create();
  const answer = club.holdOnce(DAY);
  const early = store.dispatch(rereadDay(date));
  await settle();
  const arrive = club.delayOnce('GET /plannedfoods/totalbydate/');
  const later = store.dispatch(rereadDay(date));
  await settle();
  answer({ status: 500 });
  await early;
  arrive();
  await later;
  expect(store.getState().entities.plannedDayOverview?.[date]).toBeTruthy();
});

test('a reading that fails takes the totals along, also those that were read without the foods meanwhile', async () => {
  const { store } = await create();
  const answer = club.holdOnce(DAY);
  const reading = store.dispatch(rereadDay(date));
  await settle();
  await store.dispatch(getPlannerDayFoodStats(date));
  answer({ status: 500 });
  await reading;
  expect(store.getState().entities.plannedDayOverview?.[date]).toBeFalsy();
});

test.each<[string, Change]>([
  ['a food', ({ foodId }) => updateFood(foodId, 2, 1)],
  ['the foods', ({ foodId }) => deleteFoodMultiple([foodId])],
  ['the day', ({ dayId }) => deleteDay(date, dayId)],
  ['the day’s type', () => switchPlanType(date, true)],
])('a change of %s that was taken waits ten seconds at most for the day', async (_what, change) => {
  const { store, ...ids } = await create();
  const pass = holdTime();
  club.answer('GET', 'hangs');
  const isTaken = store.dispatch(change(ids));
  await settle();
  pass(10_000);
  await expect(isTaken).resolves.toBe(true);
});

test('deleting a day tells how it went; copying rejects when refused', async () => {
  const { store, rows, dayId } = await create();
  club.answerOnce('DELETE', { status: 500 });
  await expect(store.dispatch(deleteDay(date, dayId))).resolves.toBe(false);
  expect(rows()).toEqual(['Apple']);
  club.answer('GET', { status: 500 });
  await expect(store.dispatch(deleteDay(date, dayId))).resolves.toBe(true);
  expect(rows()).toEqual([]);
  club.answerOnce('POST', { status: 200 });
  await expect(store.dispatch(createPlannedDay(date, true, dayId, []))).rejects.toThrow('status code 200');
});

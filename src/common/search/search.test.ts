import { club, openAppAs } from '@tests/harness';
import { allFilterKeys } from '@/store/collections/collectionIds';
import { filterCount } from './filterConfigs';
import {
  getRecipeDetail,
  getRecipes,
  getRecipesLandingPage,
  getTotalRecipeCount,
  recipeDetailSelector,
} from './recipeActions';
import { searchFilterDefinitions } from './searchFilterDefinitions';
import {
  coverPhotoSelector,
  getCoverPhotoById,
  getStaticContent,
  pageSelector,
} from './staticContentActions';
import {
  getSuccessStoriesDetail,
  getSuccessStoriesLandingPage,
  getTotalSuccessStoriesCount,
} from './successStoryActions';

test('every filter group has its say in the name of a list of results', () => {
  const keys = Object.values(searchFilterDefinitions).flatMap(({ filters }) => filters.map(({ key }) => key));
  expect([...new Set(keys)].sort()).toEqual(allFilterKeys);
});

test.each([
  [{}, 0],
  [{ useFoodPreferences: true, query: null, sort: '-id' }, 1],
  [{ useFoodPreferences: false, cuisine: 17, tags: 2 ** 40 + 1 }, 4],
  [{ cuisine: '5', time: 1.5, boxes: { 0: true } }, 0],
])('%j holds %i filters', (query, count) => {
  expect(filterCount(query)).toBe(count);
});

test('a recipe is fetched once: a list neither stands in for it nor spoils it', async () => {
  const { store } = await openAppAs('online');
  const search = () => store.dispatch(getRecipes({ query: 'stew' }));
  const stew = () => recipeDetailSelector(store.getState(), 'beef-stew');
  await search();
  expect(stew()).toBeUndefined();
  club.answerOnce('GET /recipes/beef-stew', 'offline');
  await expect(store.dispatch(getRecipeDetail('beef-stew'))).rejects.toThrow();

  await Promise.all([1, 2].map(() => store.dispatch(getRecipeDetail('beef-stew'))));
  const row = { id: 3001, slug: 'beef-stew', title: 'Beef stew', ingredients: [], tip: null };
  club.answerOnce('GET /recipes/search', { status: 200, body: { data: [row] } });
  await search();
  expect(await store.dispatch(getRecipeDetail('beef-stew'))).toMatchObject({ fromCache: true });
  expect(club.calls('GET /recipes/beef-stew')).toHaveLength(2);
  expect(stew()).toMatchObject({
    tip: expect.stringContaining('day & happy'),
    ingredients: expect.arrayContaining([expect.any(String)]),
  });

  expect(await store.dispatch(getRecipeDetail('stone-soup'))).toBe(true);
  expect(await store.dispatch(getSuccessStoriesDetail('nobody'))).toBeUndefined();
  expect(store.getState().view.pages.recipeDetail.recipe).toEqual({
    ref: { id: '3001', type: 'recipe' },
    loading: 0,
  });
});

test.each([
  ['-id', { sort: '-id' }, { sort: '-id', sinceId: expect.any(String) }],
  ['-latestActivityDate', { sort: '-id', offset: '0' }, { sort: '-id', offset: '8' }],
  ['0', { offset: '0' }, { offset: '8' }],
])('recipes sorted by "%s" are paged', async (sort, first, next) => {
  const { store } = await openAppAs('online');
  await store.dispatch(getRecipes({ sort }));
  await store.dispatch(getRecipes({ sort }, true));
  expect(club.requests().map(({ query }) => query)).toEqual(
    [first, next].map((query) => ({ limit: '8', ...query })),
  );
  expect(Object.keys(store.getState().entities.recipe ?? {})).toHaveLength(16);
});

test('a page is fetched once, and the slot names the last one asked for, even if it fails', async () => {
  const { store } = await openAppAs('online');
  for (const slug of ['terms-of-use', 'terms-of-use', 'none?count=0'])
    await store.dispatch(getStaticContent(slug, true));
  expect(club.requests().map(({ query }) => query)).toEqual([{}, { count: '0' }]);
  expect(store.getState().view.pages.staticContent.page).toEqual({
    ref: { id: 'none?count=0', type: 'page' },
    loading: 0,
  });
});

test("another member's cover leaves one's own as it is", async () => {
  const { store } = await openAppAs('online');
  for (const id of [0, 2, '3']) await store.dispatch(getCoverPhotoById(id));
  expect(club.calls()).toHaveLength(2);
  expect(coverPhotoSelector(store.getState(), 2)?.image.src).toContain('cover-berries');
});

test('the totals are kept, and a search leaves out what the landing page shows itself', async () => {
  const { store } = await openAppAs('online');
  club.answer('GET /recipes/count', { body: { data: { count: 46 } } });
  club.answer('GET /success-stories/count', { body: { data: { count: 12 } } });
  club.answer('GET /pages/recipes', { body: { data: { foodIdeas: [{ id: 7 }] } } });
  await store.dispatch(getTotalRecipeCount());
  await store.dispatch(getTotalSuccessStoriesCount());
  await store.dispatch(getSuccessStoriesLandingPage());
  await store.dispatch(getRecipesLandingPage());
  await store.dispatch(getRecipes());
  expect(store.getState().supplementary).toMatchObject({ totalRecipes: 46, totalSuccessStories: 12 });
  expect(pageSelector(store.getState(), 'success-stories')).toBeDefined();
  expect(club.requests().at(-1)?.query).toMatchObject({ excludedIds: '7' });
});

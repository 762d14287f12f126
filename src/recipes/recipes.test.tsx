import { act, fireEvent, screen } from '@testing-library/react-native';
import { club, holdTime, openAppAs, phone, settle } from '@tests/harness';
import { updateBookmarkPage } from '@/common/interactions/bookmarkTabs';
import { bookmark } from '@/common/interactions/interactionActions';
import { RelatedEntityKind } from '@/common/interactions/interactionKinds';
import { getRecipeDetail } from '@/common/search/recipeActions';
import { getRecipesWithQuery, getRecipesWithQueryPlanner } from '@/common/search/recipeSearchActions';
import { RecipesDetailContainer } from './detail/RecipesDetailContainer';
import { RecipeSearchContainer, RecipesFromPlannerContainer } from './search/RecipeSearchContainer';

const cheddar = { productName: ' Cheddar ', zetValue: 1, isBonavitChoiceA: true, isBonavitChoiceB: true };

test.each([
  [
    {
      zets: 2.25,
      zetsType: 'per person',
      servings: 4,
      totalTime: 75,
      bonavits: [{ ...cheddar, portionSize: 0.5 }],
    },
    [
      '2½ Kivos per serving',
      'Serves 4',
      '1 hour',
      '15 minutes',
      'Deduct 1 Kivo if using cheddar as half a Bonavit calcium choice.',
    ],
    /plus/,
  ],
  [
    {
      zets: 2.75,
      zetsType: 'each',
      servings: 12,
      totalTime: 60,
      additionalTimeInMinutes: 90,
      additionalTimeSuffix: 'Cooling',
      tip: 'Add &frac13; of the cr&egrave;me at 180&ordm;C',
    },
    ['3 Kivos each', 'Makes 12', '1 hour', 'plus 1 hour 30 minutes cooling', 'Add ⅓ of the crème at 180ºC'],
    /^\d+ minute/,
  ],
  [
    { zets: 0, zetsType: 'each', servings: 0, totalTime: 0, additionalTimeInMinutes: 5 },
    ['FREE'],
    /plus|Makes|Nutrition/,
  ],
  [
    { title: 'Uncounted', privateVideoId: 7, image: { src: 'https://example.org/a.png' } },
    ['Uncounted'],
    /FREE/,
  ],
])('a recipe of %j reads %j', async (fields, shown, absent) => {
  const app = await openAppAs('group');
  club.answer('GET /recipes/pie', { body: { data: { id: 1, slug: 'pie', ...fields } } });
  await app.showScreen(RecipesDetailContainer, { article: { link: 'https://example.org/recipes/pie' } });
  for (const text of shown) expect(screen.getByText(text)).toBeTruthy();
  expect(screen.queryByText(absent)).toBeNull();
  expect(screen.queryAllByLabelText(/^Recipe video/)).toHaveLength(Number('privateVideoId' in fields));
});

test('a recipe stays itself under another, and needs neither meals nor likes', async () => {
  const app = await openAppAs('group');
  club.answerAll({ '/mealcategories': { status: 500 }, '/aggregators/count': { status: 500 } });
  await app.showScreen(RecipesDetailContainer, { article: { slug: 'beef-stew' } });
  await act(() => app.store.dispatch(getRecipeDetail('lasagne')));
  await fireEvent.press(screen.getByTestId('AddToPlannerInteraction'));
  expect(app.navigation.goToPage).toHaveBeenCalledWith('hv.planner_recipe_detail', {
    passProps: {
      itemToDisplay: expect.objectContaining({ slug: 'beef-stew' }),
      plannerAreaType: 'recipedetail',
    },
  });
  expect(phone.alerts()).toEqual([]);
});

test.each([
  [404, false, 'goBack'],
  [500, true, 'dismissModal'],
] as const)('a recipe answered with %i says so, and is left', async (status, quickAction, move) => {
  const app = await openAppAs('group');
  club.answer('GET /recipes/pie', { status });
  await app.showScreen(RecipesDetailContainer, { article: { slug: 'pie' }, quickAction });
  expect(phone.alerts()).toMatchObject([{ message: expect.stringContaining('isn’t available') }]);
  phone.alerts()[0]?.buttons[0]?.onPress?.();
  expect(app.navigation[move]).toHaveBeenCalledTimes(1);
});

test("a late answer doesn't pass for that of the filters chosen since", async () => {
  const app = await openAppAs('group');
  const arrive = club.delayOnce('GET /recipes/search');
  await app.showScreen(RecipeSearchContainer, {});
  await act(() => app.store.dispatch(getRecipesWithQuery({ query: { cuisine: 16 } })));
  arrive();
  await settle();
  expect(screen.getByText('1 Results')).toBeTruthy();
});

test.each([
  [false, { cuisine: 16 }],
  [true, { useFoodPreferences: true }],
])("leaving the planner's search (from the app's icon: %s) keeps %j", async (quickAction, kept) => {
  const app = await openAppAs('group');
  await app.store.dispatch(getRecipesWithQueryPlanner({ query: { query: 'curry', cuisine: 16 } }));
  const { unmount } = await app.showScreen(RecipesFromPlannerContainer, {
    quickAction,
    plannerAreaType: 'summary',
  });
  const move = app.navigation[quickAction ? 'dismissModal' : 'goBack'].mockImplementation(unmount);
  await fireEvent.press(screen.getByLabelText(/^(Back|Go back|Close)/i));
  await settle();
  expect(app.store.getState().searchQuery.queries['recipes-from-planner']).toEqual({
    ...kept,
    query: null,
    sort: '-id',
  });
  expect(move).toHaveBeenCalledTimes(1);
});

test("the search that the app's icon opens over the planner's gives that back as it was", async () => {
  const app = await openAppAs('group');
  const stored = () => app.store.getState().searchQuery.queries['recipes-from-planner'];
  const open = async (words: string, quickAction?: boolean) => {
    const opened = await app.showScreen(RecipesFromPlannerContainer, {
      quickAction,
      plannerAreaType: 'summary',
    });
    fireEvent.changeText(screen.getByTestId('RecipeSearchField'), words);
    fireEvent(screen.getByTestId('RecipeSearchField'), 'submitEditing');
    await settle();
    expect(stored()).toMatchObject({ query: words, useFoodPreferences: true });
    return opened;
  };
  await open('curry');
  const { unmount } = await open('soup', true);
  await fireEvent.press(screen.getByLabelText(/^Close/i));
  await settle();
  unmount();
  const left = { query: 'curry', useFoodPreferences: true };
  expect(stored()).toMatchObject(left);
  expect(app.store.getState().form.searchRecipesPlanner?.values).toMatchObject(left);
});

test('coming back to the recipes asks anew for a list that never came', async () => {
  const app = await openAppAs('group');
  const pass = holdTime();
  club.answerOnce('GET /recipes/search', 'hangs');
  await app.showScreen(RecipeSearchContainer, {});
  pass(10_000);
  app.appear();
  await settle();
  expect(screen.getByText('Thai green chicken curry')).toBeTruthy();
});

test('the bookmarked recipes leave the bookmarks screen on its page', async () => {
  const app = await openAppAs('group');
  await app.store.dispatch(bookmark('3001', RelatedEntityKind.RECIPE));
  app.store.dispatch(updateBookmarkPage(2));
  await app.showScreen(RecipeSearchContainer, {});
  await fireEvent.press(screen.getByTestId('BookmarksTab'));
  await settle();
  expect(screen.getByText('Sunday beef stew')).toBeTruthy();
  expect(app.store.getState().bookmarks.page).toBe(2);
});

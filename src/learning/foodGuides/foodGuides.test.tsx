import { fireEvent, screen } from '@testing-library/react-native';
import { club, openAppAs, settle } from '@tests/harness';
import { screenIds } from '@/config/screenIds';
import { FoodGuidesSubcategory } from './category/FoodGuidesSubcategory';
import { getFoodHighlights, highlightItem, unHighlightItem } from './foodGuideActions';
import { nutritionalPropertiesIcons, propertiesOf } from './nutritionalProperties';
import { FoodGuidesCategoryOverview } from './overview/FoodGuidesCategoryOverview';

const fruit = { id: '100', foodGroup: 0, title: 'Fruit', category: 'fruit' } as const;
const apple = { parentCategoryId: 1, categoryId: 100, subCategoryId: 1000, itemId: 11001 };
const pear = { ...apple, itemId: 11002 };

test.each([
  [[24], ['speed', 'wholegrain']],
  [[33], ['calcium']],
  [
    [5, '2', 4],
    ['calcium', 'protein', 'fibre'],
  ],
  [[0, undefined, 'none'], []],
])('foods with the masks %j have the symbols %j', (masks, icons) => {
  const properties = propertiesOf(masks.map((nutritionalProperties) => ({ nutritionalProperties })));
  expect(properties.map((property) => nutritionalPropertiesIcons[property])).toEqual(icons);
});

test.each([
  { taps: 1, refused: undefined, held: [apple], removals: 0 },
  { taps: 2, refused: undefined, held: [], removals: 1 },
  { taps: 3, refused: undefined, held: [apple], removals: 0 },
  { taps: 1, refused: 'POST', held: [], removals: 0 },
  { taps: 2, refused: 'DELETE', held: [apple], removals: 1 },
])(
  'after $taps quick taps (refused: $refused) the row shows what the club holds',
  async ({ taps, refused, held, removals }) => {
    const app = await openAppAs('group');
    await app.showScreen(FoodGuidesSubcategory, fruit);
    await settle();
    if (refused) club.answer(`${refused} /highlighted-food-guide-items`, { status: 500 });
    const row = (checked?: boolean) => screen.getByRole('checkbox', { name: /^Apple/, checked });
    for (let tap = 1; tap <= taps; tap += 1) {
      fireEvent.press(row());
      expect(row(tap % 2 === 1)).toBeTruthy();
    }
    await settle();

    expect(club.state.community.highlights[app.memberId] ?? []).toEqual(held);
    expect(row(held.length > 0)).toBeTruthy();
    expect(screen.queryAllByText('1 highlighted')).toHaveLength(held.length);
    expect(club.requests('POST /highlighted-food-guide-items')).toHaveLength(1);
    expect(club.requests('DELETE /highlighted-food-guide-items')).toHaveLength(removals);
  },
);

test('a highlight made before the list was read doesn’t hide the earlier ones', async () => {
  const { store, memberId } = await openAppAs('group');
  club.state.community.highlights[memberId] = [pear];
  await store.dispatch(highlightItem(1, 100, 1000, apple.itemId));
  await store.dispatch(getFoodHighlights(1));
  await store.dispatch(getFoodHighlights(1));
  expect(store.getState().entities.foodGuideHighlights?.[1]?.items).toEqual([pear, apple]);
  expect(club.requests('GET /highlighted-food-guide-items')).toHaveLength(1);
});

test.each([{ status: 404 }, { status: 200, body: { data: null } }])(
  'no highlights yet, told by %j, are no failure',
  async (answer) => {
    const { store } = await openAppAs('group');
    club.answer('GET /highlighted-food-guide-items', answer);
    expect(await store.dispatch(getFoodHighlights(1))).toBe(true);
  },
);

test('what is written while the list is on its way outlives the older answer', async () => {
  const { store, memberId } = await openAppAs('group');
  club.state.community.highlights[memberId] = [pear];
  const old = { body: { data: { id: 1, items: [pear] } } };
  const answers = [club.holdOnce('GET /highlighted'), club.holdOnce('GET /highlighted')];
  const reads = answers.map(() => store.dispatch(getFoodHighlights(1)));
  await store.dispatch(highlightItem(1, 100, 1000, apple.itemId));
  answers[0]?.(old);
  await settle();
  await store.dispatch(unHighlightItem(1, pear.itemId));
  answers[1]?.(old);
  await Promise.all(reads);
  expect(store.getState().entities.foodGuideHighlights?.[1]?.items).toEqual([apple]);
});

test('the Bonavit guide pools three groups, and a tile opens under its own', async () => {
  const app = await openAppAs('group');
  club.state.community.highlights[app.memberId] = [
    { parentCategoryId: 5, categoryId: 518, subCategoryId: 5180, itemId: 1 },
  ];
  await app.showScreen(FoodGuidesCategoryOverview, { mergeBonavits: true });
  await settle();
  expect(screen.getByTestId('FoodGuidesSubCategoryButton1')).toHaveTextContent(/Milk/);
  expect(screen.getByHintText('You have highlighted foods here')).toHaveTextContent(/Nuts and seeds/);

  fireEvent.press(screen.getByText('Bread'));
  expect(app.navigation.goToPage).toHaveBeenCalledWith(screenIds.FOOD_GUIDES_SUBCATEGORY, {
    passProps: {
      foodGroup: 2,
      title: 'Bread',
      id: 307,
      category: 'bread',
      parentCategorySlug: 'bonavit-fibre',
    },
  });
});

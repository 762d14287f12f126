/*
 * Puts the home page together from the catalogue: an inspiration built round one recipe, some more
 * recipes, and a few articles. The day number from the store's clock is what varies the choice, so
 * requests on the same day pick the same entries. `homePage` hands it to `picks`, mostly by way of
 * `tiles`, and each list's starting place moves on by one a day.
 */
import { type Context, Hono } from 'hono';
import { RelatedEntityKind } from '@/common/interactions/interactionKinds';
import type { Store } from '../../state';
import { dayMs } from '../../time';
import { articlesOfKind } from '../articles/catalogue';

const { RECIPE, FEATURE, SUCCESS_STORY } = RelatedEntityKind;

/** Each suits whichever recipe stands below it. */
const inspirations = [
  {
    backgroundPalette: 'purple',
    title: 'Something new on the table',
    text: '<p>One new recipe a week is all it takes to keep things fresh. How about <strong>RECIPE</strong>?</p>',
  },
  {
    backgroundPalette: 'green',
    title: 'A little planning goes a long way',
    text: '<p>Decide now, and there’s nothing to decide when you’re hungry. Our pick: <strong>RECIPE</strong>.</p>',
  },
  {
    backgroundPalette: 'light-blue',
    title: 'Make time for something you love',
    text: '<p>Food you look forward to is food you’ll stick with. Today it’s <strong>RECIPE</strong>.</p>',
  },
];

/** As many as asked for, and others every day. */
const picks = <Item>(items: Item[], count: number, day: number, stride = 1) => [
  ...new Set(
    Array.from({ length: count }, (_, index) => items[(day + index * stride) % items.length] ?? []).flat(),
  ),
];

function homePage(c: Context, day: number) {
  // `_type` comes after the tile's own fields so that it replaces any type they carry.
  const tiles = (kind: RelatedEntityKind, _type: string, count: number, stride?: number) =>
    picks(articlesOfKind(kind), count, day, stride).map(({ tile }) => ({
      ...(tile(c) as { title: string }),
      _type,
    }));
  // With 20 recipes on day 3, the stride of 7 picks places 3, 10, 17, 4 and 11. The first goes to
  // the inspiration and the rest below it, so no recipe appears twice.
  const [recipePicker, ...recommendedRecipes] = tiles(RECIPE, 'RecipeTile', 5, 7);
  const [inspiration] = picks(inspirations, 1, day);
  // Without recipes `recipePicker` is undefined and so is `dailyInspiration`, which JSON then
  // leaves out.
  return {
    dailyInspiration: inspiration &&
      recipePicker && {
        _type: 'RecipeInspiration',
        ...inspiration,
        text: inspiration.text.replace('RECIPE', recipePicker.title),
        recipePicker,
      },
    recommendedArticles: [
      ...tiles(FEATURE, 'FeatureTile', 3),
      ...tiles(SUCCESS_STORY, 'SuccessStoryTile', 1),
    ],
    recommendedRecipes,
  };
}

export const homePageRoutes = (store: Store) =>
  new Hono().get('/v2/pages/home', (c) =>
    c.json({ data: homePage(c, Math.floor(store.now().getTime() / dayMs)) }),
  );

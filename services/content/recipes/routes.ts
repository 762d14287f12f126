/*
 * Answers recipe requests: by ids, as a count, by search, and by slug. The search narrows the
 * recipes first, then makes tiles, then sorts and pages them. Tiles are the base of the full
 * recipe too, so both show the store's like count.
 */
import type { Context } from 'hono';
import { Hono } from 'hono';
import type { Recipe as RecipeAnswer } from '@/common/search/records';
import { likesCountOf } from '../../community/interactions/likes';
import { type Recipe, recipes } from '../../food/recipes';
import { makeSearch } from '../../food/search';
import { type Env, entryOf, notFound, page, pageSince, wholeNumber } from '../../http';
import type { Store } from '../../state';
import { recipeVideoIdOf } from '../../video/clips';
import { recipeTile } from './records';

/**
 * Food names are searched as well as the title, so an ingredient can find a dish that doesn't
 * mention it.
 */
const searchRecipes = makeSearch(recipes, ({ record, foods }) => ({
  name: record.title,
  more: [record.slug.replaceAll('-', ' '), ...foods.map(({ name }) => name)].join(' '),
}));

/**
 * Copied first, because reverse() would turn round the shared list itself.
 */
const newestFirst = [...recipes].reverse();

/**
 * The count comes after the spread, so it replaces the one in the record.
 */
const tile = (store: Store, c: Context, recipe: Recipe) => ({
  ...recipeTile(c, recipe),
  likesCount: likesCountOf(store, recipe.record.id),
});

type Tile = ReturnType<typeof tile>;

/**
 * Keys are the values of the sort parameter, and a minus means descending.
 */
const orders: Record<string, (a: Tile, b: Tile) => number> = {
  // As text, '10' would come before '9'.
  id: (a, b) => Number(a.id) - Number(b.id),
  '-id': (a, b) => Number(b.id) - Number(a.id),
  '-likesCount': (a, b) => b.likesCount - a.likesCount,
};

/**
 * Meal types are bits, and one in common is enough: 6 and 3 share 2, but 4 and 3 share nothing. A
 * recipe without a meal type has no relations.
 */
const related = (recipe: Recipe) =>
  newestFirst
    .filter((other) => other !== recipe && (other.filters.mealType ?? 0) & (recipe.filters.mealType ?? 0))
    .slice(0, 4);

/**
 * Related recipes go out as tiles, which have no relations of their own, so this doesn't recurse.
 */
const whole = (store: Store, c: Context, recipe: Recipe) =>
  ({
    ...tile(store, c, recipe),
    _type: 'Recipe',
    ...recipe.text,
    privateVideoId: recipeVideoIdOf(recipe.record.slug),
    related: related(recipe).map((other) => tile(store, c, other)),
  }) satisfies RecipeAnswer & Record<string, unknown>;

/** Every filter group of the request must have at least one of its chosen bits in the recipe. */
function passesFilters(c: Context, { filters, excludedByDiet, record }: Recipe) {
  // One shared bit with excludedByDiet drops the recipe: a diet of 5 clashes with 4, but not with
  // 2.
  const diet = wholeNumber(c.req.query('dietaryPreferences'), 0);
  if (diet & excludedByDiet || c.req.queries('excludedIds')?.includes(record.id)) return false;
  return Object.entries(filters).every(([group, bits]) => {
    const chosen = wholeNumber(c.req.query(group), 0);
    return chosen === 0 || (chosen & bits) !== 0;
  });
}

/**
 * The fixed paths must stay ahead of :slug, which would otherwise take 'count' and 'search' as
 * slugs.
 */
export const recipeRoutes = (store: Store) =>
  new Hono<Env>()
    .get('/v2/recipes', (c) => {
      // The answer keeps the order of the request. An unknown id adds nothing, and a repeated one
      // repeats its recipe.
      const wanted = c.req.queries('recipeIds') ?? [];
      const found = wanted.flatMap((id) => recipes.filter(({ record }) => String(record.recipeDbId) === id));
      return c.json(
        page(
          c,
          found.map((recipe) => ({ ...whole(store, c, recipe), _type: 'RecipeTile' })),
        ),
      );
    })
    .get('/v2/recipes/count', (c) => c.json({ data: { count: recipes.length } }))
    .get('/v2/recipes/search', (c) => {
      // A query of nothing but spaces counts as none and lists the newest first.
      const query = c.req.query('query')?.trim();
      const tiles = (query ? searchRecipes(query).found.map(({ item }) => item) : newestFirst)
        .filter((recipe) => passesFilters(c, recipe))
        .map((recipe) => tile(store, c, recipe));
      // Likes are already on the tiles by now, which '-likesCount' needs. Without a known order,
      // the tiles stay as found.
      const order = entryOf(orders, c.req.query('sort'));
      return c.json(pageSince(c, order ? tiles.sort(order) : tiles, 12));
    })
    .get('/v2/recipes/:slug', (c) => {
      const recipe = recipes.find(({ record }) => record.slug === c.req.param('slug'));
      return recipe ? c.json({ data: whole(store, c, recipe) }) : notFound(c);
    });

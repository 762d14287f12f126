/*
 * Keeps the foods that a member marks in the food guides. A guard in front of the routes lets
 * members reach only their own marks, so the handlers behind it work with the signed-in member's
 * id. Adding and removing both go through `replace`, which writes a new list.
 */
import { type Context, Hono } from 'hono';
import type { ItemData } from '@/learning/foodGuides/records';
import { guides } from '../../content/foodGuides/guides';
import { done, type Env, invalid, memberIn, readBody, refuse } from '../../http';
import type { Store } from '../../state';

const PATH = '/v1/profiles/:id/highlighted-food-guide-items';

/**
 * Walks down from guide to category, subcategory and item, so all four ids must belong together. A
 * miss at any level gives undefined, which `=== true` turns into false.
 */
const isInGuides = (item: Partial<ItemData>): item is ItemData =>
  Object.values(guides)
    .find(({ parentCategoryId }) => parentCategoryId === item.parentCategoryId)
    ?.categories.find(({ id }) => id === item.categoryId)
    ?.subCategories.find(({ id }) => id === item.subCategoryId)
    ?.items.some(({ id }) => id === item.itemId) === true;

export function highlightRoutes(store: Store) {
  const held = (c: Context<Env>) => store.state.community.highlights[c.get('memberId')] ?? [];
  // Drops the item before adding it, so marking a food again moves it to the end without a
  // duplicate. With nothing in `added` this is the removal, and an unknown id changes nothing.
  const replace = (c: Context<Env>, itemId: number, ...added: ItemData[]) => {
    const others = held(c).filter((item) => item.itemId !== itemId);
    store.state.community.highlights[c.get('memberId')] = [...others, ...added];
    return done(c);
  };

  // Hono runs handlers in the order they are registered, so the guard has to come first. The
  // pattern also matches `PATH` itself and so covers the POST.
  return new Hono<Env>()
    .use(`${PATH}/*`, async (c, next) =>
      memberIn(c) === c.get('memberId') ? next() : refuse(c, 403, 'forbidden', 'Highlights are private'),
    )
    .get(`${PATH}/:parentCategoryId`, (c) => {
      const id = Number(c.req.param('parentCategoryId'));
      return c.json({ data: { id, items: held(c).filter((item) => item.parentCategoryId === id) } });
    })
    .post(PATH, async (c) => {
      const { parentCategoryId, categoryId, subCategoryId, itemId } = await readBody<ItemData>(c);
      // Only these four fields are kept; whatever else was sent is not stored.
      const item = { parentCategoryId, categoryId, subCategoryId, itemId };
      return isInGuides(item) ? replace(c, item.itemId, item) : invalid(c, 'No guide has this food');
    })
    .delete(`${PATH}/:itemId`, (c) => replace(c, Number(c.req.param('itemId'))));
}

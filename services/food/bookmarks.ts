/*
 * Keeps a member's favourite foods as pairs of an id and a portion id. The food's details are
 * looked up in the catalogue whenever the list is asked for, so they follow the catalogue.
 */
import { Hono } from 'hono';
import { done, type Env, notFound, page, readBody } from '../http';
import type { Store } from '../state';
import { type Food, foodOfPortion } from './catalogue';
import { nextId } from './diary';
import { details, searchFoods } from './foodSearch';
import { diaryRequests } from './requests';

export function bookmarkRoutes(store: Store) {
  const { diary } = diaryRequests(store);

  return new Hono<Env>()
    .get('/favourites', (c) => {
      // The query is text and the stored portion id a number, so both are compared as text.
      const bookmark = diary(c).bookmarks.find(
        ({ portionId }) => String(portionId) === c.req.query('portionId'),
      );
      return bookmark ? c.json({ id: bookmark.id }) : notFound(c);
    })
    .post('/favourites', async (c) => {
      const food = foodOfPortion((await readBody(c)).portionId);
      if (!food) return notFound(c, 'This food does not exist');
      const { bookmarks } = diary(c);
      // Compares with the catalogue's own number, so "1001" and 1001 in the body lead to the same
      // bookmark. Asking twice returns the first id and uses up no new one.
      const known = bookmarks.find(({ portionId }) => portionId === food.portionId);
      const bookmark = known ?? { id: nextId(store.state.food), portionId: food.portionId };
      if (!known) bookmarks.push(bookmark);
      return c.json({ id: bookmark.id }, 201);
    })
    .delete('/favourites/:id', (c) => {
      const list = diary(c);
      const left = list.bookmarks.filter(({ id }) => id !== c.req.param('id'));
      // An equal length means that nothing was removed, so the id was unknown.
      if (left.length === list.bookmarks.length) return notFound(c);
      list.bookmarks = left;
      return done(c);
    })
    .get('/favourites/all', (c) => {
      const query = c.req.query('query') ?? '';
      const { found, explanation } = searchFoods(query);
      // Compares objects, not ids: the search has to return the catalogue's own food objects for
      // this to match.
      const isWanted = (food: Food) => !query || found.some(({ item }) => item === food);
      const list = diary(c)
        .bookmarks.flatMap(({ id, portionId }) => {
          const food = foodOfPortion(portionId);
          // A bookmark whose food has left the catalogue is passed over but stays stored.
          return food && isWanted(food) ? [{ id, portionId, productDetails: details(food) }] : [];
        })
        .sort((a, b) => a.productDetails.displayName.localeCompare(b.productDetails.displayName));
      // Sorted before it is cut into pages, so the order holds across them.
      return c.json({ ...page(c, list), ...(query ? { explanation } : {}) });
    });
}

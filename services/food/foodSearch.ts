/*
 * Finds foods in the catalogue by barcode or by words, and answers one page at a time. Barcodes go
 * first: when that parameter is present, the words are not looked at.
 */
import { Hono } from 'hono';
import { type Env, page } from '../http';
import { type Food, foods, foodsWithBarcode } from './catalogue';
import { badField } from './requests';
import { makeSearch } from './search';

export const searchFoods = makeSearch(foods, (food) => ({
  name: food.name,
  more: food.brandName,
  isPlain: !food.brandName,
}));

/** What the service tells of a food: it goes by its display name. */
export const details = ({ barcode, name, ...food }: Food) => food;

export const foodSearch = new Hono<Env>().get('/search/food', (c) => {
  const barcodes = c.req.query('barcodes');
  if (barcodes !== undefined) {
    let codes: unknown;
    try {
      // Text that is not JSON leaves `codes` undefined, so it gets the same refusal as JSON that
      // is not a list.
      codes = JSON.parse(barcodes);
    } catch {}
    if (!Array.isArray(codes)) return badField(c, 'barcodes', 'A list of codes is expected');
    return c.json(page(c, foodsWithBarcode(codes.map(String)).map(details)));
  }
  const { found, explanation } = searchFoods(c.req.query('query') ?? '');
  const list = found.map(({ item, missingWords }) => ({ ...details(item), missingWords }));
  return c.json({ ...page(c, list), explanation });
});

/*
 * Serves two pages that are plain lists of picture blocks, both built by one helper. The circle
 * names are read from disk once, as the module loads, so a picture added later needs a restart and
 * a missing folder stops the import.
 */
import { readdirSync } from 'node:fs';
import { basename, join } from 'node:path';
import { type Context, Hono } from 'hono';
import { picture } from '../articles/blocks';

/** Their names are numbered like the circles, from 1. */
const circles = readdirSync(join(__dirname, '../../media/pictures'))
  .filter((file) => /^plan-\d\d-/.test(file))
  .sort()
  .map((file) => basename(file, '.webp'));

/**
 * The second route puts day- in front, so 'tofu' needs a picture named day-tofu.
 */
const dishes = [
  'big-breakfast',
  'bean-soup',
  'chicken-pasta',
  'veggie-breakfast',
  'pepper-soup',
  'rigatoni',
  'tofu',
];

/**
 * The pictures are looked up per request, because picture needs the context. The order of the
 * names is the order on the page.
 */
const pageOf = (c: Context, names: string[]) =>
  c.json({
    data: { nestedContent: names.map((name) => ({ _type: 'ImageBlock', image: picture(c, name) })) },
  });

/**
 * Seven dishes, four times over, make 28 blocks: positions 0 to 3 are the first dish, and position
 * 4 starts the second.
 */
export const planIntroductionRoutes = new Hono()
  .get('/v2/pages/vittara-introduction', (c) => pageOf(c, ['fresh-vegetables', ...circles]))
  // The app reads every fourth.
  .get('/v2/pages/vittara-introduction-recipe-images', (c) =>
    pageOf(
      c,
      dishes.flatMap((dish) => Array(4).fill(`day-${dish}`)),
    ),
  );

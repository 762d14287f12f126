/*
 * Answers the terms of use as a fixed page, the same for every request and whatever is stored.
 */
import { Hono } from 'hono';
import type { Store } from './state';

export function contentService(_store: Store) {
  return new Hono().get('/v2/pages/terms-of-use', (c) =>
    c.json({
      data: {
        pageVersion: 3,
        title: 'Terms of use',
        textContent: '<p>These are the terms of use of the Halvora club.</p>',
      },
    }),
  );
}

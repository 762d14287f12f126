import { Hono } from 'hono';
import { done, type Env, notFound, page } from '../../http';
import type { Store } from '../../state';
import { profileIn } from '../profiles/lookUp';
import { seenBy } from '../profiles/privacy';

export const awardRoutes = (store: Store) =>
  new Hono<Env>()
    .get('/v1/profiles/:id/awards', (c) => {
      const profile = profileIn(store, c);
      return profile ? c.json(page(c, seenBy(store, c, profile).awards, 250)) : notFound(c);
    })
    // HEAD, which hono hands to the GET route: does the member hold this award?
    .get('/v2/profiles/:id/awards', (c) => {
      const profile = profileIn(store, c);
      const awards = profile ? seenBy(store, c, profile).awards : [];
      return awards.some(({ type }) => String(type.id) === c.req.query('awardTypeId'))
        ? done(c)
        : notFound(c);
    });

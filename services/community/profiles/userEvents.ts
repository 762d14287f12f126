import { Hono } from 'hono';
import { done, type Env } from '../../http';
import type { Store } from '../../state';
import { notYours, ownProfile } from './lookUp';

/** What a member has been shown or has finished, by its number. */
export const userEventRoutes = (store: Store) =>
  new Hono<Env>()
    .get('/v1/profiles/:id/events/:type{\\d+}', (c) => {
      const type = Number(c.req.param('type'));
      const events = ownProfile(store, c)?.userEvents;
      if (!events) return notYours(c);
      return c.json({ data: events.filter(({ userEventType }) => userEventType === type) });
    })
    .post('/v1/profiles/:id/events/:type{\\d+}', (c) => {
      const userEventType = Number(c.req.param('type'));
      const events = ownProfile(store, c)?.userEvents;
      if (!events) return notYours(c);
      if (!events.some((event) => event.userEventType === userEventType)) events.push({ userEventType });
      return done(c);
    });

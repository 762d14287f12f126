/*
 * Keeps a list of numbered events on the caller's own profile; for another member's id both routes
 * refuse. Reading gives the matching entries, so an empty list means the event hasn't happened.
 */
import { Hono } from 'hono';
import { userEventTypes } from '@/auth/account/memberTables';
import { done, type Env } from '../../http';
import type { Store } from '../../state';
import { grantAward } from '../awards/grant';
import { notYours, ownProfile } from './lookUp';

/** The award for finishing the quick tour. */
const NAVIGATION_KNOW_HOW = 16;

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
      // Returning early keeps an event from being listed twice, and also keeps the award below
      // from being granted again when the tour is reported a second time.
      if (events.some((event) => event.userEventType === userEventType)) return done(c);
      events.push({ userEventType });
      if (userEventType === userEventTypes.ONBOARDER_COMPLETED) {
        grantAward(store, c.get('memberId'), NAVIGATION_KNOW_HOW);
      }
      return done(c);
    });

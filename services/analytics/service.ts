import { Hono } from 'hono';
import { done, invalid, readBody } from '../http';
import type { Store } from '../state';
import type { CollectedEvent } from './seed';

const KEPT_EVENTS = 1000;

/** Only collects. The events tell of members, so they are read through the control door. */
export const analyticsService = (store: Store) =>
  new Hono().post('/events', async (c) => {
    const { name, attributes } = await readBody<CollectedEvent>(c);
    if (typeof name !== 'string' || !name || typeof attributes !== 'object' || !attributes) {
      return invalid(c, 'An event has a name and attributes');
    }
    const { analytics } = store.state;
    analytics.events = [...analytics.events, { name, attributes }].slice(-KEPT_EVENTS);
    return done(c);
  });

/*
 * Tells members which programme week they are in and moves them on when they start the next; time
 * alone never raises the index.
 */
import { Hono } from 'hono';
import type { Env } from '../../http';
import type { Store } from '../../state';

const DAY = 24 * 60 * 60 * 1000;

export const programWeekRoutes = (store: Store) =>
  new Hono<Env>()
    .get('/v1/profiles/me/weeks/current', (c) => {
      const week = store.state.community.programWeeks[c.get('memberId')];
      // Counts full 24-hour spans, not midnights: 3 days and 5 hours give 3, so day 4. Day 7 lasts
      // until the next start, and without a week the answer is index 0, day 1.
      const days = week ? Math.floor((store.now().getTime() - Date.parse(week.startedDateUTC)) / DAY) : 0;
      return c.json({ index: week?.index ?? 0, dayOfTheWeek: Math.min(days + 1, 7) });
    })
    .post('/v1/profiles/me/weeks/start', (c) => {
      const { programWeeks } = store.state.community;
      const index = (programWeeks[c.get('memberId')]?.index ?? 0) + 1;
      programWeeks[c.get('memberId')] = { index, startedDateUTC: store.now().toISOString() };
      return c.body(null, 204);
    });

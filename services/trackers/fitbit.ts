import { Hono } from 'hono';
import { page } from '../http';
import type { Store } from '../state';
import { clubTimeZone, momentOf } from '../time';
import { oauthRoutes, type Provider, withAccess } from './oauth';
import type { Workout } from './seed';
import { stepsOn } from './steps';

const fitbit: Provider = {
  name: 'Fitbit',
  clients: { halvora: 'halvora://callback' },
  scope: 'activity',
  tokenLifetimeSeconds: 8 * 3600,
  refreshTokens: 'rotating',
  refusal: (errorType) => ({ success: false, errors: [{ errorType }] }),
};

const typeIds = { Hike: 90012, Spinning: 55001, Tennis: 15675 };

const logEntry = ({ id, name, start, end }: Workout) => ({
  logId: id,
  logType: 'tracker',
  activityName: name,
  activityTypeId: typeIds[name],
  startTime: new Date(start).toISOString(),
  originalStartTime: new Date(start).toISOString(),
  duration: end - start,
});

export const fitbitService = (store: Store) =>
  new Hono()
    .route('/', oauthRoutes(store, fitbit))
    .use(withAccess(store, fitbit, fitbit.refusal('expired_token')))
    .get('/1/user/-/activities/list.json', (c) => {
      // Of the start, and by the wearer's own clock.
      const after = momentOf(Date.parse(`${c.req.query('afterDate')}Z`), clubTimeZone);
      const { data, pagination } = page(
        c,
        store.state.trackers.workouts.filter(({ start }) => start >= after),
      );
      const next = new URL(c.req.url);
      next.searchParams.set('offset', String(pagination.offset + data.length));
      const isLast = pagination.offset + data.length >= pagination.total;
      return c.json({ activities: data.map(logEntry), pagination: { next: isLast ? '' : next.href } });
    })
    .get('/1/user/-/activities/date/:file', (c) =>
      c.json({ summary: { steps: stepsOn(store, c.req.param('file').replace('.json', '')) } }),
    );

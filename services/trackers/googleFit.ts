import { Hono } from 'hono';
import { origin, readBody } from '../http';
import type { Store } from '../state';
import { dayMs } from '../time';
import { oauthRoutes, type Provider, withAccess } from './oauth';
import type { Workout } from './seed';
import { dateOf, stepsOn } from './steps';

const google: Provider = {
  name: 'Google Fit',
  clients: {
    'halvora-ios': 'org.example.halvora.ios:/oauth2redirect',
    'halvora-android': 'org.example.halvora:/oauth2redirect',
  },
  scope: 'https://www.googleapis.com/auth/fitness.activity.read',
  tokenLifetimeSeconds: 3600,
  refreshTokens: 'offline',
  refusal: (error) => ({ error }),
};

const activityTypes = { Hike: 35, Spinning: 17, Tennis: 87 };
const MOST_BUCKETS = 90;

const session = ({ id, name, start, end }: Workout) => ({
  id: String(id),
  name: `Evening ${name.toLowerCase()}`,
  activityType: activityTypes[name],
  startTimeMillis: String(start),
  endTimeMillis: String(end),
});

const problem = (code: number, message: string) => ({ error: { code, message } });

export const googleFitService = (store: Store) =>
  new Hono()
    .get('/.well-known/openid-configuration', (c) => {
      const issuer = `${origin(c)}/google`;
      return c.json({
        issuer,
        authorization_endpoint: `${issuer}/oauth2/authorize`,
        token_endpoint: `${issuer}/oauth2/token`,
        revocation_endpoint: `${issuer}/oauth2/revoke`,
      });
    })
    .route('/', oauthRoutes(store, google))
    .use(withAccess(store, google, problem(401, 'The access token is not valid')))
    .get('/fitness/v1/users/me/sessions', (c) => {
      const { startTime = '', endTime = '' } = c.req.query();
      const ended = store.state.trackers.workouts.filter(
        ({ end }) => end >= Date.parse(startTime) && end <= Date.parse(endTime),
      );
      return c.json({ session: ended.map(session) });
    })
    .post('/fitness/v1/users/me/:method{dataset:aggregate}', async (c) => {
      const body = await readBody(c);
      const from = Number(body.startTimeMillis);
      const length = Math.ceil((Number(body.endTimeMillis) - from) / dayMs);
      if (!(length >= 0 && length <= MOST_BUCKETS))
        return c.json(problem(400, 'The period is not valid'), 400);
      const bucket = Array.from({ length }, (_, day) => {
        const start = from + day * dayMs;
        const intVal = stepsOn(store, dateOf(start + dayMs / 2));
        return {
          startTimeMillis: String(start),
          endTimeMillis: String(start + dayMs),
          dataset: [{ point: intVal > 0 ? [{ value: [{ intVal }] }] : [] }],
        };
      });
      return c.json({ bucket });
    });

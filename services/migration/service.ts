import { Hono } from 'hono';
import { done, type Env, notFound, refuse } from '../http';
import { signedIn } from '../identity/tokens';
import type { Store } from '../state';

const LEGACY_DATA_LOADED = 9;
const COMPLETED = 15;

/** The signed-in half of moving over from the club's former system. */
export function migrationService(store: Store) {
  const held = () => store.state.migration;
  return new Hono<Env>()
    .use(signedIn(store))
    .use(async (c, next) =>
      c.get('memberId') === held().migration.userId
        ? next()
        : refuse(c, 404, 'notfound', 'Nothing to move over'),
    )
    .get('/v1/migrations', (c) => c.json({ data: [held().migration] }))
    .get('/v1/migrations/:id/state', (c) => c.json({ data: held().migration.state }))
    .get('/v1/migrations/:id/resources/summary', (c) =>
      c.json({ data: { resources: held().resources.length } }),
    )
    .post('/v1/migrations/:id/accept-lock', (c) => {
      held().migration.state = LEGACY_DATA_LOADED;
      return done(c);
    })
    .get('/v1/verifiable-resources', (c) => {
      const resource = held().resources.find(({ type }) => String(type) === c.req.query('type'));
      return resource ? c.json(resource) : notFound(c);
    })
    .put('/v1/verifiable-resources/:id/verified-data', async (c) => {
      const resource = held().resources.find(({ id }) => String(id) === c.req.param('id'));
      if (!resource) return notFound(c);
      resource.verifiedData = await c.req.json();
      if (held().resources.every(({ verifiedData }) => verifiedData)) held().migration.state = COMPLETED;
      return done(c);
    });
}

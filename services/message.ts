/*
 * Registers the push tokens of signed-in members' devices and removes them again, by an id that
 * the client gets back.
 */
import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { done, type Env, invalid, notFound, readBody } from './http';
import { signedIn } from './identity';
import type { Store } from './state';

export function messageService(store: Store) {
  const devices = new Hono<Env>()
    .use(signedIn(store))
    .put('/devices', async (c) => {
      const { deviceType, token } = await readBody(c);
      if (typeof token !== 'string' || !token) {
        return invalid(c, 'A push token is required', [{ field: 'token', code: 'token.required' }]);
      }
      // A token already known keeps its id and passes to the member who sends it now, so one token
      // does not fill two entries.
      const known = Object.entries(store.state.devices).find(([, device]) => device.token === token);
      const id = known?.[0] ?? randomUUID();
      store.state.devices[id] = { userId: c.get('memberId'), deviceType: String(deviceType), token };
      return c.json({ data: { id } });
    })
    .delete('/devices/:id', (c) => {
      const id = c.req.param('id');
      // Someone else's device gets the same answer as an unknown id.
      if (store.state.devices[id]?.userId !== c.get('memberId')) return notFound(c);
      delete store.state.devices[id];
      return done(c);
    });
  return new Hono().route('/v2', devices);
}

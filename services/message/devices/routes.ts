/*
 * Adds and removes push devices in the message part of the state. It reads memberId from the
 * context without setting it, so signedIn must have run before these routes.
 */
import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { done, type Env, invalid, notFound, readBody } from '../../http';
import type { Store } from '../../state';

export const deviceRoutes = (store: Store) =>
  new Hono<Env>()
    .put('/v2/devices', async (c) => {
      const { deviceType, token } = await readBody(c);
      if (typeof token !== 'string' || !token) {
        return invalid(c, 'A push token is required', [{ field: 'token', code: 'token.required' }]);
      }
      // Searching by token lets a repeated PUT find its entry, which then takes the current member
      // and device type.
      const known = Object.entries(store.state.message.devices).find(([, device]) => device.token === token);
      const id = known?.[0] ?? randomUUID();
      store.state.message.devices[id] = { userId: c.get('memberId'), deviceType: String(deviceType), token };
      return c.json({ data: { id } });
    })
    .delete('/v2/devices/:id', (c) => {
      const id = c.req.param('id');
      // Covers an unknown id too: undefined is not the member's id.
      if (store.state.message.devices[id]?.userId !== c.get('memberId')) return notFound(c);
      delete store.state.message.devices[id];
      return done(c);
    });

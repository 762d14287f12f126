/*
 * Connects a member to a wearable device, shows it and forgets it again. The store holds at most
 * one device for each member, because connecting forgets the old one before the new one is added.
 * A member without a device gets null when asking by profile, but 404 when asking by id.
 */
import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { WearableDeviceNames } from '@/wearables/deviceNames';
import { done, type Env, invalid, notFound, readBody, refuse } from '../../http';
import type { Store } from '../../state';

export const deviceOf = (store: Store, memberId: string) =>
  store.state.activity.devices.find(({ profileId }) => profileId === memberId);

export function deviceRoutes(store: Store) {
  // Puts a new list in place of the old, so callers must read the devices from the store again, as
  // deviceOf does. With no device to forget it changes nothing.
  const forget = (memberId: string) => {
    const { activity } = store.state;
    activity.devices = activity.devices.filter(({ profileId }) => profileId !== memberId);
  };

  return new Hono<Env>()
    .get('/v1/wearable-devices', (c) =>
      c.req.query('profileId') === c.get('memberId')
        ? c.json({ data: deviceOf(store, c.get('memberId')) ?? null })
        : refuse(c, 403, 'forbidden', 'Members can only see their own device'),
    )
    .post('/v1/wearable-devices', async (c) => {
      const body = await readBody(c);
      const profileId = c.get('memberId');
      if (body.profileId !== profileId)
        return refuse(c, 403, 'forbidden', 'Members can only connect their own device');
      const deviceName = Object.values(WearableDeviceNames).find((name) => name === body.deviceName);
      if (!deviceName) return invalid(c, 'No such tracker');

      const device = {
        id: randomUUID(),
        profileId,
        deviceName,
        wearablesActiveSinceDateUTC: store.now().toISOString(),
      };
      // Without this deviceOf would go on giving the old device, as it takes the first match and
      // the new one is added last.
      forget(profileId);
      store.state.activity.devices.push(device);
      return c.json({ data: device });
    })
    .on(['GET', 'DELETE'], '/v1/wearable-devices/:id', (c) => {
      const device = deviceOf(store, c.get('memberId'));
      // For a member without a device the left side is undefined, which equals no id in the path,
      // so this covers both cases.
      if (device?.id !== c.req.param('id')) return notFound(c);
      if (c.req.method !== 'DELETE') return c.json({ data: device });
      forget(c.get('memberId'));
      return done(c);
    });
}

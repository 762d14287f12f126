/*
 * Joins the seeded devices and notifications into the message service's starting state.
 */
import { seedDevices } from './devices/seed';
import { type Community, seedNotifications } from './notifications/seed';

export const seedMessage = (now: Date, community: Community) => ({
  ...seedDevices(),
  ...seedNotifications(now, community),
});

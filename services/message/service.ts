/*
 * Mounts the device and notification routes at one root. `signedIn` comes first, so it runs before
 * either of them.
 */
import { Hono } from 'hono';
import type { Env } from '../http';
import { signedIn } from '../identity/tokens';
import type { Store } from '../state';
import { deviceRoutes } from './devices/routes';
import { notificationRoutes } from './notifications/routes';

export const messageService = (store: Store) =>
  new Hono<Env>().use(signedIn(store)).route('/', deviceRoutes(store)).route('/', notificationRoutes(store));

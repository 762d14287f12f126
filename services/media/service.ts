import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import type { Store } from '../state';
import { pictureRoutes } from './pictures';

export const mediaService = (store: Store) =>
  new Hono()
    .route('/', pictureRoutes(store))
    // It answers ranges, without which a player's seek goes back to the start.
    .get('/recordings/:name{[\\w-]+\\.mp[34]}', serveStatic({ root: __dirname }));

import { Hono } from 'hono';
import type { Env } from '../http';
import { signedIn } from '../identity/tokens';
import type { Store } from '../state';
import { pageRoutes } from './pages/routes';
import { recipeRoutes } from './recipes/routes';

export const contentService = (store: Store) =>
  new Hono<Env>().route('/', pageRoutes).use(signedIn(store)).route('/', recipeRoutes);

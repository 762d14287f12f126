import { Hono } from 'hono';
import type { Env } from '../http';
import { signedIn } from '../identity/tokens';
import type { Store } from '../state';
import { publicPageRoutes } from './pages/routes';
import { recipeRoutes } from './recipes/routes';

export const contentService = (store: Store) =>
  new Hono<Env>().route('/', publicPageRoutes).use(signedIn(store)).route('/', recipeRoutes);

import { Hono } from 'hono';
import type { Env } from '../http';
import { signedIn } from '../identity/tokens';
import type { Store } from '../state';
import { activityRoutes } from './activities/routes';
import { activityGoalRoutes } from './goals/routes';
import { activityTypeRoutes } from './types/routes';

export const activityService = (store: Store) =>
  new Hono<Env>()
    .use(signedIn(store))
    .route('/', activityGoalRoutes(store))
    .route('/', activityRoutes(store))
    .route('/', activityTypeRoutes(store));

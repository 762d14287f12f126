import { Hono } from 'hono';
import type { Env } from '../http';
import { signedIn } from '../identity/tokens';
import type { Store } from '../state';
import { activityRoutes } from './activities/routes';
import { deviceRoutes } from './devices/routes';
import { activityGoalRoutes } from './goals/routes';
import { finishDueImports } from './imports/importing';
import { importRoutes } from './imports/routes';
import { activityTypeRoutes } from './types/routes';

export const activityService = (store: Store) =>
  new Hono<Env>()
    .use(signedIn(store))
    .use((_c, next) => {
      finishDueImports(store);
      return next();
    })
    .route('/', activityGoalRoutes(store))
    .route('/', activityRoutes(store))
    .route('/', activityTypeRoutes(store))
    .route('/', deviceRoutes(store))
    .route('/', importRoutes(store));

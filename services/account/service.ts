import { Hono } from 'hono';
import type { Env } from '../http';
import { signedIn } from '../identity/tokens';
import type { Store } from '../state';
import { accountRoutes } from './accounts';
import { giveAntiforgeryToken } from './antiforgery';
import { avatarRoutes } from './avatars';
import { membershipRoutes } from './membership';
import { recoveryRoutes } from './recovery';
import { registrationRoutes } from './registration';
import { versionRoutes } from './versions';

export const accountService = (store: Store) =>
  new Hono<Env>()
    .get('/v1/antiforgery', giveAntiforgeryToken('/account'))
    .route('/', recoveryRoutes(store))
    .route('/', registrationRoutes(store))
    .use(signedIn(store))
    .route('/', accountRoutes(store))
    .route('/', avatarRoutes(store))
    .route('/', membershipRoutes(store))
    .route('/', versionRoutes);

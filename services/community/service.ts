/*
 * Assembles the community API as one Hono app from route groups that all work on the same store. A
 * request first passes the `signedIn` middleware and then reaches the handler whose method and
 * path match. Every group is mounted at the root, so each brings its full paths, version prefix
 * included, and a new group needs only its import and one more `route` call.
 */
import { Hono } from 'hono';
import type { Env } from '../http';
import { signedIn } from '../identity/tokens';
import type { Store } from '../state';
import { awardRoutes } from './awards/routes';
import { commentRoutes } from './comments/routes';
import { followRoutes } from './follows/routes';
import { goalRoutes } from './goals/routes';
import { groupRoutes } from './groups/routes';
import { highlightRoutes } from './highlights/routes';
import { interactionRoutes } from './interactions/routes';
import { journeyAmendRoutes } from './journeys/amending';
import { journeyRoutes } from './journeys/routes';
import { journeyStartRoutes } from './journeys/starting';
import { mentionRoutes } from './mentions';
import { moderationRoutes } from './moderation/routes';
import { feedRoutes } from './posts/feeds';
import { postRoutes } from './posts/routes';
import { profileBuildingRoutes } from './profiles/building';
import { privacyRoutes } from './profiles/privacy';
import { profileRoutes } from './profiles/routes';
import { userEventRoutes } from './profiles/userEvents';
import { programWeekRoutes } from './programWeeks/routes';
import { weighInRoutes } from './weighIns/routes';
import { weighInStepRoutes } from './weighIns/steps';

/**
 * Hono runs matching handlers in the order of registration, so `signedIn` has to stay ahead of the
 * groups: a group mounted above it would answer without it. For the same reason the earlier group
 * wins where two match the same method and path.
 */
export const communityService = (store: Store) =>
  new Hono<Env>()
    .use(signedIn(store))
    .route('/', awardRoutes(store))
    .route('/', commentRoutes(store))
    .route('/', feedRoutes(store))
    .route('/', followRoutes(store))
    .route('/', goalRoutes(store))
    .route('/', groupRoutes(store))
    .route('/', highlightRoutes(store))
    .route('/', interactionRoutes(store))
    .route('/', journeyAmendRoutes(store))
    .route('/', journeyRoutes(store))
    .route('/', journeyStartRoutes(store))
    .route('/', mentionRoutes(store))
    .route('/', moderationRoutes(store))
    .route('/', postRoutes(store))
    .route('/', privacyRoutes(store))
    .route('/', profileBuildingRoutes(store))
    .route('/', profileRoutes(store))
    .route('/', userEventRoutes(store))
    .route('/', programWeekRoutes(store))
    .route('/', weighInRoutes(store))
    .route('/', weighInStepRoutes(store));

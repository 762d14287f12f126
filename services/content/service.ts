/*
 * Joins the content routes into one app for the service. Handlers run in the order they were
 * added, so the place of the sign-in step decides which routes it covers. Groups that need the
 * store are built with it, and the others are ready-made.
 */
import { Hono } from 'hono';
import type { Env } from '../http';
import { signedIn } from '../identity/tokens';
import type { Store } from '../state';
import { articleRoutes } from './articles/routes';
import { contactRoutes } from './contact/routes';
import { coverPhotoRoutes } from './coverPhotos';
import { foodGuideRoutes } from './foodGuides/routes';
import { learningAwardPictureRoutes, learningAwardRoutes } from './learningAwards/routes';
import { lessonRoutes } from './lesson/routes';
import { magazineRoutes } from './magazine';
import { homePageRoutes } from './pages/home';
import { planIntroductionRoutes } from './pages/planIntroduction';
import { publicPageRoutes } from './pages/routes';
import { vittaraBookmarkRoutes } from './pages/vittaraBookmarks';
import { podcastRoutes } from './podcasts/routes';
import { postTagRoutes } from './postTags';
import { recipeRoutes } from './recipes/routes';
import { videoRoutes } from './videos/routes';
import { weekProgramRoutes } from './weekProgram';
import { weighInFeedbackRoutes } from './weighInFeedback/routes';

/**
 * Legal pages, award pictures and contact come before signedIn and answer without it. A group
 * added below that step goes through it first, so put a new one above only if visitors may read
 * it. The sub-apps are mounted at '/', since those shown here spell out their full paths, and two
 * groups must not claim the same one.
 */
export const contentService = (store: Store) =>
  new Hono<Env>()
    .route('/', publicPageRoutes)
    .route('/', learningAwardPictureRoutes)
    .route('/', contactRoutes(store))
    .use(signedIn(store))
    .route('/', articleRoutes)
    .route('/', coverPhotoRoutes)
    .route('/', foodGuideRoutes)
    .route('/', magazineRoutes(store))
    .route('/', homePageRoutes(store))
    .route('/', learningAwardRoutes)
    .route('/', planIntroductionRoutes)
    .route('/', podcastRoutes(store))
    .route('/', lessonRoutes)
    .route('/', postTagRoutes)
    .route('/', recipeRoutes(store))
    .route('/', videoRoutes)
    .route('/', vittaraBookmarkRoutes)
    .route('/', weekProgramRoutes)
    .route('/', weighInFeedbackRoutes);

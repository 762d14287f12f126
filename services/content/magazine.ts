import { Hono } from 'hono';
import { searchFilterDefinitions } from '@/common/search/searchFilterDefinitions';
import type { Store } from '../state';
import { shelfRoutes } from './articles/shelf';
import { featureArticles } from './features/records';
import { communityGuidelines } from './pages/guidelines';
import { storyArticles } from './stories/records';

/** What members read: stories, features and their pages. */
export const magazineRoutes = (store: Store) =>
  new Hono()
    .route('/', shelfRoutes(store, 'success-stories', searchFilterDefinitions.successStories, storyArticles))
    .route('/', shelfRoutes(store, 'features', searchFilterDefinitions.features, featureArticles))
    .get('/v2/pages/community-guidelines', (c) => c.json({ data: communityGuidelines }))
    .get('/v2/pages/success-stories', (c) =>
      c.json({ data: { slug: 'success-stories', title: 'Success stories' } }),
    )
    .get('/v2/pages/features', (c) =>
      c.json({
        data: { slug: 'features', title: 'Features', featureOfTheWeek: featureArticles[0]?.tile(c) },
      }),
    );

/*
 * Serves the lesson and its award in one response, both with links built from `origin(c)`.
 */
import { Hono } from 'hono';
import { origin } from '../../http';
import { vittaraAward } from '../learningAwards/routes';
import { vittaraEssentials } from './module';

export const lessonRoutes = new Hono().get('/v2/learning-content/modules/vittara-essentials', (c) =>
  c.json({ data: { ...vittaraEssentials(origin(c)), award: vittaraAward(c) } }),
);

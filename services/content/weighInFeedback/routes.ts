/*
 * Looks up the written feedback for a weight change bucket and answers with its texts or its
 * statements; an unknown bucket is not found.
 */
import { Hono } from 'hono';
import { type Env, entryOf, notFound } from '../../http';
import { featureArticles } from '../features/records';
import { feedback } from './texts';

export const weighInFeedbackRoutes = new Hono<Env>()
  .get('/v2/weigh-in-responses/:bucket', (c) => {
    const texts = entryOf(feedback, c.req.param('bucket'));
    return texts ? c.json({ data: { heading: texts.heading, textContent: texts.textContent } }) : notFound(c);
  })
  .get('/v2/personalized-support-responses/:bucket', (c) => {
    // Slugs give way to article tiles, in the order of `featureArticles`; a slug without an
    // article drops out silently.
    const statements = entryOf(feedback, c.req.param('bucket'))?.statements.map(
      ({ features, ...statement }) => ({
        ...statement,
        articles: featureArticles.filter(({ slug }) => features.includes(slug)).map(({ tile }) => tile(c)),
      }),
    );
    return statements ? c.json({ data: { statements } }) : notFound(c);
  });

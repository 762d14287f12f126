/*
 * Serves the feature articles that the club bookmarks for its members, picked by their exact
 * headline.
 */
import { Hono } from 'hono';
import { featureArticles } from '../features/records';

/** What the club puts among every member's bookmarks. */
const headlines = ['Your first week, one day at a time', 'Plan a week in one cup of tea'];

/**
 * Reword a headline in the records and it must be reworded above too, or its bookmark silently
 * drops out.
 */
export const vittaraBookmarkRoutes = new Hono().get('/v2/pages/vittara-bookmarks-page', (c) => {
  // The answer follows the order of featureArticles, not that of the headlines.
  const chosen = featureArticles.filter(({ headline }) => headlines.includes(headline));
  return c.json({ data: { bookmarks: chosen.map(({ tile }) => tile(c)) } });
});

/*
 * Answers the tiles for a comma-separated list of ids, in the order asked for and without the ids
 * that no article has.
 */
import { Hono } from 'hono';
import { getBookmarkTileTypeFromSubjectKind } from '@/common/interactions/interactionKinds';
import { articleOf } from './catalogue';

export const articleRoutes = new Hono().get('/v2/articles', (c) => {
  const found = (c.req.query('ids') ?? '').split(',').flatMap((id) => articleOf(id) ?? []);
  // `tile` is called apart from its article, so it can't rely on `this`. The type comes last to
  // override one set by the tile.
  return c.json({
    data: found.map(({ kind, tile }) => ({ ...tile(c), _type: getBookmarkTileTypeFromSubjectKind(kind) })),
  });
});

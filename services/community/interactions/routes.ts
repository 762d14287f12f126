import { Hono } from 'hono';
import { done, type Env, invalid, readBody } from '../../http';
import type { Store } from '../../state';

/** What members have bookmarked, by the content's id. */
export function interactionRoutes(store: Store) {
  const bookmarksOf = (memberId: string) => {
    store.state.community.bookmarks[memberId] ??= [];
    return store.state.community.bookmarks[memberId];
  };
  return new Hono<Env>()
    .get('/v1/aggregators/interactioninfo', (c) =>
      c.json({ data: { bookmarks: bookmarksOf(c.get('memberId')).map(({ subjectId }) => subjectId) } }),
    )
    .post('/v1/profiles/me/bookmarks', async (c) => {
      const { subjectId, subjectKind } = await readBody(c);
      if (!subjectId) return invalid(c, 'A bookmark needs its subject');
      const bookmarks = bookmarksOf(c.get('memberId'));
      if (!bookmarks.some((bookmark) => bookmark.subjectId === String(subjectId))) {
        bookmarks.unshift({ subjectId: String(subjectId), subjectKind: Number(subjectKind) });
      }
      return done(c);
    })
    .delete('/v1/profiles/me/bookmarks/:subjectId', (c) => {
      const memberId = c.get('memberId');
      const left = bookmarksOf(memberId).filter(({ subjectId }) => subjectId !== c.req.param('subjectId'));
      store.state.community.bookmarks = { ...store.state.community.bookmarks, [memberId]: left };
      return done(c);
    });
}

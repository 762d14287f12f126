/*
 * Serves a signed-in member's notifications: a paged list with read counts, and two ways to change
 * the read mark. Building the routes also starts the listeners that fill the list, so one call per
 * store does both. The handlers work on the same records that `raise` appends to, and marking
 * changes those records in place.
 */
import { Hono } from 'hono';
import { areApart, isHiddenFrom } from '../../community/moderation/lookUp';
import { postSeenBy } from '../../community/posts/lookUp';
import { done, type Env, invalid, notFound, page, pageSince, readBody } from '../../http';
import type { Store } from '../../state';
import { raiseNotifications } from './raising';
import type { KeptNotification } from './records';

export function notificationRoutes(store: Store) {
  raiseNotifications(store);

  const heldFor = (memberId: string) =>
    store.state.message.notifications.filter((held) => held.memberId === memberId);

  /** What is blocked or deleted takes its notifications along. */
  const isShown = ({ memberId, actorId, subject, commentId }: KeptNotification) => {
    // A notification without an actor depends on no post or other member, so none of the checks
    // below apply.
    if (!actorId) return true;
    const post = postSeenBy(store, memberId, subject?.id);
    if (!post || areApart(store, memberId, actorId)) return false;
    if (!commentId) return true;
    const comment = post.comments.find(({ id }) => String(id) === commentId);
    return comment !== undefined && !comment.deletionInfo && !isHiddenFrom(store, memberId, comment);
  };

  return new Hono<Env>()
    .get('/v1/notifications', (c) => {
      // `raise` appends, so reversing puts the newest first. The filters have made a new array,
      // which keeps the stored order untouched.
      const all = heldFor(c.get('memberId')).filter(isShown).reverse();
      const { sinceId, untilId } = c.req.query();
      // Paging goes on after `sinceId`; with `untilId`, both ends belong to what is asked for.
      const isBetween = ({ id }: KeptNotification) =>
        Number(id) >= Number(untilId) && (!sinceId || Number(id) <= Number(sinceId));
      // With `untilId` 5 and `sinceId` 9, ids 5 to 9 are paged; without `sinceId`, everything from
      // 5 up.
      const { data, pagination } = untilId ? page(c, all.filter(isBetween), 10) : pageSince(c, all, 10);
      // Counted over everything shown to the member, not just this page.
      const totalRead = all.filter(({ isRead }) => isRead).length;
      return c.json({
        data: {
          notifications: data.map(({ memberId, actorId, ...notification }) => notification),
          totalRead,
          totalUnread: all.length - totalRead,
        },
        pagination,
      });
    })
    .patch('/v1/notifications/mark-all-as-read', (c) => {
      for (const notification of heldFor(c.get('memberId'))) notification.isRead = true;
      return done(c);
    })
    .patch('/v1/notifications/:ids', async (c) => {
      const { isRead } = await readBody(c);
      if (typeof isRead !== 'boolean') return invalid(c, 'isRead must be true or false');
      const ids = new Set(c.req.param('ids').split(','));
      const named = heldFor(c.get('memberId')).filter(({ id }) => ids.has(id));
      // The set drops repeats, so '3,3,4' needs two matches. One id that is unknown or another
      // member's refuses the whole request before anything is marked.
      if (named.length < ids.size) return notFound(c);
      for (const notification of named) notification.isRead = isRead;
      return done(c);
    });
}

/*
 * Listens on the store's happenings and turns them into notifications that are kept in
 * `store.state.message` and pushed to phones. A listener looks up the post, comment or awards
 * concerned, builds notices from them and hands each to `raise`. That function drops what should
 * not be told, numbers the rest, stores it and then calls `sendPush`. A happening whose post or
 * comment can't be found raises nothing.
 */
import { accountOf } from '../../account/lookUp';
import { areApart } from '../../community/moderation/lookUp';
import { commentById, postById } from '../../community/posts/lookUp';
import { profileOf } from '../../community/profiles/lookUp';
import type { Store } from '../../state';
import { awardNotice, commentNotices, likeNotice, mentionNotice } from './notices';
import type { KeptNotification, Notice } from './records';

/** The bits of an account's `pushOptOut`. */
const OTHER = 1;
/**
 * Applies to a notification that has an `actorId`; one without falls under `OTHER`. An opt-out of
 * 3 silences both.
 */
const COMMUNITY = 2;

/** To each of the member's phones, unless they want none of its kind. */
export function sendPush(store: Store, { id, memberId, actorId, message, subject }: KeptNotification) {
  // An account without `pushOptOut` counts as 0 and gets every push. Opting out stops the push
  // alone: `raise` has already stored the notification, so it still shows in the list.
  if ((accountOf(store, memberId).pushOptOut ?? 0) & (actorId ? COMMUNITY : OTHER)) return;
  const body = message ?? (subject ? `There is news on ${subject.title}` : 'You have a new notification');
  for (const { userId, token } of Object.values(store.state.message.devices)) {
    if (userId === memberId)
      store.happenings.emit('pushed', token, { title: 'Halvora', body, data: { notificationId: id } });
  }
}

function raise(store: Store, notice: Notice) {
  const { memberId, actorId } = notice;
  if (actorId && (actorId === memberId || areApart(store, memberId, actorId))) return;
  const { notifications } = store.state.message;
  // A like that is taken back and given again is no news.
  const isTold = ({ _type, subject, commentId, award, ...held }: Notice) =>
    held.memberId === memberId &&
    held.actorId === actorId &&
    _type === notice._type &&
    subject?.id === notice.subject?.id &&
    commentId === notice.commentId &&
    award?.id === notice.award?.id;
  if (notifications.some(isTold)) return;

  // Ids are compared as numbers, so '9' and '10' lead to '11'. The 0 gives an empty list its first
  // id, '1'.
  const id = String(Math.max(0, ...notifications.map((held) => Number(held.id))) + 1);
  const kept = { ...notice, id, isRead: false, createdDateUTC: store.now().toISOString() };
  notifications.push(kept);
  sendPush(store, kept);
}

export function raiseNotifications(store: Store) {
  store.happenings.on('commented', ({ memberId, commentId }) => {
    const found = commentById(store, commentId);
    if (!found) return;
    for (const notice of commentNotices(found.post, found.comment, accountOf(store, memberId)))
      raise(store, notice);
  });
  store.happenings.on('mentioned', ({ memberId, mentionedId, subjectId, commentId }) => {
    const post = postById(store, subjectId);
    const comment = post?.comments.find(({ id }) => String(id) === commentId);
    if (post) raise(store, mentionNotice(mentionedId, post, accountOf(store, memberId), comment));
  });
  store.happenings.on('liked', ({ memberId, subjectId, authorId }) => {
    if (!authorId) return;
    // The id may be a comment's or a post's. If no comment has it, the `{}` leaves `comment`
    // undefined and the default looks for a post instead.
    const { post = postById(store, subjectId), comment } = commentById(store, subjectId) ?? {};
    if (post) raise(store, likeNotice(post, accountOf(store, memberId), comment));
  });
  store.happenings.on('restartedJourney', ({ memberId }) => {
    const { message } = store.state;
    message.notifications = message.notifications.filter((held) => held.memberId !== memberId || !held.award);
  });
  store.happenings.on('awarded', ({ memberId, awardTypeId }) => {
    // A weigh-in may earn several of one type at once; each is told once, and none from before.
    const earned = profileOf(store, memberId).awards.filter(({ type }) => type.id === awardTypeId);
    // The last award of the type sets the date to match. With awards dated Monday, Tuesday and
    // Tuesday, the two from Tuesday are raised.
    for (const award of earned) {
      if (award.createdDateUTC === earned.at(-1)?.createdDateUTC) raise(store, awardNotice(memberId, award));
    }
  });
}

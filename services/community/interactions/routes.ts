/*
 * Keeps what members do with content: their private lists, likes, and the pins set by moderators.
 * One route gives the app all marks of the signed-in member at once, and the others change them
 * one kind at a time. The three private lists share the same routes, built once per name. A first
 * like also emits an event, which the other marks do not.
 */
import { type Context, Hono } from 'hono';
import { RelatedEntityKind } from '@/common/interactions/interactionKinds';
import { accountOf } from '../../account/lookUp';
import { done, type Env, invalid, notFound, readBody, refuse } from '../../http';
import type { Store } from '../../state';
import { postSeenBy } from '../posts/lookUp';
import { likeable, likedIdsOf, likesCountOf } from './likes';

/**
 * Each name is a key of the community state, a part of the path and a key in the combined answer,
 * so renaming one changes all three.
 */
const lists = ['bookmarks', 'favourites', 'reads'] as const;
type List = (typeof lists)[number];

/**
 * Ids become text because the stored marks and `likeable` compare them as text. The kind is tested
 * by its type, so that a kind of 0 would still count as given.
 */
async function subjectIn(c: Context) {
  const { subjectId, subjectKind } = await readBody(c);
  return subjectId && typeof subjectKind === 'number'
    ? { subjectId: String(subjectId), subjectKind }
    : undefined;
}

const noSubject = (c: Context) => invalid(c, 'A subject and its kind are expected');

/** A member's own list, which nobody else sees. Posts that are blocked or deleted are left out. */
const marksOf = (store: Store, list: List, memberId: string) =>
  (store.state.community[list][memberId] ?? []).filter(
    ({ subjectId, subjectKind }) =>
      subjectKind !== RelatedEntityKind.POST || postSeenBy(store, memberId, subjectId),
  );

function listRoutes(store: Store, list: List) {
  // Works on the stored list and not on `marksOf`. Otherwise, each change would also throw away
  // the marks on posts that are hidden from the member at the moment. Only the ids are compared,
  // not the kinds.
  const without = (memberId: string, ids: string[]) =>
    (store.state.community[list][memberId] ?? []).filter(({ subjectId }) => !ids.includes(subjectId));
  return new Hono<Env>()
    .get(`/v1/profiles/me/${list}`, (c) =>
      c.json({
        data: marksOf(store, list, c.get('memberId')).map(({ subjectId, subjectKind }) => ({
          id: subjectId,
          subjectKind,
        })),
      }),
    )
    .post(`/v1/profiles/me/${list}`, async (c) => {
      const subject = await subjectIn(c);
      if (!subject) return noSubject(c);
      const memberId = c.get('memberId');
      // Marking a subject again moves it to the front, which keeps the list newest first and free
      // of duplicates.
      store.state.community[list][memberId] = [subject, ...without(memberId, [subject.subjectId])];
      return done(c);
    })
    .delete(`/v1/profiles/me/${list}/:ids`, (c) => {
      const memberId = c.get('memberId');
      // Several ids can go at once, separated by commas: `7,9` removes both.
      store.state.community[list][memberId] = without(memberId, c.req.param('ids').split(','));
      return done(c);
    });
}

const likeRoutes = (store: Store) =>
  new Hono<Env>()
    .get('/v1/aggregators/count', (c) =>
      c.json({ data: { likes: likesCountOf(store, c.req.query('articleId') ?? '') } }),
    )
    .post('/v1/profiles/me/likes', async (c) => {
      const subject = await subjectIn(c);
      if (!subject) return noSubject(c);
      const liked = likeable(store, subject.subjectId);
      if (!liked) return notFound(c);
      const memberId = c.get('memberId');
      // Liking twice is answered as done, but it neither counts again nor emits a second event.
      if (!liked.likedBy.includes(memberId)) {
        liked.likedBy.push(memberId);
        store.happenings.emit('liked', { memberId, ...subject, authorId: liked.authorId });
      }
      return done(c);
    })
    .delete('/v1/profiles/me/likes/:subjectId', (c) => {
      // Taking back a like that was never given, or on an unknown subject, is also answered as
      // done. The empty default makes `indexOf` give -1, and nothing is spliced.
      const { likedBy = [] } = likeable(store, c.req.param('subjectId')) ?? {};
      const place = likedBy.indexOf(c.get('memberId'));
      if (place >= 0) likedBy.splice(place, 1);
      return done(c);
    });

/**
 * `roles` may be a single value, an array or absent; wrapping and flattening brings these to one
 * form. The comparison is on the ending, so a role with something in front of `Moderator` passes
 * as well.
 */
const isModerator = (store: Store, c: Context<Env>) =>
  [accountOf(store, c.get('memberId')).roles].flat().some((role) => role?.endsWith('Moderator'));

const pinRoutes = (store: Store) =>
  new Hono<Env>().on(['POST', 'DELETE'], '/v1/posts/:id/pin', (c) => {
    if (!isModerator(store, c)) return refuse(c, 403, 'forbidden', 'Only moderators pin posts');
    const { community } = store.state;
    const post = community.posts.find(({ id }) => String(id) === c.req.param('id'));
    if (!post) return notFound(c);
    // Taking the id out first keeps a post from being pinned twice, and pinning it again brings it
    // to the front.
    const others = community.pinnedPostIds.filter((id) => id !== post.id);
    community.pinnedPostIds = c.req.method === 'POST' ? [post.id, ...others] : others;
    return done(c);
  });

export function interactionRoutes(store: Store) {
  const routes = new Hono<Env>()
    .get('/v1/aggregators/interactioninfo', (c) => {
      const memberId = c.get('memberId');
      const { posts, pinnedPostIds } = store.state.community;
      // Splits the pins by whether the post belongs to a group. The result follows the order of
      // `posts`, not that of the pins.
      const pinned = (isInGroup: boolean) =>
        posts
          .filter(
            ({ id, communityGroupId }) =>
              pinnedPostIds.includes(id) && Boolean(communityGroupId) === isInGroup,
          )
          .map(({ id }) => String(id));
      // The pin keys are missing altogether for other members, since spreading `false` adds
      // nothing.
      return c.json({
        data: {
          likes: likedIdsOf(store, memberId),
          ...Object.fromEntries(
            lists.map((list) => [list, marksOf(store, list, memberId).map(({ subjectId }) => subjectId)]),
          ),
          ...(isModerator(store, c) && { pins: pinned(false), pinToGroup: pinned(true) }),
        },
      });
    })
    .route('/', likeRoutes(store))
    .route('/', pinRoutes(store));
  for (const list of lists) routes.route('/', listRoutes(store, list));
  return routes;
}

/*
 * Serves the lists of whom a member follows and who follows them, and lets the signed-in member
 * follow or unfollow somebody. The state holds one direction, an array of followed ids per member,
 * and followers are worked out from it at each request. One handler factory makes both lists and
 * another makes both changes, so a rule added to a factory holds for its two routes.
 */
import { type Context, Hono } from 'hono';
import { PrivacyType } from '@/auth/profile/privacy';
import type { CommunityMember } from '@/common/interactions/records';
import { accountOf } from '../../account/lookUp';
import { done, type Env, invalid, notFound, origin, page } from '../../http';
import type { Store } from '../../state';
import { areApart } from '../moderation/lookUp';
import { profileIn, profileOf } from '../profiles/lookUp';
import { keepsPrivate } from '../profiles/privacy';

export function followRoutes(store: Store) {
  const followedBy = (id: string) => store.state.community.following[id] ?? [];
  // Scans everybody's list, so followers come in the order of the keys in `following`, not by when
  // they followed.
  const followersOf = (id: string) =>
    Object.keys(store.state.community.following).filter((other) => followedBy(other).includes(id));

  const memberRecord = (c: Context<Env>, profileId: string): CommunityMember => {
    const { userName, avatar } = accountOf(store, profileId);
    return {
      profileId,
      userName,
      avatar: avatar ? origin(c) + avatar : undefined,
      isFollowing: followedBy(c.get('memberId')).includes(profileId),
      memberSince: profileOf(store, profileId).createdDateUTC,
    };
  };

  const list = (idsOf: (id: string) => string[]) => (c: Context<Env>) => {
    const profile = profileIn(store, c);
    if (!profile) return notFound(c);
    const viewer = c.get('memberId');
    // A hidden list is answered as an empty page and not as a refusal. Viewers can still see their
    // own list whatever their privacy setting.
    const isHidden =
      areApart(store, viewer, profile.id) ||
      (profile.id !== viewer && keepsPrivate(store, profile.id, PrivacyType.FOLLOWS));
    const shown = isHidden ? [] : idsOf(profile.id).filter((id) => !areApart(store, viewer, id));
    const { data, pagination } = page(c, shown, 10);
    return c.json({ data: data.map((id) => memberRecord(c, id)), pagination });
  };

  const change = (isFollowing: boolean) => (c: Context<Env>) => {
    const followedId = profileIn(store, c)?.id;
    if (!followedId) return notFound(c);
    const memberId = c.get('memberId');
    if (followedId === memberId) return invalid(c, 'Members cannot follow themselves');
    if (areApart(store, memberId, followedId)) return notFound(c);
    // Must be read before the list is rewritten below, or a new follow would look like an old one
    // and no event would go out.
    const isNew = isFollowing && !followedBy(memberId).includes(followedId);
    const others = followedBy(memberId).filter((id) => id !== followedId);
    // Following somebody again moves them to the front without a duplicate: with `['b', 'a']`,
    // following `a` gives `['a', 'b']`, and `isNew` is false.
    store.state.community.following[memberId] = isFollowing ? [followedId, ...others] : others;
    if (isNew) store.happenings.emit('followed', { memberId, followedId });
    return done(c);
  };

  return new Hono<Env>()
    .get('/v1/profiles/:id/following', list(followedBy))
    .get('/v1/profiles/:id/followers', list(followersOf))
    .post('/v1/profiles/:id/follow', change(true))
    .post('/v1/profiles/:id/unfollow', change(false));
}

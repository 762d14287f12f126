/*
 * Answers requests for a profile and takes changes to the biography and cover. Reading works for
 * any member's id and leaves it to `seenBy` what the caller gets, while changes go through
 * `ownProfile` and so reach only the caller's own record. Name, avatar, follows and blocks aren't
 * part of the profile and are joined in from elsewhere in the state.
 */
import { Hono } from 'hono';
import type { MemberProfile } from '@/auth/profile/records';
import { accountOf } from '../../account/lookUp';
import { dailyZets } from '../../food/diary';
import { done, type Env, invalid, notFound, origin, readBody } from '../../http';
import type { Store } from '../../state';
import { areApart } from '../moderation/lookUp';
import { weekNumber } from '../weighIns/weeks';
import { notYours, ownProfile, profileIn } from './lookUp';
import { seenBy } from './privacy';

/** The app reads a null journey as none. Its record may name only a part of what is sent. */
type ProfileAnswer = Omit<MemberProfile, 'currentJourney'> & {
  currentJourney: MemberProfile['currentJourney'] | null;
} & Record<string, unknown>;

const longestBiography = 140;

export const profileRoutes = (store: Store) =>
  new Hono<Env>()
    .get('/v4/profiles/:id', (c) => {
      const profile = profileIn(store, c);
      if (!profile) return notFound(c);
      const { avatar, userName } = accountOf(store, profile.id);
      const { following } = store.state.community;
      // The fields after the spread win over any of the same name in it. The avatar is stored
      // without a host, so the request's origin is put in front.
      return c.json({
        data: {
          ...seenBy(store, c, profile),
          userName,
          avatar: avatar ? origin(c) + avatar : undefined,
          featureAccess: { zetsAllowance: dailyZets },
          isFollowing: following[c.get('memberId')]?.includes(profile.id) ?? false,
          isBlocked: areApart(store, c.get('memberId'), profile.id),
          weighInWeek: weekNumber(profile, store.now()),
        } satisfies ProfileAnswer,
      });
    })
    .get('/v1/profile/me/can-transfer', (c) =>
      c.json({ data: { canTransfer: store.state.account.secrets[c.get('memberId')]?.canTransfer ?? false } }),
    )
    .patch('/v1/profiles/:id', async (c) => {
      const profile = ownProfile(store, c);
      if (!profile) return notYours(c);
      const { biography, coverPhotoId } = await readBody(c);
      // Checked before either field is written, so a refused request changes nothing.
      if (String(biography ?? '').length > longestBiography) {
        return invalid(c, 'The biography is too long', [{ field: 'biography', code: 'biography.maxlength' }]);
      }
      // Leaving the biography out keeps the old one; sending null clears it.
      if (biography !== undefined) profile.biography = String(biography ?? '');
      if (coverPhotoId !== undefined) profile.coverPhotoId = String(coverPhotoId);
      return done(c);
    });

import { Hono } from 'hono';
import type { MemberProfile } from '@/auth/profile/records';
import { accountOf } from '../../account/lookUp';
import { done, type Env, notFound, origin, readBody } from '../../http';
import type { Store } from '../../state';
import { weekMs } from '../../time';
import { weighInSituation } from '../weighIns/routes';
import { notYours, ownProfile, profileIn } from './lookUp';
import { seenBy } from './privacy';

export const profileRoutes = (store: Store) =>
  new Hono<Env>()
    .get('/v4/profiles/:id', (c) => {
      const profile = profileIn(store, c);
      if (!profile) return notFound(c);
      const { avatar, userName } = accountOf(store, profile.id);
      const start = profile.currentJourney?.startDateUTC;
      const week = start
        ? Math.floor((store.now().getTime() - new Date(start).setUTCHours(0, 0, 0, 0)) / weekMs) + 1
        : 0;
      return c.json({
        data: {
          ...seenBy(store, c, profile),
          userName,
          avatar: avatar ? origin(c) + avatar : undefined,
          weighInWeek: week,
          weighInSituation: weighInSituation(profile, store.now().getTime()),
        } satisfies MemberProfile,
      });
    })
    .patch('/v1/profiles/:id', async (c) => {
      const profile = ownProfile(store, c);
      if (!profile) return notYours(c);
      const { biography, coverPhotoId } = await readBody(c);
      if (biography !== undefined) profile.biography = String(biography ?? '');
      if (coverPhotoId !== undefined) profile.coverPhotoId = String(coverPhotoId);
      return done(c);
    });

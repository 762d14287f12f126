import { type Context, Hono } from 'hono';
import { AccessLevel, PrivacyType } from '@/auth/profile/privacy';
import { done, type Env, entryOf, invalid, memberIn } from '../../http';
import type { Store } from '../../state';
import { notYours, ownProfile } from './lookUp';
import { type PrivacySetting, type Profile, privacySettings } from './records';

const privacyOf = (store: Store, id: string) =>
  entryOf(store.state.community.privacy, id) ?? privacySettings();

export const keepsPrivate = (store: Store, id: string, setting: PrivacyType) =>
  privacyOf(store, id).some(
    ({ privacySetting, accessLevel }) => privacySetting === setting && accessLevel === AccessLevel.PRIVATE,
  );

/** Health answers stay with the member, and so does what the privacy settings keep private. */
function seenByOthers(store: Store, profile: Profile) {
  const {
    diet,
    medical,
    height,
    currentWeight,
    dateOfBirth,
    isPregnant,
    isBreastfeeding,
    onExternalScheme,
    ...open
  } = profile;
  return {
    ...open,
    weighIns: keepsPrivate(store, profile.id, PrivacyType.WEIGH_INS) ? [] : open.weighIns,
    awards: keepsPrivate(store, profile.id, PrivacyType.AWARDS) ? [] : open.awards,
  };
}

export const seenBy = (store: Store, c: Context<Env>, profile: Profile) =>
  profile.id === c.get('memberId') ? profile : seenByOthers(store, profile);

export const privacyRoutes = (store: Store) =>
  new Hono<Env>()
    .get('/v1/profiles/:id/privacy-settings', (c) => c.json({ data: privacyOf(store, memberIn(c)) }))
    .patch('/v1/profiles/:id/privacy-settings', async (c) => {
      if (!ownProfile(store, c)) return notYours(c);
      const changes: unknown = await c.req.json().catch(() => null);
      const isSetting = (change: Partial<PrivacySetting> | null): change is PrivacySetting =>
        [0, 1, 2, 3].includes(change?.privacySetting ?? -1) && [0, 1].includes(change?.accessLevel ?? -1);
      if (!Array.isArray(changes) || !changes.every(isSetting)) {
        return invalid(c, 'A list of privacy settings is expected');
      }
      store.state.community.privacy[c.get('memberId')] = privacyOf(store, c.get('memberId')).map(
        (setting) =>
          changes.find(({ privacySetting }) => privacySetting === setting.privacySetting) ?? setting,
      );
      return done(c);
    });

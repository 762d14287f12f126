/*
 * Decides how much of a profile a viewer gets, and lets members read and change the settings
 * behind that. `seenBy` is the way in: it compares the profile's id with the caller's and picks
 * the full view or the reduced one. The reduced view asks `keepsPrivate` about each kind of data,
 * after a block between the two members has been ruled out.
 */
import { type Context, Hono } from 'hono';
import { AccessLevel, PrivacyType } from '@/auth/profile/privacy';
import { done, type Env, entryOf, invalid, memberIn } from '../../http';
import type { Store } from '../../state';
import { areApart } from '../moderation/lookUp';
import { weighInSituation } from '../weighIns/weeks';
import { notYours, ownProfile } from './lookUp';
import { type PrivacySetting, type Profile, privacySettings } from './records';

/**
 * A member who never saved a choice gets the defaults, in which nothing is private.
 */
const privacyOf = (store: Store, id: string) =>
  entryOf(store.state.community.privacy, id) ?? privacySettings();

export const keepsPrivate = (store: Store, id: string, setting: PrivacyType) =>
  privacyOf(store, id).some(
    ({ privacySetting, accessLevel }) => privacySetting === setting && accessLevel === AccessLevel.PRIVATE,
  );

const situationOf = (store: Store, profile: Profile) =>
  weighInSituation(profile, store.now(), store.state.account.accounts[profile.id]?.weightUnit);

/** Others get what is named here and the member shares. Health answers, plans and the journey's weights stay. */
function seenByOthers(store: Store, profile: Profile, viewerId: string) {
  const { id, biography, coverPhotoId, createdDateUTC } = profile;
  const isBlocked = areApart(store, viewerId, id);
  const shares = (setting: PrivacyType) => !isBlocked && !keepsPrivate(store, id, setting);
  // Undefined here also empties the weigh-ins and drops the situation below, even if the member
  // shares weigh-ins.
  const situation = shares(PrivacyType.TOTAL_WEIGHT_LOSS) ? situationOf(store, profile) : undefined;
  // Weigh-ins and the next award would both give the total loss away.
  const weighIns = situation && shares(PrivacyType.WEIGH_INS) ? profile.weighIns : [];
  // During a pregnancy the next award is withheld from others, while awards already earned still
  // follow their own setting.
  const hasNextAward = shares(PrivacyType.AWARDS) && !profile.isPregnant;
  return {
    id,
    ...(!isBlocked && { biography, coverPhotoId }),
    createdDateUTC,
    currentJourney: null,
    awards: shares(PrivacyType.AWARDS) ? profile.awards : [],
    weighIns: weighIns.map(({ id, weight, weighingDateUTC, weekNumber }) => ({
      id,
      weight,
      weighingDateUTC,
      weekNumber,
    })),
    weighInSituation: situation && {
      isCurrentWeighInFinished: null,
      currentWeightLoss: situation.currentWeightLoss,
      percentageWeightLoss: situation.percentageWeightLoss,
      nextPossibleAward: hasNextAward ? situation.nextPossibleAward : undefined,
    },
  };
}

/**
 * Spreads the entire profile, health answers included, so it must be reached only after the check
 * in `seenBy`.
 */
const seenBySelf = (store: Store, profile: Profile) => ({
  ...profile,
  currentJourney: profile.currentJourney ?? null,
  weighInSituation: situationOf(store, profile),
});

export const seenBy = (store: Store, c: Context<Env>, profile: Profile) =>
  profile.id === c.get('memberId')
    ? seenBySelf(store, profile)
    : seenByOthers(store, profile, c.get('memberId'));

export const privacyRoutes = (store: Store) =>
  new Hono<Env>()
    .get('/v1/profiles/:id/privacy-settings', (c) => c.json({ data: privacyOf(store, memberIn(c)) }))
    .patch('/v1/profiles/:id/privacy-settings', async (c) => {
      if (!ownProfile(store, c)) return notYours(c);
      const changes: unknown = await c.req.json().catch(() => null);
      // The -1 stands in for an absent value and is in neither list, so null entries and
      // incomplete ones fail.
      const isSetting = (change: Partial<PrivacySetting> | null): change is PrivacySetting =>
        [0, 1, 2, 3].includes(change?.privacySetting ?? -1) && [0, 1].includes(change?.accessLevel ?? -1);
      // A body that isn't JSON has become null and is refused here. One bad entry refuses the
      // whole list, before anything is stored.
      if (!Array.isArray(changes) || !changes.every(isSetting)) {
        return invalid(c, 'A list of privacy settings is expected');
      }
      // Mapping over the present settings keeps their number and order, so a partial list is
      // enough: one change for setting 2 leaves 0, 1 and 3 alone. If a setting is sent twice, the
      // first counts.
      store.state.community.privacy[c.get('memberId')] = privacyOf(store, c.get('memberId')).map(
        (setting) =>
          changes.find(({ privacySetting }) => privacySetting === setting.privacySetting) ?? setting,
      );
      return done(c);
    });

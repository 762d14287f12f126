/*
 * Answers the community requests of three API versions from one store that they share. Each
 * version runs signedIn first, and the handlers take the member's id from the context. Changes
 * reach only the signed-in member's own records here, while profiles and awards are sent out
 * through seenBy. They are made in place on store.state, so the next request reads them. A journey
 * begins either in buildProfile, with its start unconfirmed, or in the restart route, which also
 * clears what the old journey had gathered.
 */
import type { Context } from 'hono';
import { Hono } from 'hono';
import { AccountState, MemberType } from '@/auth/account/accountState';
import type { ProfileRecord } from '@/auth/profile/profileActions';
import type { MemberProfile } from '@/auth/profile/profileSelectors';
import { done, type Env, invalid, notFound, origin, page, readBody, refuse } from './http';
import { signedIn } from './identity';
import { interactions } from './interactions';
import type { PrivacySetting, Profile } from './records';
import type { Store } from './state';
import { bmi, weekMs, weighInSituation, weighIns } from './weighIns';

/** Total loss, weigh-ins, awards and follows, as the app numbers them. */
const openToAll: PrivacySetting[] = [0, 1, 2, 3].map((privacySetting) => ({
  privacySetting,
  accessLevel: 0,
}));
const weighInsSetting = 1;
const awardsSetting = 2;

/**
 * The comparison is strict: a start at exactly 25 passes, and anything below it needs the
 * override.
 */
const healthyBmi = 25;

/** Without it the app leads the member to profile building again. */
const completeFlag = {
  [MemberType.ONLINE]: AccountState.ONLINE_PROFILE_COMPLETE,
  [MemberType.GROUP]: AccountState.GROUP_PROFILE_COMPLETE,
};

/**
 * A journey's id is the member's id followed by a counter, so the current id must begin with the
 * member's. For member 10001, journey 100013 leaves "3" after the slice and gives 100014; without
 * a journey the counter starts at 1.
 */
const nextJourneyId = ({ id, currentJourney }: Profile) =>
  `${id}${Number(currentJourney?.id.slice(id.length) ?? 0) + 1}`;

/**
 * The body is read as a Partial of this and its values aren't checked on arrival, so buildProfile
 * has to cope with each one missing.
 */
type NewProfile = {
  targetWeight: number | null;
  medical: number;
  diet: number;
  consultantLedGroupProfile: { dateJoinedGroupUTC?: string; weightAtStartOfGroup?: number } | null;
};

/**
 * A name of exactly this length still passes. For "Christopher", "ChristopherOnTheMove" has 20
 * characters and is dropped, while "ChristopherEatsWell" has 19 and stays.
 */
const longestUserName = 19;

export function communityService(store: Store) {
  // A route without an id in its path means the signed-in member, just as "me" does. Any other id
  // is returned as given, without a check that such a member exists.
  const memberOf = (c: Context<Env>) => {
    const id = c.req.param('id') ?? 'me';
    return id === 'me' ? c.get('memberId') : id;
  };
  // Undefined stands for another member's id as well as for an own profile that doesn't exist; the
  // callers answer both with 403.
  const ownProfile = (c: Context<Env>) =>
    memberOf(c) === c.get('memberId') ? store.state.profiles[c.get('memberId')] : undefined;
  const notYours = (c: Context) => refuse(c, 403, 'forbidden', 'Members can only change their own profile');
  const privacyOf = (id: string) => store.state.privacy[id] ?? openToAll;

  /** Health answers stay with the member, and so does what the privacy settings keep private. */
  function seenByOthers(profile: Profile) {
    // The fields named here are left out by the rest pattern. A field added to Profile goes to
    // other members unless it is named here too.
    const { diet, medical, height, currentWeight, dateOfBirth, isPregnant, isBreastfeeding, ...open } =
      profile;
    // Access level 1 means private. A setting that the list lacks counts as open.
    const isPrivate = (setting: number) =>
      privacyOf(profile.id).some(
        ({ privacySetting, accessLevel }) => privacySetting === setting && accessLevel === 1,
      );
    return {
      ...open,
      weighIns: isPrivate(weighInsSetting) ? [] : open.weighIns,
      awards: isPrivate(awardsSetting) ? [] : open.awards,
    };
  }

  // The member gets the stored profile itself, not a copy, so callers must only read from it.
  const seenBy = (c: Context<Env>, profile: Profile) =>
    profile.id === c.get('memberId') ? profile : seenByOthers(profile);

  const v1 = new Hono<Env>()
    .use(signedIn(store))
    .get('/incompleteprofiles/:id', (c) => {
      // Another member's id makes this false, so their saved answers get the same 404 as answers
      // that were never saved.
      const saved = memberOf(c) === c.get('memberId') && store.state.incompleteProfiles[c.get('memberId')];
      return saved ? c.json({ data: saved }) : notFound(c);
    })
    .put('/incompleteprofiles/', async (c) => {
      // The id comes after the spread so that one in the body can't replace the member's own. The
      // new answers replace the earlier ones as a whole; nothing is merged.
      store.state.incompleteProfiles[c.get('memberId')] = { ...(await readBody(c)), id: c.get('memberId') };
      return done(c);
    })
    .patch('/profiles/:id', async (c) => {
      const profile = ownProfile(c);
      if (!profile) return notYours(c);
      const { biography, coverPhotoId } = await readBody(c);
      // A biography that is absent stays as it was, while null clears it to an empty text.
      if (biography !== undefined) profile.biography = String(biography ?? '');
      if (coverPhotoId !== undefined) profile.coverPhotoId = String(coverPhotoId);
      return done(c);
    })
    .get('/profiles/:id/privacy-settings', (c) => c.json({ data: privacyOf(memberOf(c)) }))
    .patch('/profiles/:id/privacy-settings', async (c) => {
      if (!ownProfile(c)) return notYours(c);
      // A body that can't be parsed becomes null, which then fails the array check and is answered
      // as invalid instead of throwing.
      const changes: unknown = await c.req.json().catch(() => null);
      // The -1 is in neither list, so a null entry or a missing field is turned down as well. An
      // empty list passes and changes nothing.
      const isSetting = (change: Partial<PrivacySetting> | null): change is PrivacySetting =>
        [0, 1, 2, 3].includes(change?.privacySetting ?? -1) && [0, 1].includes(change?.accessLevel ?? -1);
      if (!Array.isArray(changes) || !changes.every(isSetting)) {
        return invalid(c, 'A list of privacy settings is expected');
      }
      // Going through the present settings keeps one entry for each, whatever the body repeats; of
      // two changes to the same setting the first wins. The map also makes a new list, which
      // matters on a first change: privacyOf then returns openToAll, shared by the members without
      // settings of their own.
      store.state.privacy[c.get('memberId')] = privacyOf(c.get('memberId')).map(
        (setting) =>
          changes.find(({ privacySetting }) => privacySetting === setting.privacySetting) ?? setting,
      );
      return done(c);
    })
    .get('/profiles/:id/awards', (c) => {
      const profile = store.state.profiles[memberOf(c)];
      return profile ? c.json(page(c, seenBy(c, profile).awards, 250)) : notFound(c);
    })
    .get('/profiles/:id/suggested-usernames', (c) => {
      if (!ownProfile(c)) return notYours(c);
      const accounts = Object.values(store.state.accounts);
      // Compared in lower case, so "sunnyann" also rules out "SunnyAnn".
      const taken = new Set(accounts.map(({ userName }) => userName.toLowerCase()));
      // Only plain letters and digits are kept: "Zoë" becomes "Zo", and a name with none of them
      // falls back to "Member".
      const first = store.state.accounts[c.get('memberId')].firstName.replace(/[^a-z0-9]/gi, '') || 'Member';
      const names = [
        `${first}OnTheMove`,
        `${first}EatsWell`,
        `Sunny${first}`,
        `${first}.${c.get('memberId')}`,
      ]
        .filter((name) => name.length <= longestUserName && !taken.has(name.toLowerCase()))
        .slice(0, 3);
      return c.json({ data: names });
    })
    .get('/profiles/:id/events/:type{\\d+}', (c) => {
      const type = Number(c.req.param('type'));
      const events = ownProfile(c)?.userEvents;
      if (!events) return notYours(c);
      return c.json({ data: events.filter(({ userEventType }) => userEventType === type) });
    })
    .post('/profiles/:id/events/:type{\\d+}', (c) => {
      const userEventType = Number(c.req.param('type'));
      const events = ownProfile(c)?.userEvents;
      if (!events) return notYours(c);
      // An event is kept once; posting it again gets the same answer and adds nothing.
      if (!events.some((event) => event.userEventType === userEventType)) events.push({ userEventType });
      return done(c);
    });

  const v2 = new Hono<Env>().use(signedIn(store));
  // HEAD, which hono hands to the GET route: does the member hold this award?
  v2.get('/profiles/:id/awards', (c) => {
    // An unknown member and one whose awards are private both end as an empty list here, and so as
    // 404.
    const profile = store.state.profiles[memberOf(c)];
    const awards = profile ? seenBy(c, profile).awards : [];
    return awards.some(({ type }) => String(type.id) === c.req.query('awardTypeId')) ? done(c) : notFound(c);
  });
  v2.post('/journeys', async (c) => {
    const body = await readBody(c);
    const [currentHeight, startWeight, targetWeight] = [
      body.currentHeight,
      body.startWeight,
      body.targetWeight,
    ].map(Number);
    const start = Date.parse(String(body.startDateUTC));
    // Missing or unreadable numbers are NaN by now. `NaN > 0` is false, so negating the whole
    // condition catches them, which a test for `<= 0` would not.
    if (!(currentHeight > 0 && startWeight > 0 && Number.isFinite(start))) {
      return invalid(c, 'Start date, height and start weight are required');
    }
    // The override must be the boolean true; the text "true" isn't enough.
    if (bmi(startWeight, currentHeight) < healthyBmi && body.overrideMinimumStartWeightBmi !== true) {
      return invalid(c, 'Your start weight is already in the healthy range', [
        { field: 'startWeight', code: 'startWeight.healthy' },
      ]);
    }
    const profile = store.state.profiles[c.get('memberId')];
    const id = nextJourneyId(profile);
    // Object.assign changes the stored profile, so fields that aren't listed, such as the
    // biography, outlast the restart. Weigh-ins, awards and commitments are emptied because they
    // belong to the journey that is being replaced.
    Object.assign(profile, {
      currentJourney: {
        id,
        startWeight,
        targetWeight: targetWeight > 0 ? targetWeight : null,
        currentWeight: startWeight,
        startDateUTC: new Date(start).toISOString(),
        startDetailsConfirmed: true,
      },
      height: currentHeight,
      currentWeight: startWeight,
      weighIns: [],
      awards: [],
      commitments: [],
    } satisfies Partial<Profile>);
    return c.json({ id });
  });

  /** What the member told while building the profile; the first weigh-in confirms the start. */
  function buildProfile(profile: Profile, body: Partial<NewProfile>) {
    const { targetWeight, medical, diet, consultantLedGroupProfile: group } = body;
    // Without a group or a readable date this is NaN, and the journey then starts at the present
    // moment.
    const started = Date.parse(String(group?.dateJoinedGroupUTC));
    // The weight from the group counts only when it is above zero; otherwise the weight already in
    // the profile is the start.
    const startWeight =
      Number(group?.weightAtStartOfGroup) > 0 ? Number(group?.weightAtStartOfGroup) : profile.currentWeight;
    Object.assign(profile, {
      medical: Number(medical ?? 0),
      diet: Number(diet ?? 0),
      currentJourney: {
        id: nextJourneyId(profile),
        startWeight,
        targetWeight: Number(targetWeight) > 0 ? Number(targetWeight) : null,
        currentWeight: startWeight,
        startDateUTC: new Date(Number.isFinite(started) ? started : Date.now()).toISOString(),
        startDetailsConfirmed: false,
      },
    } satisfies Partial<Profile>);
    // The OR adds the flag for the member's type and keeps the bits already set, so building the
    // profile twice does no harm to the state.
    const account = store.state.accounts[profile.id];
    account.accountState |= completeFlag[account.memberType];
  }

  const v4 = new Hono<Env>()
    .use(signedIn(store))
    .get('/profiles/:id', (c) => {
      const profile = store.state.profiles[memberOf(c)];
      if (!profile) return notFound(c);
      const avatar = store.state.accounts[profile.id].avatar;
      const start = profile.currentJourney?.startDateUTC;
      // Weeks count from midnight UTC of the start day, not from its hour. A journey begun on 1
      // January at 17:00 is in week 2 from 8 January at 00:00, since seven full days give 1 + 1.
      // Without a journey the week is 0.
      const week = start
        ? Math.floor((Date.now() - new Date(start).setUTCHours(0, 0, 0, 0)) / weekMs) + 1
        : 0;
      return c.json({
        data: {
          ...seenBy(c, profile),
          avatar: avatar && origin(c) + avatar,
          weighInWeek: week,
          weighInSituation: weighInSituation(profile, Date.now()),
        } satisfies ProfileRecord & MemberProfile,
      });
    })
    .post('/profiles/:id/', async (c) => {
      const profile = ownProfile(c);
      if (!profile) return notYours(c);
      buildProfile(profile, await readBody<NewProfile>(c));
      return done(c);
    });

  // These routes are added after v1's signedIn, so it runs before them too.
  v1.route('/', interactions(store)).route('/', weighIns(store));
  return new Hono().route('/v1', v1).route('/v2', v2).route('/v4', v4);
}

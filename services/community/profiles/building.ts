/*
 * Takes a new member from registration to a finished profile. The 'registered' event stores an
 * empty profile with the first measurements, and the later routes count on it, because looking up
 * one's own profile throws when there is none. Half-finished answers are kept apart until the
 * final POST, where `buildProfile` turns them into bits, a weigh-in day and a journey, and then
 * marks the account as complete.
 */
import { Hono } from 'hono';
import { AccountState, MemberType } from '@/auth/account/accountState';
import { dietaryPreferenceFlags, medicalConditionFlags, userEventTypes } from '@/auth/account/memberTables';
import { accountOf, allAccounts } from '../../account/lookUp';
import { done, type Env, memberIn, notFound, readBody } from '../../http';
import type { Store } from '../../state';
import { nextJourneyId } from '../journeys/records';
import { notYours, ownProfile } from './lookUp';
import { emptyProfile, type Profile } from './records';

/** Without it the app leads the member to profile building again. */
const completeFlag = {
  [MemberType.ONLINE]: AccountState.ONLINE_PROFILE_COMPLETE,
  [MemberType.GROUP]: AccountState.GROUP_PROFILE_COMPLETE,
};

type NewProfile = {
  targetWeight: number | null;
  medical: number | string | null;
  diet: number | string | null;
  consultantLedGroupProfile: {
    dateJoinedGroupUTC?: string;
    dayOfGroup?: number | string | null;
    weightAtStartOfGroup?: number | null;
  } | null;
};

const longestUserName = 19;

/** The wizard names two conditions that the app's table of bits doesn't. */
const conditionFlags = {
  ...medicalConditionFlags,
  arthritis: medicalConditionFlags.bones,
  weightLossMedication: 1 << 15,
};

/** An answer comes as bits already, or as names with commas between them. */
function bitsOf(answer: unknown, flags: Record<string, number>) {
  // Null becomes 0 here, and '12' becomes 12. An answer that was left out gives NaN and goes on as
  // the name 'undefined', which sets no bit.
  if (Number.isInteger(Number(answer))) return Number(answer);
  const names = String(answer).toLowerCase().split(',');
  return Object.entries(flags).reduce(
    (bits, [name, bit]) => (names.includes(name.toLowerCase()) ? bits | bit : bits),
    0,
  );
}

export function profileBuildingRoutes(store: Store) {
  store.happenings.on('registered', ({ memberId, measurements }) => {
    store.state.community.profiles[memberId] = {
      ...emptyProfile(memberId, store.now().toISOString()),
      ...measurements,
      // Whoever joins learns the eating plan first.
      userEvents: [{ userEventType: userEventTypes.HAS_BEEN_FORCED_TO_START_S2S }],
    };
  });

  /** What the member told while building the profile; the first weigh-in confirms the start. */
  function buildProfile(profile: Profile, body: Partial<NewProfile>) {
    const { targetWeight, medical, diet, consultantLedGroupProfile: group } = body;
    const started = Date.parse(String(group?.dateJoinedGroupUTC));
    // A group member's start weight comes from the answers, an online member's from the
    // measurements already in the profile.
    const startWeight = group ? Number(group.weightAtStartOfGroup) : profile.currentWeight;
    profile.medical = bitsOf(medical, conditionFlags);
    profile.diet = bitsOf(diet, dietaryPreferenceFlags);
    // The pattern is tested before converting because `Number(null)` is 0, which would pass for
    // Sunday. Without a valid day, today's UTC weekday is taken.
    profile.weighInDay = /^[0-6]$/.test(String(group?.dayOfGroup))
      ? Number(group?.dayOfGroup)
      : store.now().getUTCDay();
    // An absent group weight gives NaN and a null one gives 0; both fail this test, so the other
    // answers are saved and the journey stays as it was.
    if (startWeight > 0) {
      profile.currentJourney = {
        id: nextJourneyId(profile.id, profile.currentJourney),
        startWeight,
        targetWeight: Number(targetWeight) > 0 ? Number(targetWeight) : null,
        currentWeight: startWeight,
        startDateUTC: (Number.isFinite(started) ? new Date(started) : store.now()).toISOString(),
        startDetailsConfirmed: false,
      };
    }
    const account = accountOf(store, profile.id);
    // The flag is added to the bits already set, so building a profile twice does no harm.
    account.accountState |= completeFlag[account.memberType];
  }

  return new Hono<Env>()
    .get('/v1/incompleteprofiles/:id', (c) => {
      // Another member's id and an own id with nothing saved both end as not found.
      const saved =
        memberIn(c) === c.get('memberId') && store.state.community.incompleteProfiles[c.get('memberId')];
      return saved ? c.json({ data: saved }) : notFound(c);
    })
    .put('/v1/incompleteprofiles/', async (c) => {
      // Each save replaces the whole record. The id comes after the body, so a body can't set
      // another one.
      store.state.community.incompleteProfiles[c.get('memberId')] = {
        ...(await readBody(c)),
        id: c.get('memberId'),
      };
      return done(c);
    })
    .get('/v1/profiles/:id/suggested-usernames', (c) => {
      if (!ownProfile(store, c)) return notYours(c);
      const taken = new Set(allAccounts(store).map(({ userName }) => userName.toLowerCase()));
      const first = accountOf(store, c.get('memberId')).firstName.replace(/[^a-z0-9]/gi, '') || 'Member';
      // The limit of 19 decides which of these remain: 'ChristopherOnTheMove' has 20 characters
      // and drops out, 'ChristopherEatsWell' has exactly 19 and stays. Names in use are compared
      // without regard to case, and at most three are offered.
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
    .post('/v4/profiles/:id/', async (c) => {
      const profile = ownProfile(store, c);
      if (!profile) return notYours(c);
      buildProfile(profile, await readBody<NewProfile>(c));
      return done(c);
    });
}

import { Hono } from 'hono';
import { AccountState, MemberType } from '@/auth/account/accountState';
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
  medical: number;
  diet: number;
  consultantLedGroupProfile: { dateJoinedGroupUTC?: string; weightAtStartOfGroup?: number } | null;
};

const longestUserName = 19;

export function profileBuildingRoutes(store: Store) {
  store.happenings.on('registered', ({ memberId, measurements }) => {
    store.state.community.profiles[memberId] = {
      ...emptyProfile(memberId, store.now().toISOString()),
      ...measurements,
    };
  });

  /** What the member told while building the profile; the first weigh-in confirms the start. */
  function buildProfile(profile: Profile, body: Partial<NewProfile>) {
    const { targetWeight, medical, diet, consultantLedGroupProfile: group } = body;
    const started = Date.parse(String(group?.dateJoinedGroupUTC));
    const startWeight =
      Number(group?.weightAtStartOfGroup) > 0 ? Number(group?.weightAtStartOfGroup) : profile.currentWeight;
    Object.assign(profile, {
      medical: Number(medical ?? 0),
      diet: Number(diet ?? 0),
      currentJourney: {
        id: nextJourneyId(profile.id, profile.currentJourney),
        startWeight,
        targetWeight: Number(targetWeight) > 0 ? Number(targetWeight) : null,
        currentWeight: startWeight,
        startDateUTC: new Date(Number.isFinite(started) ? started : store.now().getTime()).toISOString(),
        startDetailsConfirmed: false,
      },
    } satisfies Partial<Profile>);
    const account = accountOf(store, profile.id);
    account.accountState |= completeFlag[account.memberType];
  }

  return new Hono<Env>()
    .get('/v1/incompleteprofiles/:id', (c) => {
      const saved =
        memberIn(c) === c.get('memberId') && store.state.community.incompleteProfiles[c.get('memberId')];
      return saved ? c.json({ data: saved }) : notFound(c);
    })
    .put('/v1/incompleteprofiles/', async (c) => {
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

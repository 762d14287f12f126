import { club, openAppAs, settle, type TestApp } from '@tests/harness';
import { getAccount, updateAccount } from '@/auth/account/accountActions';
import { restartJourney } from '@/auth/account/accountApiActions';
import { userAccountSelector } from '@/auth/account/accountSelectors';
import { AccessLevel, PrivacyType } from '@/auth/profile/privacy';
import { getPrivacySettings, requestProfile, updatePrivacySettings } from '@/auth/profile/profileActions';
import { getCurrentJourneySelector, getPrivacySelector } from '@/auth/profile/profileSelectors';
import { deleteGoal, getGoals, saveGoal } from '@/common/goals/goalActions';
import { ownGoalsSelector } from '@/common/goals/goalSelectors';
import { getCommunityGroupPosts } from '@/community/api/feedActions';
import { joinCommunityGroup } from '@/community/api/groupActions';
import { amendTargetWeight } from '@/weighin/weighInActions';
import type { AppThunk, RootState } from './types';

type Thunk = AppThunk<Promise<unknown>>;
type Case = {
  reading: Thunk;
  call: string;
  change: Thunk;
  seen: (state: RootState) => unknown;
  after: unknown;
};

const PROFILE = { reading: requestProfile(true), call: 'GET /community/v4/profiles/' };
const SWIMMERS = 204;
const newJourney = { startDateUTC: '2026-01-05', currentHeight: 165, startWeight: 91, targetWeight: 70 };

const cases: Record<string, Case> = {
  'a setting': {
    reading: getPrivacySettings(true),
    call: 'GET /privacy-settings',
    change: updatePrivacySettings({ privacySetting: PrivacyType.AWARDS, accessLevel: AccessLevel.PRIVATE }),
    seen: (state) => getPrivacySelector(state)?.[PrivacyType.AWARDS],
    after: AccessLevel.PRIVATE,
  },
  'a target weight': {
    ...PROFILE,
    change: amendTargetWeight(85),
    seen: (state) => getCurrentJourneySelector(state)?.targetWeight,
    after: 85,
  },
  'a new journey': {
    ...PROFILE,
    change: restartJourney(newJourney),
    seen: (state) => getCurrentJourneySelector(state)?.startWeight,
    after: 91,
  },
  'a unit': {
    reading: getAccount(true),
    call: 'GET /account/v2/accounts/',
    change: updateAccount({ weightUnit: 2 }),
    seen: (state) => userAccountSelector(state)?.weightUnit,
    after: 2,
  },
  'a joined group': {
    reading: getCommunityGroupPosts('early-swimmers'),
    call: 'GET /community-groups/early-swimmers',
    change: joinCommunityGroup(SWIMMERS),
    seen: (state) => state.entities.communityGroup?.[SWIMMERS]?.hasJoined,
    after: true,
  },
};

describe.each(Object.entries(cases))('%s', (_name, { reading, call, change, seen, after }) => {
  test.each([
    ['is read again', undefined],
    ['can’t be read again', { status: 500 }],
  ])('outlives an answer that was asked for before, and then %s', async (_outcome, failure) => {
    const { store } = await openAppAs('online');
    await store.dispatch(reading);
    const arrive = club.delayOnce(call);
    const early = store.dispatch(reading);
    await settle();

    const answerNext = club.holdOnce(call);
    const changing = store.dispatch(change);
    await settle();
    const shown: unknown[] = [];
    store.subscribe(() => shown.push(seen(store.getState())));
    arrive();
    await settle();
    answerNext(failure);
    await Promise.allSettled([early, changing]);
    await settle();
    expect(new Set([...shown, seen(store.getState())])).toEqual(new Set([after]));
  });
});

type Member = TestApp & { memberId: string };

test.each<[string, (member: Member) => Promise<unknown>, string[]]>([
  [
    'what was put into it and taken out since',
    async ({ store }) => {
      await store.dispatch(saveGoal('Swim'));
      await store.dispatch(deleteGoal('4'));
    },
    ['6', '3', '2', '1'],
  ],
  [
    'what a later answer brought',
    async ({ store, memberId }) => {
      club.state.community.goals[memberId]?.splice(1);
      await store.dispatch(getGoals(true));
    },
    ['4'],
  ],
])('a late list undoes nothing of %s', async (_what, change, after) => {
  const member = await openAppAs('group');
  const { dispatch, getState } = member.store;
  await dispatch(getGoals(true));
  const arrive = club.delayOnce('GET /goals');
  const early = dispatch(getGoals(true));
  await settle();
  await change(member);
  arrive();
  await early;
  expect(ownGoalsSelector(getState()).map(({ id }) => id)).toEqual(after);
});

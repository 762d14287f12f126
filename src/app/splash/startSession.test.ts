import {
  club,
  credentialsOf,
  GRANT,
  holdTime,
  openApp,
  openAppAs,
  phone,
  type Reply,
  settle,
} from '@tests/harness';
import { setActivityImportId } from '@/activity/activityImports';
import { getAccount } from '@/auth/account/accountActions';
import { AccountState, MemberType } from '@/auth/account/accountState';
import { isGuidelinesShown, setGuidelinesShown } from '@/auth/session/communityGuidelinesPreference';
import { clearRefreshToken } from '@/auth/session/refreshTokenStore';
import { giveUpSignIn, signIn } from '@/auth/signIn/signIn';
import { getMessage } from '@/messages/catalogue';
import { storage } from '@/platform/storage/storage';
import type { AppStore } from '@/store/buildStore';
import { startSession } from './startSession';

const DAY = 24 * 60 * 60 * 1000;
const { ONLINE_ALL_SET, ONLINE_PROFILE_COMPLETE, GROUP_ALL_SET, GROUP_PROFILE_COMPLETE } = AccountState;

type Situation = {
  isFirstLaunch?: boolean;
  renewal?: Reply;
  account?: Reply;
  /** What the club holds of the member, for the token and for the account. */
  standing?: { memberType: number; accountState: number };
  lastMember?: string;
  /** How far the phone's clock is behind. */
  clubAheadMs?: number;
};

/** The member signed in during an earlier run of the app, and left something behind. */
const start = async (situation: Situation, stored: string | null = 'refresh') => {
  const { isFirstLaunch, renewal, account, standing, lastMember, clubAheadMs = 0 } = situation;
  const earlier = await openAppAs('group');
  earlier.store.dispatch(setActivityImportId('import'));
  await earlier.store.save();
  await setGuidelinesShown();
  if (lastMember) await storage.set('store:lastMember', JSON.stringify({ id: lastMember }));
  if (isFirstLaunch) await storage.remove('initialLoad');
  if (!stored) await clearRefreshToken();
  Object.assign(club.state.account.accounts['10001'] ?? {}, standing);
  if (renewal) club.answer(GRANT, renewal);
  club.state.clock.aheadMs = clubAheadMs;
  if (account) club.answer('GET /account/v2/accounts/', account);
  const app = openApp();
  await settle();
  return { destination: await app.store.dispatch(startSession()), ...app };
};

const leftBehind = async ({ getState }: Pick<AppStore, 'getState'>) => [
  getState().activityImports.activityImportId,
  await isGuidelinesShown(),
];

const refuse: Reply = { status: 400, body: { error_description: 'invalid_grant' } };

test.each([
  ['on the first launch, whatever an earlier installation left behind', { isFirstLaunch: true }, 'refresh'],
  ['without a stored token', {}, null],
  ['when the identity server refuses the token', { renewal: refuse }, 'refresh'],
])('the landing page follows %s, and nothing of the member is left', async (_case, situation, stored) => {
  const { destination, store } = await start(situation, stored);
  expect(destination).toEqual({ to: 'landing' });
  expect(await leftBehind(store)).toEqual([null, false]);
});

test.each([
  ['10001', 'import'],
  ['10002', null],
])('member 10001 finds of what was saved for %s: %s', async (lastMember, importId) => {
  const { destination, store } = await start({ lastMember });
  expect(destination).toMatchObject({ to: 'tabs' });
  expect(store.getState().activityImports.activityImportId).toBe(importId);
});

test.each<[string, Situation]>([
  ['the identity server', { renewal: 'offline' }],
  ['the account service', { account: 'offline' }],
  ['an account service with too much to do', { account: { status: 429 } }],
])('without an answer from %s nobody is signed out', async (_case, situation) => {
  await expect(start(situation)).rejects.toThrow();
});

test.each([
  [MemberType.GROUP, GROUP_PROFILE_COMPLETE, { to: 'tabs' }, 'group'],
  [MemberType.ONLINE, ONLINE_PROFILE_COMPLETE, { to: 'tabs' }, 'online'],
  [MemberType.GROUP, 0, { to: 'statusCheck', isGroupMember: true, isOnlineMember: false }, 'group'],
  [MemberType.ONLINE, 0, { to: 'statusCheck', isGroupMember: false, isOnlineMember: true }, 'online'],
])('member type %i with the account state %i goes on to %j', async (memberType, accountState, next, type) => {
  const { destination, store } = await start({ standing: { memberType, accountState } });
  expect(destination).toMatchObject(next);
  expect(store.getState().app.accountType).toBe(type);
});

test.each<[string, Situation]>([
  ['of neither kind', { standing: { memberType: 5, accountState: 0 } }],
  ['that the service refuses', { account: { status: 403 } }],
])('an account %s is signed out and starts over', async (_case, situation) => {
  const { destination, store } = await start(situation);
  expect(destination).toEqual({ to: 'splash' });
  expect(store.getState().authentication.accessToken).toBeNull();
});

test.each([
  ['fast', -DAY],
  ['slow', DAY],
])(
  'a clock that is a day %s is told; once it is right, the member is in again',
  async (_case, clubAheadMs) => {
    const { destination, store } = await start({ clubAheadMs });
    expect(destination).toEqual({ to: 'landing' });
    expect(phone.alerts()).toMatchObject([
      { title: getMessage('enterCredentials.errors.jwtNotActive.title') },
    ]);
    expect(await leftBehind(store)).toEqual(['import', true]);

    club.state.clock.aheadMs = 0;
    expect(await openApp().store.dispatch(startSession())).toMatchObject({ to: 'tabs' });
  },
);

test.each([
  ['the same member finds what was left', 'group', ['import', true]],
  ['another one finds none of it', 'online', [null, false]],
] as const)('who logs in after a start with a wrong clock: %s', async (_who, member, found) => {
  const { store, navigation } = await start({ clubAheadMs: DAY });
  club.state.clock.aheadMs = 0;
  await store.dispatch(signIn(credentialsOf(member), { getMessage, ...navigation }));
  expect(await leftBehind(store)).toEqual(found);
});

test('a login that is given up after a start with a wrong clock leaves nothing for whoever comes next', async () => {
  const { store, navigation } = await start({ clubAheadMs: DAY });
  club.answerOnce(GRANT, 'hangs');
  void store.dispatch(signIn(credentialsOf('online'), { getMessage, ...navigation }));
  await settle();
  await store.dispatch(giveUpSignIn());
  expect(await leftBehind(store)).toEqual([null, false]);
});

test('a wrong clock in the middle of a run leaves nobody half signed in', async () => {
  const { store } = await openAppAs('group');
  club.state.clock.aheadMs = DAY;
  expect(await store.dispatch(startSession())).toEqual({ to: 'landing' });
  expect(store.getState()).toMatchObject({ authentication: { accessToken: null }, lastMember: { id: null } });
});

test.each([
  'GET /account/v2/accounts/',
  'GET /community/v4/profiles/',
  'GET /account/v1/accounts/me/group-membership-details',
])('%s, never answered, keeps nobody waiting for more than ten seconds', async (call) => {
  await openAppAs('group');
  const { store } = openApp();
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  club.answerOnce(call, 'hangs');
  // Over before the wait is, as for a phone that was pocketed meanwhile.
  club.state.identity.tokenLifetimeSeconds = 5;
  // Each change takes a moment to draw.
  store.subscribe(() => void jest.advanceTimersByTime(1));
  const started = store.dispatch(startSession());
  await settle();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await started).toMatchObject({ to: 'tabs' });
});

test.each([
  ['an online member whose group membership is still valid', 'online', GROUP_ALL_SET | ONLINE_ALL_SET],
  ['an online member whose membership ran out', 'online', ONLINE_PROFILE_COMPLETE],
  ['a group member whose membership ran out', 'group', GROUP_PROFILE_COMPLETE],
] as const)('%s stays signed in when the token is renewed', async (_who, member, accountState) => {
  const { memberId } = await openAppAs(member);
  Object.assign(club.state.account.accounts[memberId] ?? {}, { accountState });
  club.state.identity.tokenLifetimeSeconds = 5;
  const { store } = openApp();
  const pass = holdTime();
  await store.dispatch(startSession());
  pass(6000);
  await store.dispatch(getAccount(true));
  expect(store.getState().authentication.accessToken).toBeTruthy();
});

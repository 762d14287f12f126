import { club, GRANT, grantOf, openApp, openAppAs, phone, type Reply, settle } from '@tests/harness';
import { setActivityImportId } from '@/activity/activityImports';
import { AccountState, MemberType } from '@/auth/account/accountState';
import { isGuidelinesShown, setGuidelinesShown } from '@/auth/session/communityGuidelinesPreference';
import { clearRefreshToken, hasRefreshToken } from '@/auth/session/refreshTokenStore';
import { getMessage } from '@/messages/catalogue';
import { storage } from '@/platform/storage/storage';
import type { AppStore } from '@/store/buildStore';
import { startSession } from './startSession';

const { ONLINE_PROFILE_COMPLETE, GROUP_PROFILE_COMPLETE } = AccountState;

type Situation = { isFirstLaunch?: boolean; renewal?: Reply; account?: Reply; lastMember?: string };

/** The member signed in during an earlier run of the app, and left something behind. */
const start = async (situation: Situation, stored: string | null = 'refresh') => {
  const { isFirstLaunch, renewal, account, lastMember } = situation;
  const earlier = await openAppAs('group');
  earlier.store.dispatch(setActivityImportId('import'));
  await earlier.store.save();
  await setGuidelinesShown();
  if (lastMember) await storage.set('store:lastMember', JSON.stringify({ id: lastMember }));
  if (isFirstLaunch) await storage.remove('initialLoad');
  if (!stored) await clearRefreshToken();
  if (renewal) club.answer(GRANT, renewal);
  if (account) club.answer('GET /account/v2/accounts/', account);
  const { store } = openApp();
  await settle();
  return { destination: await store.dispatch(startSession()), store };
};

const leftBehind = async ({ getState }: Pick<AppStore, 'getState'>) => [
  getState().activityImports.activityImportId,
  await isGuidelinesShown(),
];

const refuse: Reply = { status: 400, body: { error_description: 'invalid_grant' } };
const accountWith = (fields: object): Reply => ({
  body: { data: { ...club.state.account.accounts['10001'], ...fields } },
});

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
  const { destination, store } = await start({ account: accountWith({ memberType, accountState }) });
  expect(destination).toMatchObject(next);
  expect(store.getState().app.accountType).toBe(type);
});

test.each([
  ['of neither kind', accountWith({ memberType: 5, accountState: 0 })],
  ['that the service refuses', { status: 403 }],
])('an account %s is signed out and starts over', async (_case, account) => {
  const { destination, store } = await start({ account });
  expect(destination).toEqual({ to: 'splash' });
  expect(store.getState().authentication.accessToken).toBeNull();
});

test('a wrong clock is told, and leads to the landing page', async () => {
  const { store } = await openAppAs('group');
  club.answerAll(grantOf({ iat: 1 }));
  expect(await store.dispatch(startSession())).toEqual({ to: 'landing' });
  expect(phone.alerts()).toMatchObject([{ title: getMessage('enterCredentials.errors.jwtNotActive.title') }]);
  expect(await hasRefreshToken()).toBeNull();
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
  // Each change takes a moment to draw.
  store.subscribe(() => void jest.advanceTimersByTime(1));
  const started = store.dispatch(startSession());
  await settle();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await started).toMatchObject({ to: 'tabs' });
});

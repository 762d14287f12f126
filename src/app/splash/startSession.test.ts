import { club, GRANT, openApp, openAppAs, type Reply } from '@tests/harness';
import { AccountState, MemberType } from '@/auth/account/accountState';
import { clearRefreshToken } from '@/auth/session/refreshTokenStore';
import { storage } from '@/platform/storage/storage';
import { startSession } from './startSession';

const { ONLINE_PROFILE_COMPLETE, GROUP_PROFILE_COMPLETE } = AccountState;

type Situation = { isFirstLaunch?: boolean; renewal?: Reply; account?: Reply };

/** The member signed in during an earlier run of the app. */
const start = async ({ isFirstLaunch, renewal, account }: Situation, stored: string | null = 'refresh') => {
  await openAppAs('group');
  if (isFirstLaunch) await storage.remove('initialLoad');
  if (!stored) await clearRefreshToken();
  if (renewal) club.answer(GRANT, renewal);
  if (account) club.answer('GET /account/v2/accounts/', account);
  const { store } = openApp();
  return { destination: await store.dispatch(startSession()), store };
};

const refuse: Reply = { status: 400, body: { error_description: 'invalid_grant' } };
const accountWith = (fields: object): Reply => ({
  body: { data: { ...club.state.account.accounts['10001'], ...fields } },
});

test.each([
  ['on the first launch, whatever an earlier installation left behind', { isFirstLaunch: true }, 'refresh'],
  ['without a stored token', {}, null],
  ['when the identity server refuses the token', { renewal: refuse }, 'refresh'],
])('the landing page follows %s', async (_case, situation, stored) => {
  expect((await start(situation, stored)).destination).toEqual({ to: 'landing' });
});

test.each<[string, Situation]>([
  ['the identity server', { renewal: 'offline' }],
  ['the account service', { account: 'offline' }],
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

test('an account of neither kind is signed out and starts over', async () => {
  const { destination, store } = await start({ account: accountWith({ memberType: 5, accountState: 0 }) });
  expect(destination).toEqual({ to: 'splash' });
  expect(store.getState().authentication.accessToken).toBeNull();
});

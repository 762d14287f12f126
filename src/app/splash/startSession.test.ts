import { AccountState, MemberType } from '@/auth/account/accountState';
import { IdentityError } from '@/auth/identity/identityError';
import { setAuthTokens } from '@/auth/session/authentication';
import { registryKeys } from '@/gateway/gatewayIds';
import { serviceRegistry } from '@/gateway/serviceRegistry';
import { testToken } from '../../../tests/testToken';
import { createStoreInstance } from '../store';
import { startSession } from './startSession';

// Its library has no native half here.
jest.mock('@/platform/push/push', () => ({ clearPushToken: async () => undefined }));

let mockRefreshToken: string | null = 'refresh';
jest.mock('@/auth/session/refreshTokenStore', () => ({
  hasRefreshToken: async () => mockRefreshToken,
  clearRefreshToken: async () => true,
}));

const { ONLINE_PROFILE_COMPLETE, GROUP_PROFILE_COMPLETE } = AccountState;

const start = async ({
  isFirstLaunch = false,
  renewal = async (): Promise<unknown> => ({ access_token: 'new' }),
  account = {},
}: {
  isFirstLaunch?: boolean;
  renewal?: () => Promise<unknown>;
  account?: object | Error;
}) => {
  const store = createStoreInstance(() => undefined);
  serviceRegistry.setValue(registryKeys.AUTHENTICATION_HELPER, {
    getInitialLoad: async () => isFirstLaunch,
    useRefreshToken: async () => {
      const renewed = await renewal();
      if (renewed) store.dispatch(setAuthTokens(testToken()));
      return renewed;
    },
    endSession: () => undefined,
  });
  const gateway = {
    get: async (path: string) => {
      if (account instanceof Error) throw account;
      return { data: { id: 7, ...(path.startsWith('/accounts') && account) } };
    },
  };
  for (const key of Object.values(registryKeys)) {
    if (key.startsWith('gateway_')) serviceRegistry.setValue(key, gateway);
  }
  return { destination: await store.dispatch(startSession()), store };
};

beforeEach(() => {
  mockRefreshToken = 'refresh';
});

const refuse = () => Promise.reject(new IdentityError('refused', 'invalid_grant'));
const fallSilent = () => Promise.reject(new IdentityError('unreachable', 'Network request failed'));

test.each([
  ['on the first launch, whatever an earlier installation left behind', { isFirstLaunch: true }, 'refresh'],
  ['without a stored token', {}, null],
  ['when the identity server refuses the token', { renewal: refuse }, 'refresh'],
])('the landing page follows %s', async (_case, situation, stored) => {
  mockRefreshToken = stored;
  expect((await start(situation)).destination).toEqual({ to: 'landing' });
});

test.each([
  ['the identity server', { renewal: fallSilent }],
  ['the account service', { account: new Error('Network Error') }],
])('without an answer from %s nobody is signed out', async (_case, situation) => {
  await expect(start(situation)).rejects.toThrow();
});

test.each([
  [MemberType.GROUP, GROUP_PROFILE_COMPLETE, { to: 'tabs' }, 'group'],
  [MemberType.ONLINE, ONLINE_PROFILE_COMPLETE, { to: 'tabs' }, 'online'],
  [MemberType.GROUP, 0, { to: 'statusCheck', isGroupMember: true, isOnlineMember: false }, 'group'],
  [MemberType.ONLINE, 0, { to: 'statusCheck', isGroupMember: false, isOnlineMember: true }, 'online'],
])('member type %i with the account state %i goes on to %j', async (memberType, accountState, next, type) => {
  const { destination, store } = await start({ account: { memberType, accountState } });
  expect(destination).toMatchObject(next);
  expect(store.getState().app.accountType).toBe(type);
});

test('an account of neither kind is signed out and starts over', async () => {
  const { destination, store } = await start({ account: { memberType: 5, accountState: 0 } });
  expect(destination).toEqual({ to: 'splash' });
  expect(store.getState().authentication.accessToken).toBeNull();
});

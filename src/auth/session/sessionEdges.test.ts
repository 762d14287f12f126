import { act } from '@testing-library/react-native';
import { club, credentialsOf, openApp, openAppAs, phone, settle } from '@tests/harness';
import { startSession } from '@/app/splash/startSession';
import { kindOf } from '@/gateway/GatewayError';
import { gatewayIds } from '@/gateway/gatewayIds';
import { apiGet } from '@/gateway/requests';
import type { AppThunk } from '@/store/types';
import { useWrite } from '@/ui/loading/useWrite';
import { getAccount, updateAccount } from '../account/accountActions';
import { getGroupMembershipDetails } from '../account/groupAccountActions';
import { hasRefreshToken } from './refreshTokenStore';
import { logoutUser } from './sessionActions';

afterEach(() => jest.useRealTimers());

test.each([
  ['good', 0],
  ['expired', 24],
])('signing out with a token that is %s ends the session at the service', async (_name, hours) => {
  const { store, helper } = await openAppAs('group');
  const refresh_token = await hasRefreshToken();
  jest.useFakeTimers({
    now: Date.now() + hours * 3_600_000,
    advanceTimers: true,
    doNotFake: ['setImmediate'],
  });
  await store.dispatch(logoutUser());
  await settle();
  expect(club.state.identity.sessions).toEqual({});
  await expect(helper.getPartingToken(refresh_token ?? '')).rejects.toMatchObject({ kind: 'refused' });
  expect([await hasRefreshToken(), store.getState().authentication.accessToken]).toEqual([null, null]);
});

test.each<[string, AppThunk<Promise<unknown>>]>([
  ['by their id', getGroupMembershipDetails()],
  ['by their token', apiGet('test/READ', gatewayIds.GATEWAY_ACCOUNT_AUTH, '/accounts/me')],
])(
  'what is asked %s once the member has gone is stale: not sent, and no second sign-out',
  async (_name, ask) => {
    const { store, navigation } = await openAppAs('group');
    await store.dispatch(logoutUser());
    await settle();
    club.forgetRequests();
    expect(await store.dispatch(ask).catch(kindOf)).toBe('stale');
    await settle();
    expect([club.calls(), navigation.goToSingleScreen.mock.calls]).toEqual([[], []]);
  },
);

test('a connection that drops after the member has gone is stale, too', async () => {
  const { store } = await openAppAs('group');
  club.answer('GET /accounts', () => store.dispatch(logoutUser()).then(() => 'offline'));
  expect(await store.dispatch(getAccount(true)).catch(kindOf)).toBe('stale');
});

test('a late refusal of one session leaves the same member’s next one alone', async () => {
  const { store, helper } = await openAppAs('group');
  const refuse = club.holdOnce('GET /accounts');
  const answer = store.dispatch(getAccount(true)).catch(kindOf);
  await settle();
  await store.dispatch(logoutUser());
  await helper.login(credentialsOf('group'));
  refuse({ status: 401 });
  expect(await answer).toBe('stale');
  await settle();
  expect(await hasRefreshToken()).not.toBeNull();
});

test('what one session has saved is told as no failure in the same member’s next one', async () => {
  const { store, helper, renderHook } = await openAppAs('group');
  const arrive = club.delayOnce('PATCH /accounts');
  const { result } = renderHook(() => useWrite(() => updateAccount({ pushOptOut: 0 })));
  act(() => result.current.run());
  await settle();
  await act(() => store.dispatch(logoutUser()));
  await act(() => helper.login(credentialsOf('group')));
  arrive();
  await settle();
  expect(store.getState().plannerNative.bannerInfo.showBanner).toBe(false);
});

test.each([{}, null, { token_endpoint: 'http://localhost:4010/nowhere' }])(
  'a discovery answer of %j is not kept',
  async (body) => {
    const { helper } = openApp();
    club.answerOnce('openid-configuration', { body });
    expect(await helper.login(credentialsOf('group'))).toMatchObject({ isSignedIn: false });
    expect(await helper.login(credentialsOf('group'))).toEqual({ isSignedIn: true });
  },
);

test('a start without the membership details is reported as such', async () => {
  const { store } = await openAppAs('group');
  await store.dispatch({ type: 'appActions/LOGOUT_USER' });
  club.answer('group-membership-details', { status: 500 });
  await expect(store.dispatch(startSession())).rejects.toThrow('500');
  expect(phone.reports()).toEqual(['Error getting groupMemberShipDetails']);
});

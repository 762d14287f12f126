import { club, openAppAs, type Reply } from '@tests/harness';
import { secureStore } from '@/platform/storage/secureStore';
import { connectionChange } from '@/store/slices/network';
import { REGISTER_DEVICE_ID } from '../device/appSlice';
import { hasRefreshToken } from './refreshTokenStore';
import { clearUserData } from './sessionActions';

const REMOVAL = 'DELETE /message/v2/devices/d1';
const REVOCATION = 'POST /account-site/revocation';

const signedIn = async (removal: Reply) => {
  const session = await openAppAs('group');
  club.answer(REMOVAL, removal);
  session.store.dispatch({ type: REGISTER_DEVICE_ID, payload: { deviceId: 'd1', pushToken: 'p' } });
  session.store.dispatch(connectionChange({ isConnected: false }));
  return session;
};

it.each<[string, Reply]>([
  ['the device is removed', { status: 204 }],
  ['the device can’t be removed', { status: 500 }],
  ['there is no connection', 'offline'],
  ['the service doesn’t answer', 'hangs'],
])('leaves nothing of the member when %s', async (_case, removal) => {
  const { store } = await signedIn(removal);
  const { accessToken } = store.getState().authentication;
  jest.useFakeTimers();
  const done = Promise.all([store.dispatch(clearUserData()), store.dispatch(clearUserData())]);
  await jest.advanceTimersByTimeAsync(5000);
  await done;
  expect(club.requests().map(({ call, token }) => [call, token])).toEqual([
    [REMOVAL, accessToken],
    [REVOCATION, accessToken],
  ]);
  await expect(hasRefreshToken()).resolves.toBeNull();
  const { authentication, app, network } = store.getState();
  expect([authentication.accessToken, app.deviceId, network.isConnected]).toEqual([null, null, true]);
});

it('empties the store also when the phone won’t give up the refresh token', async () => {
  const { store } = await signedIn({ status: 204 });
  const full = new Error('keychain');
  jest.mocked(secureStore.remove).mockRejectedValueOnce(full).mockRejectedValueOnce(full);
  jest.mocked(secureStore.write).mockRejectedValueOnce(full);
  await store.dispatch(clearUserData());
  expect(store.getState().authentication.accessToken).toBeNull();
});

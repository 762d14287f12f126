import { club, openAppAs, settle } from '@tests/harness';
import { getToken, requestPermission } from '@/platform/push/push';
import { registerForPushNotifications } from './deviceRegistration';

test('a phone is registered once, though its question sends the app to the background and back', async () => {
  const { store } = await openAppAs('group');
  jest.mocked(getToken).mockResolvedValue('token');
  let allow = (_isAllowed: boolean) => {};
  jest
    .mocked(requestPermission)
    .mockResolvedValue(true)
    .mockReturnValueOnce(
      new Promise((resolve) => {
        allow = resolve;
      }),
    );
  const asked = store.dispatch(registerForPushNotifications());
  const back = store.dispatch(registerForPushNotifications());
  allow(true);
  await Promise.all([asked, back]);
  await settle();
  expect(club.calls('PUT /message/v2/devices')).toHaveLength(1);
});

import { club, holdTime, openAppAs, settle } from '@tests/harness';
import { getToken, requestPermission } from '@/platform/push/push';
import { registerForPushNotifications } from './deviceRegistration';

test.each([
  ['at once', 0],
  ['after a while', 15_000],
])(
  'a phone whose question is answered %s is registered once, though it sends the app away and back',
  async (_when, thinking) => {
    const { store } = await openAppAs('group');
    const pass = holdTime();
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
    pass(thinking);
    const back = store.dispatch(registerForPushNotifications());
    allow(true);
    await Promise.all([asked, back]);
    await settle();
    expect(club.calls('PUT /message/v2/devices')).toHaveLength(1);
  },
);

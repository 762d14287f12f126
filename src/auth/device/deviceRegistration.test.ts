/*
 * Checks that asking twice for push notifications sends one registration, and that a hanging one
 * is retried after a minute. Both tests count the PUT requests that reach the simulated gateway
 * while the clock is moved by hand.
 */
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
    // Replaced by the promise's own resolve below, which lets the test decide when the member
    // answers. Only the first question waits; a further one is answered yes at once.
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

test('a registration that is never answered is sent again after a minute, but not before', async () => {
  const { store } = await openAppAs('group');
  jest.mocked(requestPermission).mockResolvedValue(true);
  jest.mocked(getToken).mockResolvedValue('token');
  club.answerOnce('PUT /message/v2/devices', 'hangs');
  const pass = holdTime();
  // The calls fall at 0, 59,000 and 60,000 ms. The first hangs, the second is held back and the
  // third goes out, which makes two requests.
  for (const wait of [0, 59_000, 1000]) {
    pass(wait);
    await store.dispatch(registerForPushNotifications());
    await settle();
  }
  expect(club.calls('PUT /message/v2/devices')).toHaveLength(2);
  expect(store.getState().app.pushToken).toBe('token');
});

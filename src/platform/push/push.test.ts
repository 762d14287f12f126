import * as Messaging from '@react-native-firebase/messaging';
import * as Notifications from 'expo-notifications';
import { isiOS } from '../system/platformFlags';
import { getToken, onTokenRefresh, requestPermission, takeLaunchPush } from './push';

let mockPermission = 'undetermined';
let mockLaunch = 'first';
const mockAsk = jest.fn(async () => 'messaging');

jest.unmock('./push');
jest.mock('@/config/buildConfig', () => ({ HAS_PUSH_SERVICE: true }));
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: jest.fn(),
  getToken: () => mockAsk(),
  onTokenRefresh: jest.fn(),
  getInitialNotification: async () => ({ messageId: mockLaunch, data: { of: mockLaunch } }),
}));
jest.mock('expo', () => ({ requireNativeModule: () => ({ getDevicePushTokenAsync: () => mockAsk() }) }));
jest.mock('expo-notifications', () => ({
  AndroidImportance: {},
  setNotificationChannelAsync: jest.fn(),
  getPermissionsAsync: async () => ({ status: mockPermission }),
  requestPermissionsAsync: jest.fn(async () => ({ status: 'granted' })),
  addPushTokenListener: jest.fn(),
  getLastNotificationResponse: () => ({
    notification: { request: { identifier: mockLaunch, content: { data: { of: mockLaunch } } } },
  }),
  clearLastNotificationResponse: () => {},
}));

const announce = (token: string) =>
  isiOS
    ? jest.mocked(Messaging.onTokenRefresh).mock.lastCall?.[1](token)
    : jest.mocked(Notifications.addPushTokenListener).mock.lastCall?.[0]({ type: 'android', data: token });

test("the token is the messaging service's on both phones, and only a new one is news", async () => {
  const listener = jest.fn();
  onTokenRefresh(listener);
  expect(await getToken()).toBe('messaging');
  announce('messaging');
  announce('new');
  expect(listener.mock.calls).toEqual([['new']]);
});

test('a request for the token that fails doesn’t bar the next', async () => {
  mockAsk.mockRejectedValueOnce(new Error('SERVICE_NOT_AVAILABLE'));
  expect([await getToken(), await getToken()]).toEqual([null, 'messaging']);
});

test('Android gets a channel, without which it would not ask', async () => {
  expect(await requestPermission()).toBe(true);
  expect(Notifications.setNotificationChannelAsync).toHaveBeenCalledTimes(isiOS ? 0 : 1);
});

test('once asked, the member is left alone, and may still decide in the settings', async () => {
  await requestPermission();
  for (const [permission, isAllowed] of [
    ['denied', false],
    ['granted', true],
  ] as const) {
    mockPermission = permission;
    expect(await requestPermission()).toBe(isAllowed);
  }
  expect(Notifications.requestPermissionsAsync).toHaveBeenCalledTimes(1);
});

test('a launch’s message that the phone hands out again is no news', async () => {
  const taken = [await takeLaunchPush(), await takeLaunchPush()];
  mockLaunch = 'second';
  expect([...taken, await takeLaunchPush()]).toEqual([{ of: 'first' }, undefined, { of: 'second' }]);
});

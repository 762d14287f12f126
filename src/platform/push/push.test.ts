import * as Messaging from '@react-native-firebase/messaging';
import * as Notifications from 'expo-notifications';
import { isiOS } from '../system/platformFlags';
import { getToken, onTokenRefresh, requestPermission } from './push';

jest.unmock('./push');
jest.mock('@/config/buildConfig', () => ({ HAS_PUSH_SERVICE: true }));
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: jest.fn(),
  getToken: async () => 'messaging',
  onTokenRefresh: jest.fn(),
}));
jest.mock('expo-notifications', () => ({
  AndroidImportance: {},
  setNotificationChannelAsync: jest.fn(),
  requestPermissionsAsync: async () => ({ status: 'granted' }),
  getDevicePushTokenAsync: async () => ({
    data: require('react-native').Platform.OS === 'ios' ? 'apple' : 'messaging',
  }),
  addPushTokenListener: jest.fn(),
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

test('Android gets a channel, without which it would not ask', async () => {
  expect(await requestPermission()).toBe(true);
  expect(Notifications.setNotificationChannelAsync).toHaveBeenCalledTimes(isiOS ? 0 : 1);
});

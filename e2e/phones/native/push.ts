import type { Fake } from '../phone/device';
import { granted } from '../phone/expoObjects';

const silent = [
  'ExpoBackgroundNotificationTasksModule',
  'ExpoBadgeModule',
  'ExpoNotificationCategoriesModule',
  'ExpoNotificationChannelGroupManager',
  'ExpoNotificationChannelManager',
  'ExpoNotificationPresenter',
  'ExpoNotificationScheduler',
  'ExpoNotificationsHandlerModule',
  'ExpoTopicSubscriptionModule',
  'NotificationsServerRegistrationModule',
];

export default (({ model }) => ({
  expoModules: {
    ...Object.fromEntries(silent.map((name) => [name, {}])),
    ExpoNotificationsEmitter: { getLastNotificationResponse: () => null },
    ExpoNotificationPermissionsModule: { getPermissionsAsync: granted, requestPermissionsAsync: granted },
    ExpoPushTokenManager: { getDevicePushTokenAsync: async () => `${model.platform}-device-token` },
  },
})) satisfies Fake;

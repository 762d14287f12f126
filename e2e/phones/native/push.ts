import type { Fake } from '../phone/device';
import { granted } from '../phone/expoObjects';
import { ask } from './permissions';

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

export default ((host) => {
  const { disk, model, problems } = host;
  const notYet = async () => ({
    // Android can't tell a refusal from a question that was never put.
    status: model.platform === 'android' ? 'denied' : 'undetermined',
    granted: false,
    canAskAgain: true,
    expires: 'never',
  });
  let hasAsked = false;
  const requestPermissionsAsync = async () => {
    if (hasAsked) problems.push('The member is asked about push messages twice in one run');
    hasAsked = true;
    disk('push').set('permission', 'granted');
    return ask(host)();
  };
  // Android keeps a tapped message with the app's process, and with what the member returns to.
  let launch = disk('launch').get('push');
  const getLastNotificationResponse = () => {
    const content = { data: { notificationId: launch } };
    return launch ? { notification: { request: { identifier: launch, content } } } : null;
  };
  const clearLastNotificationResponse = () => {
    launch = undefined;
  };
  let isServiceReached = model.platform === 'ios';
  /** The messaging service's first answer on Android is a failure, as on a bad line. */
  const getDevicePushTokenAsync = async () => {
    const isFailing = !isServiceReached;
    isServiceReached = true;
    if (isFailing) throw new Error('Fetching the token failed: SERVICE_NOT_AVAILABLE');
    return `${model.platform}-device-token`;
  };
  return {
    expoModules: {
      ...Object.fromEntries(silent.map((name) => [name, {}])),
      ExpoNotificationsEmitter: { getLastNotificationResponse, clearLastNotificationResponse },
      ExpoNotificationPermissionsModule: {
        getPermissionsAsync: () => (disk('push').has('permission') ? granted() : notYet()),
        requestPermissionsAsync,
      },
      ExpoPushTokenManager: { getDevicePushTokenAsync },
    },
  };
}) satisfies Fake;

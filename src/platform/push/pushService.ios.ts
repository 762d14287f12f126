import {
  deleteToken,
  getInitialNotification,
  getMessaging,
  getToken,
  onNotificationOpenedApp,
  onTokenRefresh,
} from '@react-native-firebase/messaging';
import { HAS_PUSH_SERVICE } from '@/config/buildConfig';
import type { PushService } from './pushService';

/** The phone's own token is Apple's, which the club's services can't use; the messaging library trades it in. */
const messaging: PushService = {
  getToken: () => getToken(getMessaging()),
  deleteToken: () => deleteToken(getMessaging()),
  onToken: (listener) => onTokenRefresh(getMessaging(), listener),
  // The library keeps every tap as the launch's, and raises the launch's here as well: who takes it acts on it.
  onOpened: (listener) =>
    onNotificationOpenedApp(getMessaging(), async ({ data }) => {
      if (await getInitialNotification(getMessaging())) listener(data ?? {});
    }),
  takeLaunchPush: async () => {
    const message = await getInitialNotification(getMessaging());
    return message?.data && { id: message.messageId, data: message.data };
  },
};

/** The library throws at every call in a build without its settings. */
const none: PushService = {
  getToken: async () => null,
  deleteToken: async () => {},
  onToken: () => () => {},
  onOpened: () => () => {},
  takeLaunchPush: async () => undefined,
};

export const pushService = HAS_PUSH_SERVICE ? messaging : none;

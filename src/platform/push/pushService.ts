import { requireNativeModule } from 'expo';
import * as Notifications from 'expo-notifications';

/** The data record of a push message. */
export type PushData = Record<string, unknown>;

/** The id is the messaging service's; a browser's messages have none. */
export type PushMessage = { id?: string; data: PushData };

/** What differs between the systems that carry push messages. Listeners come with the way to remove them. */
export type PushService = {
  getToken: () => Promise<string | null>;
  deleteToken: () => Promise<void>;
  onToken: (listener: (token: string) => void) => () => void;
  onOpened: (listener: (data: PushData) => void) => () => void;
  /** Answers once a run: the message is forgotten afterwards. */
  takeLaunchPush: () => Promise<PushMessage | undefined>;
};

type TokenManager = { getDevicePushTokenAsync: () => Promise<string> };

const dataOf = ({ notification }: Notifications.NotificationResponse) =>
  notification.request.content.data ?? {};

/** Android's own token is the messaging service's. */
export const pushService: PushService = {
  // The library's own function keeps a request that has failed, and answers with it until the next start.
  getToken: () => requireNativeModule<TokenManager>('ExpoPushTokenManager').getDevicePushTokenAsync(),
  deleteToken: () => Notifications.unregisterForNotificationsAsync(),
  onToken: (listener) => {
    const subscription = Notifications.addPushTokenListener(({ data }) => listener(String(data)));
    return () => subscription.remove();
  },
  onOpened: (listener) => {
    const subscription = Notifications.addNotificationResponseReceivedListener((response) => {
      // Or it would pass for the launch's at the next sign-in.
      Notifications.clearLastNotificationResponse();
      listener(dataOf(response));
    });
    return () => subscription.remove();
  },
  takeLaunchPush: async () => {
    const response = Notifications.getLastNotificationResponse();
    if (!response) return undefined;
    Notifications.clearLastNotificationResponse();
    return { id: response.notification.request.identifier, data: dataOf(response) };
  },
};

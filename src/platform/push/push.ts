import * as Notifications from 'expo-notifications';
import { debugLog } from '../reporting/debugLog';

const log = debugLog('PushNotificationHelper');

let lastToken: string | null = null;
let isAsking = false;

/** Asks the member, unless they have answered before. */
export const requestPermission = async (): Promise<boolean> => {
  const { status } = await Notifications.requestPermissionsAsync();
  return status === 'granted';
};

/** This phone's address for push messages, or nothing when the service has none for it. */
export const getToken = async (): Promise<string | null> => {
  isAsking = true;
  try {
    const { data } = await Notifications.getDevicePushTokenAsync();
    lastToken = String(data);
    return lastToken;
  } catch (error) {
    log('Unable to get a push notification token', error);
    return null;
  } finally {
    isAsking = false;
  }
};

export const clearPushToken = async (): Promise<void> => {
  lastToken = null;
  try {
    await Notifications.unregisterForNotificationsAsync();
  } catch (error) {
    log('Unable to delete a push notification token', error);
  }
};

/** Tells when the service gives this phone a new address by itself. */
export const onTokenRefresh = (listener: (token: string) => void): { remove: () => void } =>
  Notifications.addPushTokenListener(({ data }) => {
    const token = String(data);
    // Asking for the token raises the event too.
    if (isAsking || token === lastToken) return;
    lastToken = token;
    listener(token);
  });

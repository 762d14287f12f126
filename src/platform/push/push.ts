import { debugLog } from '../reporting/debugLog';
import { storage } from '../storage/storage';
import { type PushData, pushService } from './pushService';

export { getPermissionStatus, requestPermission } from './pushPermission';
export type { PushData };

const log = debugLog('PushNotificationHelper');

const LAUNCH_KEY = 'launchPush';

let lastToken: string | null = null;
let isAsking = false;

/** This phone's address for push messages, or nothing when the service has none for it. */
export const getToken = async (): Promise<string | null> => {
  isAsking = true;
  try {
    lastToken = await pushService.getToken();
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
    await pushService.deleteToken();
  } catch (error) {
    log('Unable to delete a push notification token', error);
  }
};

/** Tells when the service gives this phone a new address by itself. */
export const onTokenRefresh = (listener: (token: string) => void): { remove: () => void } => ({
  remove: pushService.onToken((token) => {
    // Asking for the token raises the event too.
    if (isAsking || token === lastToken) return;
    lastToken = token;
    listener(token);
  }),
});

/** Tells of each message that the member taps while the app is running. */
export const onPushOpened = (listener: (data: PushData) => void): { remove: () => void } => ({
  remove: pushService.onOpened(listener),
});

/** The message whose tap started the app; only the first to ask gets it. Never rejects. */
export const takeLaunchPush = async (): Promise<PushData | undefined> => {
  try {
    const message = await pushService.takeLaunchPush();
    if (!message?.id) return message?.data;
    // Phones hand it out again after a restart, and Android when the member returns to an app that it had ended.
    if (message.id === (await storage.get(LAUNCH_KEY))) return undefined;
    await storage.set(LAUNCH_KEY, message.id);
    return message.data;
  } catch (error) {
    log('Unable to read the launch notification', error);
    return undefined;
  }
};

import * as Notifications from 'expo-notifications';
import { messagesEn } from '@/messages/plainMessages';
import { isAndroid } from '../system/platformFlags';

export type PermissionStatus = 'granted' | 'denied' | 'undetermined';

/** Also named in app.json, as the one for messages that name none. */
const CHANNEL = 'default';

let hasAsked = false;

/**
 * Asks the member, once a run at most: on Android the question sends the app to the background and back, even
 * when there is nothing to ask, and coming back is when the app wants to know again.
 */
export const requestPermission = async (): Promise<boolean> => {
  // Android asks nobody, and shows nothing, for an app without a channel.
  if (isAndroid) {
    await Notifications.setNotificationChannelAsync(CHANNEL, {
      name: messagesEn.pushChannelName,
      importance: Notifications.AndroidImportance.DEFAULT,
    });
  }
  if ((await getPermissionStatus()) === 'granted') return true;
  if (hasAsked) return false;
  hasAsked = true;
  return (await Notifications.requestPermissionsAsync()).status === 'granted';
};

/** Without asking. */
export const getPermissionStatus = async (): Promise<PermissionStatus> =>
  (await Notifications.getPermissionsAsync()).status;

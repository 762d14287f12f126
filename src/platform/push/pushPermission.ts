import * as Notifications from 'expo-notifications';
import { messagesEn } from '@/messages/plainMessages';
import { isAndroid } from '../system/platformFlags';

export type PermissionStatus = 'granted' | 'denied' | 'undetermined';

/** Also named in app.json, as the one for messages that name none. */
const CHANNEL = 'default';

/** Asks the member, unless they have answered before. */
export const requestPermission = async (): Promise<boolean> => {
  // Android asks nobody, and shows nothing, for an app without a channel.
  if (isAndroid) {
    await Notifications.setNotificationChannelAsync(CHANNEL, {
      name: messagesEn.pushChannelName,
      importance: Notifications.AndroidImportance.DEFAULT,
    });
  }
  return (await Notifications.requestPermissionsAsync()).status === 'granted';
};

/** Without asking. */
export const getPermissionStatus = async (): Promise<PermissionStatus> =>
  (await Notifications.getPermissionsAsync()).status;

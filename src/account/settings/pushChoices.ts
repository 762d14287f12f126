import { updateAccount } from '@/auth/account/accountActions';
import { userAccountSelector } from '@/auth/account/accountSelectors';
import { registerDeviceForPushNotifications } from '@/auth/device/deviceRegistration';
import { getMessage } from '@/messages/catalogue';
import { getPermissionStatus } from '@/platform/push/push';
import { reportAs } from '@/platform/reporting/reportAs';
import { openAppSettings } from '@/platform/system/appSettings';
import { systemAlert } from '@/platform/system/systemAlert';
import type { AppThunk, RootState } from '@/store/types';

/** A set bit is a kind of push message that the member doesn't want. */
export const PushOptOutBits = { OTHER: 1, COMMUNITY: 2 } as const;

export const isOptedIn = (mask: number, bit: number) => (mask & bit) === 0;

export const pushOptOutSelector = (state: RootState) => userAccountSelector(state)?.pushOptOut ?? 0;

const toPhoneSettings = () => {
  openAppSettings?.().catch(reportAs('Error opening the settings'));
};

/** When the phone forbids push messages, the member is told where to allow them. Never rejects. */
export const mayReceivePush = async (): Promise<boolean> => {
  if ((await getPermissionStatus().catch(() => undefined)) !== 'denied') return true;
  systemAlert({
    title: getMessage('settings.notificationPermission.title'),
    message: getMessage('settings.notificationPermission.description'),
    buttons: [
      { text: getMessage('settings.notificationPermission.deny'), style: 'cancel' },
      ...(openAppSettings
        ? [{ text: getMessage('settings.notificationPermission.settings'), onPress: toPhoneSettings }]
        : []),
    ],
  });
  return false;
};

export const updatePushChange =
  (pushOptOut: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(updateAccount({ pushOptOut }));
    if (getState().app.pushToken) return;
    dispatch(registerDeviceForPushNotifications()).catch(reportAs('Error registering the device'));
  };

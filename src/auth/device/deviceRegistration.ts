/*
 * Registers the phone's push token with the gateway, and on Android with the live chat, and keeps
 * the registration current. registerForPushNotifications asks for permission first, then
 * registerDeviceForPushNotifications compares the current token with the stored one and starts
 * registerDevice only where they differ. The id and token that come out of this are kept in the
 * app slice. A new token from the messaging service takes the other path, through
 * refreshRegisteredDevice, which removes the old registration before it makes the next.
 */
import { Platform } from 'react-native';
import { gatewayIds } from '@/gateway/gatewayIds';
import { accepting, apiDelete, apiPut } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { registerDeviceToken } from '@/platform/liveChat';
import { getToken, onTokenRefresh, requestPermission } from '@/platform/push/push';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { debugLog } from '@/platform/reporting/debugLog';
import { messageOf } from '@/platform/reporting/messageOf';
import { isAndroid } from '@/platform/system/platformFlags';
import { A_MINUTE, dedupeAsyncThunk } from '@/store/dedupeAsyncThunk';
import type { AppDispatch, AppThunk } from '@/store/types';
import { updateAccount } from '../account/accountActions';
import { requireOwnId } from '../account/requireOwnId';
import { REGISTER_DEVICE_ID } from './appSlice';

export const REGISTER_DEVICE = 'communityActions/REGISTER_DEVICE';
export const DELETE_DEVICE_ID = 'appActions/DELETE_DEVICE_ID';

const { GATEWAY_MESSAGE_V2_AUTH } = gatewayIds;
type PushDeviceRegistration = { userId: string; deviceType: string; platformType: 'fcm'; token: string };

/**
 * Written to the account as pushOptOut when asking for permission fails with a permission error.
 */
const NO_PUSH_AT_ALL = 3;
const log = debugLog('SessionActions');

/** Never rejects. Who asks again while it is under way, as at a return to the app, has the phone registered once. */
const registerDevice = dedupeAsyncThunk(
  (userId: string, pushToken: string): AppThunk<Promise<void>> =>
    async (dispatch) => {
      try {
        const registration: PushDeviceRegistration = {
          userId,
          deviceType: Platform.OS,
          platformType: 'fcm',
          token: pushToken,
        };
        // The id is turned into a string, the form that the store and the delete path use.
        const answer = s.wrapped(s.record({ id: s.map(s.id, String) }));
        const { data } = await dispatch(
          apiPut(REGISTER_DEVICE, GATEWAY_MESSAGE_V2_AUTH, '/devices', registration, accepting(200, answer)),
        );
        // Stored only after the gateway has answered. A failed attempt leaves the earlier id and
        // token in place, so a later call still sees a difference and tries again.
        dispatch({ type: REGISTER_DEVICE_ID, payload: { deviceId: data.id, pushToken } });
      } catch (errorObject) {
        captureErrorReport({
          errorMessage: `Error registering device. ${messageOf(errorObject)}`,
          errorObject,
        });
      }
    },
  true,
  A_MINUTE,
);

/** Never rejects. */
export const removeDevice =
  (deviceId: string | null): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // Without an id there is no registration to delete.
    if (!deviceId) return;
    try {
      await dispatch(apiDelete(DELETE_DEVICE_ID, GATEWAY_MESSAGE_V2_AUTH, `/devices/${deviceId}`));
    } catch (errorObject) {
      captureErrorReport({ errorMessage: 'Error removing device', errorObject });
    }
  };

/** On Android the live chat sends push messages of its own. */
export const registerDeviceTokenWithChatSdk =
  (token: string): AppThunk<Promise<void>> =>
  async () => {
    if (!isAndroid) return;
    try {
      await registerDeviceToken(token);
    } catch (error) {
      console.warn('Failed to register device token with chat SDK', messageOf(error));
    }
  };

export const registerDeviceForPushNotifications =
  (): AppThunk<Promise<void>> => async (dispatch, getState) => {
    const token = await getToken();
    const { deviceId, pushToken } = getState().app;
    // With id "7" and token "a" stored, a current token "a" ends here, while "b" goes on to
    // register. A missing id registers too, even if the token is the same.
    if (!token || (deviceId && pushToken === token)) return;
    // Neither request is waited for, so a gateway that doesn't answer can't hold up the caller.
    // Both thunks catch their own failures, which is why no handler is needed here.
    void dispatch(registerDevice(requireOwnId(getState), token));
    void dispatch(registerDeviceTokenWithChatSdk(token));
  };

/**
 * Asks the member for permission and registers the phone when they agree. Never rejects. On Android the question
 * sends the app to the background and back, which asks for this again.
 */
export const registerForPushNotifications = dedupeAsyncThunk(
  (): AppThunk<Promise<void>> => async (dispatch) => {
    try {
      if (await requestPermission()) await dispatch(registerDeviceForPushNotifications());
    } catch (error) {
      log('Error registering for push notifications', error);
      // Anything can be thrown, null included, hence the careful read of the code. Other failures
      // are only logged and leave the account as it is.
      if ((error as { code?: unknown } | null)?.code !== 'messaging/permission_error') return;
      // The catch keeps the promise never to reject when the account can't be updated either.
      await dispatch(updateAccount({ pushOptOut: NO_PUSH_AT_ALL })).catch(() => undefined);
    }
  },
);

/** The messaging service gave this phone a new token. */
export const refreshRegisteredDevice =
  (token: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    try {
      log('Refreshing the registered device');
      // The old id must be read and removed first, because registerDevice overwrites it in the
      // store. A failed removal is reported and the new registration still goes ahead.
      await dispatch(removeDevice(getState().app.deviceId));
      await dispatch(registerDevice(requireOwnId(getState), token));
    } catch (errorObject) {
      captureErrorReport({ errorMessage: 'Error refreshing device', errorObject });
    }
  };

/** Keeps the registration current from now on, until the handle is removed. */
export const notificationRefreshTokenListener = (dispatch: AppDispatch): { remove: () => void } =>
  onTokenRefresh((token) => {
    // Without permission the new token is ignored and the stored registration stays untouched.
    requestPermission()
      .then((isAllowed) => (isAllowed ? dispatch(refreshRegisteredDevice(token)) : undefined))
      .catch((error) => log('Error following a new push token', error));
  });

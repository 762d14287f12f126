import { CONFIG } from '@/config/buildConfig';
import { doneOrOverdue } from '@/platform/patience';
import { clearPushToken } from '@/platform/push/push';
import { captureErrorReport, setCrashReporterUser } from '@/platform/reporting/crashReporter';
import { debugLog } from '@/platform/reporting/debugLog';
import { clearQuickActions } from '@/platform/system/quickActions';
import { createAction, creatorOf } from '@/store/actions';
import { LOGOUT_USER } from '@/store/logout';
import { MODE_INIT_SELF, setInitMode } from '@/store/slices/init';
import type { AppDispatch, AppThunk, GetState, RootState } from '@/store/types';
import { type AccountType, groupOrOnlineSelector } from '../account/accountState';
import { resetChat } from '../chat/chatSlice';
import { REGISTER_UPDATE, UPDATE_ACCOUNT_TYPE } from '../device/appSlice';
import { removeDevice } from '../device/deviceRegistration';
import { resetGuidelinesShown } from './communityGuidelinesPreference';
import { getAuthenticationHelper } from './getAuthenticationHelper';
import { clearRefreshToken, hasRefreshToken } from './refreshTokenStore';
import { hasTokenNotExpired } from './tokenExpiry';

const log = debugLog('SessionActions');

/** A service that doesn't answer can't keep a member signed in. */
const DEVICE_REMOVAL_LIMIT_MS = 5000;

export const updateAccountType = (payload: AccountType) => createAction(UPDATE_ACCOUNT_TYPE, payload);
/** What the new token makes of the member, as each renewal is compared with that. */
export const takeAccountTypeFromToken = (): AppThunk<void> => (dispatch, getState) => {
  const flags = getState().authentication.userInfo?.account_state;
  dispatch(updateAccountType(groupOrOnlineSelector(flags)));
};
export const registerUpdate = creatorOf(REGISTER_UPDATE);

/** Only a token that is still good ends the session at the service; an expired one is renewed for that alone. */
const revocateToken = async (accessToken: string, refreshToken: string | null): Promise<void> => {
  const token =
    hasTokenNotExpired(accessToken) || !refreshToken
      ? accessToken
      : await getAuthenticationHelper().getPartingToken(refreshToken);
  const headers = { Authorization: `Bearer ${token}`, 'Content-Type': 'application/json' };
  await fetch(`${CONFIG.web?.account?.host}/revocation`, { method: 'POST', headers });
};

/** Whatever fails, the steps after it still run: half a sign-out would leave the member signed in. */
const attempt = async (step: () => unknown): Promise<void> => {
  try {
    await step();
  } catch (errorObject) {
    captureErrorReport({ errorMessage: 'Error occurred during logout', errorObject });
  }
};

const endSession = async (
  dispatch: AppDispatch,
  getState: GetState,
  kept?: (keyof RootState)[],
): Promise<void> => {
  const refreshToken = await hasRefreshToken();
  const { accessToken } = getState().authentication;
  if (accessToken) {
    revocateToken(accessToken, refreshToken).catch((error) =>
      log('Unable to revoke the access token', error),
    );
  }
  await attempt(() => getAuthenticationHelper().endSession());
  await attempt(clearRefreshToken);
  await attempt(() => dispatch({ type: LOGOUT_USER, meta: { kept } }));
  await attempt(() => setCrashReporterUser(null));
  await attempt(() => dispatch(setInitMode(MODE_INIT_SELF)));
};

/** What the phone keeps of a member beside the store. Never rejects. */
const clearPhone = (): Promise<unknown> =>
  Promise.all([clearPushToken(), attempt(clearQuickActions), attempt(resetGuidelinesShown)]);

/** For a member who signs in where another one has not signed out. Never rejects. */
export const takePhoneOver = (): Promise<unknown> => doneOrOverdue(clearPhone());

const signOut = async (dispatch: AppDispatch, getState: GetState): Promise<void> => {
  const { deviceId } = getState().app;
  void clearPhone();
  // Needs the member's token, so it must be over before the token is revoked.
  await attempt(() => doneOrOverdue(dispatch(removeDevice(deviceId)), DEVICE_REMOVAL_LIMIT_MS));
  await attempt(() => dispatch(resetChat()));
  await endSession(dispatch, getState);
};

/** Takes a sign-in back that hasn't led into the app. The form stays filled in, and a visitor's chat goes on. */
export const cancelSignIn = (): AppThunk<Promise<void>> => (dispatch, getState) => {
  // After a start with a wrong clock, it may be another member's.
  void clearPhone();
  return endSession(dispatch, getState, ['form', 'enhancedForm', 'chat', 'network']);
};

let running: Promise<void> | null = null;

/** Removes all that belongs to the member. Never rejects; callers at the same time share one clean-up. */
export const clearUserData = (): AppThunk<Promise<void>> => (dispatch, getState) => {
  running ??= signOut(dispatch, getState).finally(() => {
    running = null;
  });
  return running;
};

/** The sign-out of every screen; the caller decides where the member goes then. */
export const logoutUser = (): AppThunk<Promise<void>> => (dispatch) => dispatch(clearUserData());

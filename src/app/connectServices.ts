/*
 * Creates the user manager and the authentication helper, joins the helper's events to the store
 * and the screens, and puts both objects in the service registry. From then on a new token flows
 * from the helper into the store, while a lost session clears the user's data and leads back to
 * the splash screen.
 */
import { notificationRefreshTokenListener } from '@/auth/device/deviceRegistration';
import { UserManager } from '@/auth/identity/userManager';
import { useAuthentication } from '@/auth/session/accessTokenCheck';
import { setAuthTokens } from '@/auth/session/authentication';
import { NativeAuthenticationHelper } from '@/auth/session/NativeAuthenticationHelper';
import { clearUserData } from '@/auth/session/sessionActions';
import { CONFIG } from '@/config/buildConfig';
import { screenIds } from '@/config/screenIds';
import { registryKeys } from '@/gateway/gatewayIds';
import { serviceRegistry } from '@/gateway/serviceRegistry';
import { setupInjects } from '@/gateway/setupInjects';
import { debugLog } from '@/platform/reporting/debugLog';
import { reportAs } from '@/platform/reporting/reportAs';
import type { AppStore } from '@/store/buildStore';
import { provideServices } from './provideServices';
import { saveAndRestart } from './saveAndRestart';

const log = debugLog('main');

type GoToSingleScreen = (screenId: typeof screenIds.SPLASHSCREEN) => Promise<unknown>;

const listenToSignIn = (
  authHelper: NativeAuthenticationHelper,
  store: AppStore,
  goToSingleScreen: GoToSingleScreen,
): void => {
  // The event can come more than once, and each token is stored, but the listener for refreshed
  // device tokens is attached only the first time. Without the flag every further token would
  // attach another.
  let isPushFollowed = false;
  authHelper.on('authtoken', ({ accessToken }) => {
    store.dispatch(setAuthTokens(accessToken));
    if (!isPushFollowed) notificationRefreshTokenListener(store.dispatch);
    isPushFollowed = true;
  });
  authHelper.on('redirectSplashscreen', () => {
    saveAndRestart(store).catch(reportAs('Error restarting the app'));
  });
  // The user's data goes first and the screen is opened only after that, so the sign-in never
  // starts over a former member's data.
  const returnToSignIn = async () => {
    try {
      await store.dispatch(clearUserData());
      await goToSingleScreen(screenIds.SPLASHSCREEN);
    } catch (error) {
      log('Redirecting to sign in on start up.. ', error);
    } finally {
      // Left shut, this latch would keep later expired sessions from reaching the sign-in screen.
      authHelper.resetLoggingOut();
    }
  };
  authHelper.on('redirectSignin', () => void returnToSignIn());
};

/** Joins the store to the gateways and the identity server. */
export const connectServices = (
  store: AppStore,
  goToSingleScreen: GoToSingleScreen,
): NativeAuthenticationHelper => {
  provideServices();
  const userManager = new UserManager({ ...CONFIG.oidc });
  const authHelper = new NativeAuthenticationHelper(userManager);
  // The handlers are attached before the helper is registered or returned, so whoever gets hold of
  // it finds its events already answered.
  listenToSignIn(authHelper, store, goToSingleScreen);
  setupInjects(CONFIG, store.dispatch, goToSingleScreen, { useAuthentication, clearUserData });
  serviceRegistry.setValue(registryKeys.AUTHENTICATION_HELPER, authHelper);
  serviceRegistry.setValue(registryKeys.USER_MANAGER, userManager);
  return authHelper;
};

import { memberTypeSelector } from '@/auth/account/accountSelectors';
import { notificationRefreshTokenListener } from '@/auth/device/deviceRegistration';
import { UserManager } from '@/auth/identity/userManager';
import { useAuthentication } from '@/auth/session/accessTokenCheck';
import { setAuthTokens } from '@/auth/session/authentication';
import { NativeAuthenticationHelper } from '@/auth/session/NativeAuthenticationHelper';
import { clearUserData } from '@/auth/session/sessionActions';
import { CONFIG } from '@/config/buildConfig';
import { marketConfig } from '@/config/marketConfig';
import { screenIds } from '@/config/screenIds';
import { registryKeys } from '@/gateway/gatewayIds';
import { serviceRegistry } from '@/gateway/serviceRegistry';
import { setupInjects } from '@/gateway/setupInjects';
import { goToSingleScreen } from '@/navigation/moves';
import { pressByKeyboard } from '@/platform/accessibility/keyboardPress';
import { capTextScale } from '@/platform/accessibility/textScale';
import { configureReachability, subscribeReachability } from '@/platform/connectivity';
import { checkTrackingStatus } from '@/platform/consent/checkTrackingStatus';
import { consentCategoryStatus, onConsentChange } from '@/platform/consent/consent';
import { getTrackingStatus } from '@/platform/consent/tracking';
import { appTrackingStatus } from '@/platform/consent/trackingStatus';
import { debugLog } from '@/platform/reporting/debugLog';
import { reportAs } from '@/platform/reporting/reportAs';
import { startRecordingSession } from '@/platform/sessionRecording';
import { restartApp } from '@/platform/system/restart';
import type { AppStore } from '@/store/buildStore';
import { MODE_INIT_SELF, setInitMode } from '@/store/slices/init';
import { connectionChange } from '@/store/slices/network';
import { showNoNetworkOverlay } from '@/ui/network/showNoNetworkOverlay';
import { onAppLaunched } from './onAppLaunched';
import { provideServices } from './provideServices';
import { registerRoutes } from './registerRoutes';

const log = debugLog('main');

const listenToSignIn = (authHelper: NativeAuthenticationHelper, store: AppStore): void => {
  let isPushFollowed = false;
  authHelper.on('authtoken', ({ accessToken }) => {
    store.dispatch(setAuthTokens(accessToken));
    if (!isPushFollowed) notificationRefreshTokenListener(store.dispatch);
    isPushFollowed = true;
  });
  const restart = async () => {
    try {
      await store.save();
    } catch (error) {
      log('Unable to save before restarting', error);
    }
    await restartApp();
  };
  authHelper.on('redirectSplashscreen', () => {
    restart().catch(reportAs('Error restarting the app'));
  });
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

const followConnection = ({ dispatch, getState }: AppStore): void => {
  configureReachability(`${CONFIG.web?.account?.host}/monitor`);
  subscribeReachability((reachability) => {
    const isConnected = reachability !== false;
    if (isConnected === getState().network.isConnected) return;
    if (!isConnected) showNoNetworkOverlay();
    dispatch(connectionChange({ isConnected }));
  });
};

const recordSession = async ({ getState }: AppStore): Promise<void> => {
  if ((await checkTrackingStatus()) && marketConfig.sessionRecording) {
    startRecordingSession();
    return;
  }
  log('Session recording waits for consent');
  const startIfAllowed = async (consent: number) => {
    const status = await getTrackingStatus().catch(() => appTrackingStatus.DENIED);
    const isAllowed = status === appTrackingStatus.AUTHORIZED || status === appTrackingStatus.UNAVAILABLE;
    if (!isAllowed || consent === consentCategoryStatus.DENIED) return;
    const state = getState();
    startRecordingSession(state.tracking.persistentData.memberId, memberTypeSelector(state) || undefined);
  };
  onConsentChange((consent) => {
    startIfAllowed(consent).catch(reportAs('Error starting the session recording'));
  });
};

/** Wires the app together once the saved slices are back. All of it runs before the first screen mounts. */
export const startApp = (store: AppStore): void => {
  capTextScale();
  pressByKeyboard();
  provideServices();
  registerRoutes();
  store.dispatch(setInitMode(MODE_INIT_SELF));
  log('Starting app...');
  onAppLaunched(store);

  const userManager = new UserManager(CONFIG.oidc);
  const authHelper = new NativeAuthenticationHelper(userManager);
  listenToSignIn(authHelper, store);
  followConnection(store);
  setupInjects(CONFIG, store.dispatch, goToSingleScreen, { useAuthentication, clearUserData });
  serviceRegistry.setValue(registryKeys.AUTHENTICATION_HELPER, authHelper);
  serviceRegistry.setValue(registryKeys.USER_MANAGER, userManager);

  recordSession(store).catch((error) => log('Unable to ask for consent', error));
};

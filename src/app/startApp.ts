import { memberTypeSelector } from '@/auth/account/accountSelectors';
import { CONFIG } from '@/config/buildConfig';
import { marketConfig } from '@/config/marketConfig';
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
import type { AppStore } from '@/store/buildStore';
import { MODE_INIT_SELF, setInitMode } from '@/store/slices/init';
import { connectionChange } from '@/store/slices/network';
import { showNoNetworkOverlay } from '@/ui/network/showNoNetworkOverlay';
import { connectServices } from './connectServices';
import { fetchAhead } from './fetchAhead';
import { onAppLaunched } from './onAppLaunched';
import { registerRoutes } from './registerRoutes';

const log = debugLog('main');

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
    startRecordingSession(state.tracking.persistentData.memberId, memberTypeSelector(state));
  };
  onConsentChange((consent) => {
    startIfAllowed(consent).catch(reportAs('Error starting the session recording'));
  });
};

/** Wires the app together once the saved slices are back. All of it runs before the first screen mounts. */
export const startApp = (store: AppStore): void => {
  capTextScale();
  pressByKeyboard();
  registerRoutes();
  store.dispatch(setInitMode(MODE_INIT_SELF));
  log('Starting app...');
  onAppLaunched(store);

  connectServices(store, goToSingleScreen);
  followConnection(store);
  fetchAhead();

  recordSession(store).catch((error) => log('Unable to ask for consent', error));
};

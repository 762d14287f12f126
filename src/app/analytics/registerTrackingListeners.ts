/*
 * Gives the tracking modules, one after another, the function with which they add their listeners
 * to the store. A module takes effect only by being in the list, and its place there decides
 * whether its events go out before or after those of another module that listens to the same
 * action.
 */
import { guarded, type ListenerModule } from '@/analytics/listenerModule';
import type { ListenerRegistrar } from '@/store/listeners';
import { activityTrackingListeners } from './activityTrackingListeners';
import { appEventTrackingListeners } from './appEventTrackingListeners';
import { barcodeTrackingListeners } from './barcodeTrackingListeners';
import { communityTrackingListeners } from './communityTrackingListeners';
import { movessaAwardTrackingListeners } from './movessaAwardTrackingListeners';
import { packageUploadTrackingListeners } from './packageUploadTrackingListeners';
import { searchTrackingListeners } from './searchTrackingListeners';
import { trackingListeners } from './trackingListeners';
import { weighInTrackingListeners } from './weighInTrackingListeners';

/** Listeners of one action run in this order. */
const modules: ListenerModule[] = [
  trackingListeners,
  communityTrackingListeners,
  appEventTrackingListeners,
  searchTrackingListeners,
  weighInTrackingListeners,
  barcodeTrackingListeners,
  activityTrackingListeners,
  movessaAwardTrackingListeners,
  packageUploadTrackingListeners,
];

export const registerTrackingListeners: ListenerRegistrar = (addListener) => {
  // Modules add their listeners through the wrapped function and never get the bare one, so the
  // guard holds for each module in the list.
  for (const register of modules) register(guarded(addListener));
};

import { guarded, type ListenerModule } from '@/analytics/listenerModule';
import type { ListenerRegistrar } from '@/store/listeners';
import { communityTrackingListeners } from './communityTrackingListeners';
import { homeListeners } from './homeListeners';
import { trackingListeners } from './trackingListeners';
import { weighInTrackingListeners } from './weighInTrackingListeners';

/** Listeners of one action run in this order. */
const modules: ListenerModule[] = [
  trackingListeners,
  homeListeners,
  communityTrackingListeners,
  weighInTrackingListeners,
];

export const registerTrackingListeners: ListenerRegistrar = (addListener) => {
  for (const register of modules) register(guarded(addListener));
};

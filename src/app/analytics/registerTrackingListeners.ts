import { guarded, type ListenerModule } from '@/analytics/listenerModule';
import type { ListenerRegistrar } from '@/store/listeners';
import { trackingListeners } from './trackingListeners';

/** Listeners of one action run in this order. */
const modules: ListenerModule[] = [trackingListeners];

export const registerTrackingListeners: ListenerRegistrar = (addListener) => {
  for (const register of modules) register(guarded(addListener));
};

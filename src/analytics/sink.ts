import { checkTrackingStatus } from '@/platform/consent/checkTrackingStatus';
import { debugLog } from '@/platform/reporting/debugLog';
import { logEvent } from '@/platform/reporting/logEvent';
import type { TrackingData } from './tracking';

export const GTM_CUSTOM_EVENT = 'pageEvent';

export type DataLayerEntry = TrackingData & { event: string; attributes: TrackingData };
export type DataLayer = { push: (...entries: DataLayerEntry[]) => void };

const log = debugLog('tracking:dataLayerVar');

const send = async ({ event, attributes }: DataLayerEntry) => {
  if (!(await checkTrackingStatus())) return;
  log('tracking authorised');
  log(event === GTM_CUSTOM_EVENT ? 'Custom Event:' : 'PageView Event:', Object.keys(attributes));
  await logEvent(event, attributes);
};

/** Consent is asked anew for each event. One that may not or cannot leave is dropped, never kept for later. */
export const getDefaultDataLayerVar = (): DataLayer => ({
  push: (entry) => {
    if (entry) send(entry).catch(() => undefined);
  },
});

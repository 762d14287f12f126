import { debugLog } from '@/platform/reporting/debugLog';
import type { AppThunk, RootState } from '@/store/types';
import { type DataLayer, type DataLayerEntry, GTM_CUSTOM_EVENT, getDefaultDataLayerVar } from './sink';
import { pageDataOf, type TrackingData } from './tracking';

type Context = Pick<RootState, 'tracking' | 'routeHistory'>;

const log = debugLog('tracking:dataLayer');
const logPageView = debugLog('tracking');

let dataLayer: DataLayer | undefined;
let previousNames: string[] = [];

export const dataLayerPush = (...entries: DataLayerEntry[]): true => {
  dataLayer ??= getDefaultDataLayerVar();
  if (entries.length > 0) {
    dataLayer.push(...entries);
    log(`Pushed ${entries.length} to dataLayer`);
  }
  return true;
};

const dataLayerEvent = (event: string, own: TrackingData = {}, state?: Context): true => {
  if (!state) log('WARNING: no state was passed, so tracking metadata will not be included');
  const attributes = { ...state?.tracking.persistentData, ...own };
  // A data layer remembers values until they are cleared.
  const cleared = Object.fromEntries(previousNames.map((name) => [name, undefined]));
  // Names only: some values are weights.
  log(`Pushing ${event} to dataLayer:`, Object.keys(attributes));
  dataLayerPush({ ...cleared, event, attributes, ...attributes });
  previousNames = Object.keys(own);
  return true;
};

/** The caller's attributes win over the shown page's data, and that over the persistent data. */
export const dataLayerCustomEvent = (
  attributes: TrackingData | undefined,
  state?: Context,
  eventName?: string | false,
): true => {
  const page = state?.routeHistory[0];
  const pageData = page && pageDataOf(state, page.pathname);
  return dataLayerEvent(eventName || GTM_CUSTOM_EVENT, { ...pageData, ...attributes }, state);
};

/** A custom event for a screen to dispatch. */
export const trackEvent =
  (eventName: string, attributes?: TrackingData): AppThunk =>
  (_dispatch, getState) => {
    dataLayerCustomEvent(attributes, getState(), eventName);
  };

/** False, and nothing is sent, unless the value is a whole number. */
export const dataLayerTimingEvent = (
  timingCategory: string,
  timingVar: string,
  timingValue: number,
  timingLabel = '',
  state?: Context,
): boolean => {
  if (!Number.isInteger(timingValue)) {
    log(
      'WARNING: invalid timingValue passed to dataLayerTimingEvent. Expected an integer, got',
      timingValue,
      'Ignoring event.',
    );
    return false;
  }
  return dataLayerEvent('timingEvent', { timingCategory, timingVar, timingValue, timingLabel }, state);
};

export const dataLayerPageView = (attributes: TrackingData | undefined, state?: Context): true =>
  dataLayerEvent('pageView', attributes, state);

export const trackPageView = (attributes: TrackingData | undefined, state?: Context): void => {
  logPageView('Tracking page view: ', state?.tracking.persistentData.pathname);
  dataLayerPageView(attributes, state);
};

import { EventEmitter } from '../eventEmitter';
import { debugLog } from '../reporting/debugLog';
import { storage } from '../storage/storage';

const log = debugLog('Consent');

/** Analytics and session recording: the one category that the app asks about. */
export const trackingConsentCategory = 'C0002';
export const consentCategoryStatus = { DENIED: 0, AUTHORIZED: 1, UNAVAILABLE: -1 } as const;
type ConsentStatus = (typeof consentCategoryStatus)[keyof typeof consentCategoryStatus];

const STORAGE_KEY = `consent.${trackingConsentCategory}`;
const changes = new EventEmitter<{ change: ConsentStatus }>();

/** What the member has answered; "unavailable" while they haven't been asked. */
export const getConsentStatus = async (): Promise<ConsentStatus> => {
  const answer = await storage.get(STORAGE_KEY);
  if (answer === null) return consentCategoryStatus.UNAVAILABLE;
  return answer === 'granted' ? consentCategoryStatus.AUTHORIZED : consentCategoryStatus.DENIED;
};

export const setConsent = async (isGranted: boolean): Promise<void> => {
  await storage.set(STORAGE_KEY, isGranted ? 'granted' : 'refused');
  changes.emit('change', isGranted ? consentCategoryStatus.AUTHORIZED : consentCategoryStatus.DENIED);
};

/** Answers with what ends the listening. */
export const onConsentChange = (listener: (status: ConsentStatus) => void): (() => void) => {
  changes.on('change', listener);
  return () => changes.off('change', listener);
};

export const shouldShowConsentBanner = async (): Promise<boolean> =>
  (await getConsentStatus()) === consentCategoryStatus.UNAVAILABLE;

let banner: (() => Promise<unknown>) | undefined;
/** The app says how the question is put; this module only keeps the answer. */
export const provideConsentBanner = (show: () => Promise<unknown>): void => {
  banner = show;
};
export const showConsentBanner = (): void => {
  banner?.().catch((error) => log('Unable to show the consent banner', error));
};

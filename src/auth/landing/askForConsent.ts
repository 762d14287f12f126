import { CONFIG } from '@/config/buildConfig';
import { shouldShowConsentBanner, showConsentBanner } from '@/platform/consent/consent';
import { getTrackingStatus, requestTrackingPermission } from '@/platform/consent/tracking';
import { appTrackingStatus } from '@/platform/consent/trackingStatus';
import { debugLog } from '@/platform/reporting/debugLog';

const log = debugLog('main');

/**
 * Asks for the phone's permission first; a member who refuses that is not asked again. Says whether the banner
 * is up, and never rejects.
 */
export const promptForTrackingConsent = async (): Promise<boolean> => {
  try {
    let status = await getTrackingStatus();
    if (status === appTrackingStatus.NOT_DETERMINED) status = await requestTrackingPermission();
    log('tracking status', status);
    if (status === appTrackingStatus.DENIED || !CONFIG.consentManager?.enableFeature) return false;
    const isBannerDue = await shouldShowConsentBanner();
    log('consent banner is due', isBannerDue);
    if (isBannerDue) showConsentBanner();
    return isBannerDue;
  } catch (error) {
    log('Unable to ask for consent', error);
    return false;
  }
};

/** A visitor is asked only where there is a banner to follow. */
export const askForConsent = async (): Promise<void> => {
  if (CONFIG.consentManager?.enableFeature) await promptForTrackingConsent();
};

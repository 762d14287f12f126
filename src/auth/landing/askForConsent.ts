import { CONFIG } from '@/config/buildConfig';
import { shouldShowConsentBanner, showConsentBanner } from '@/platform/consent/consent';
import { getTrackingStatus, requestTrackingPermission } from '@/platform/consent/tracking';
import { appTrackingStatus } from '@/platform/consent/trackingStatus';
import { debugLog } from '@/platform/reporting/debugLog';

const log = debugLog('main');

/** Asks for the phone's permission first; a member who refuses that is not asked again. Never rejects. */
export const askForConsent = async (): Promise<void> => {
  if (!CONFIG.consentManager?.enableFeature) return;
  try {
    let status = await getTrackingStatus();
    if (status === appTrackingStatus.NOT_DETERMINED) status = await requestTrackingPermission();
    log('tracking status', status);
    if (status === appTrackingStatus.DENIED) return;
    const isBannerDue = await shouldShowConsentBanner();
    log('consent banner is due', isBannerDue);
    if (isBannerDue) showConsentBanner();
  } catch (error) {
    log('Unable to ask for consent', error);
  }
};

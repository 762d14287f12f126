import { consentCategoryStatus, getConsentStatus } from './consent';
import { getTrackingStatus } from './tracking';
import { appTrackingStatus } from './trackingStatus';

/** Whether the phone and the member both allow analytics; asked anew each time. */
export const checkTrackingStatus = async (): Promise<boolean> => {
  const status = await getTrackingStatus();
  const consent = await getConsentStatus();
  const isAllowed = status === appTrackingStatus.AUTHORIZED || status === appTrackingStatus.UNAVAILABLE;
  return isAllowed && consent === consentCategoryStatus.AUTHORIZED;
};

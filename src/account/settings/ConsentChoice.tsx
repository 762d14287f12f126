import { useEffect, useState } from 'react';
import { getMessage } from '@/messages/catalogue';
import {
  consentCategoryStatus,
  getConsentStatus,
  onConsentChange,
  showConsentBanner,
} from '@/platform/consent/consent';
import { getTrackingStatus, requestTrackingPermission } from '@/platform/consent/tracking';
import { appTrackingStatus } from '@/platform/consent/trackingStatus';
import { reportAs } from '@/platform/reporting/reportAs';
import { LinkButton } from '../LinkButton';
import { Paragraph } from '../pageTexts';

const askPhoneOnce = async () => {
  if ((await getTrackingStatus()) === appTrackingStatus.NOT_DETERMINED) await requestTrackingPermission();
};

/** Consent can be taken back as easily as it was given. */
export const ConsentChoice = () => {
  const [status, setStatus] = useState<number>();
  useEffect(() => {
    getConsentStatus().then(setStatus).catch(reportAs('Error reading the consent'));
    return onConsentChange(setStatus);
  }, []);
  const isGiven = status === consentCategoryStatus.AUTHORIZED;
  return (
    <>
      <Paragraph id={isGiven ? 'settings.managingData.given' : 'settings.managingData.notGiven'} />
      <LinkButton
        text={getMessage('settings.managingData.change')}
        onPress={() =>
          void askPhoneOnce()
            .catch(reportAs('Error asking for the tracking permission'))
            .then(showConsentBanner)
        }
      />
    </>
  );
};

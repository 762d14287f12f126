/*
 * Explains the refusal in a system alert as soon as it is mounted, with a way back and, where the
 * platform offers one, a way to the settings. Once the member has chosen the settings, a notice
 * with the same words takes the alert's place.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { reportAs } from '@/platform/reporting/reportAs';
import { openAppSettings } from '@/platform/system/appSettings';
import { systemAlert } from '@/platform/system/systemAlert';
import { ScannerNotice } from './ScannerNotice';

/** The member has refused the camera, and only the phone's settings can change that. */
export const NotAuthorized = () => {
  const { getMessage, goBack } = useLocaleAndNavigation();
  const [wasInSettings, setWasInSettings] = useState(false);

  const goToSettings = () => {
    // The press closes the alert, so without this a member who comes back with the camera still
    // refused would find an empty screen.
    setWasInSettings(true);
    openAppSettings?.().catch(reportAs('Error opening the settings'));
  };
  // An effect event, so the effect can run once per mount and still use the current messages and
  // navigation.
  const explain = useEffectEvent(() => {
    const leave = () => goBack();
    systemAlert({
      title: getMessage('barcodeScanner.permissions.denyTitle'),
      message: getMessage('barcodeScanner.permissions.denyDesc'),
      buttons: openAppSettings
        ? [
            { text: getMessage('barcodeScanner.permissions.deny'), onPress: leave },
            { text: getMessage('barcodeScanner.permissions.settings'), onPress: goToSettings },
          ]
        : [{ text: getMessage('barcodeScanner.permissions.ok'), onPress: leave }],
    });
  });
  useEffect(() => explain(), []);

  // Until then the alert says it all.
  if (!wasInSettings) return null;
  return (
    <ScannerNotice
      title="barcodeScanner.permissions.denyTitle"
      text="barcodeScanner.permissions.denyDesc"
      action={{ label: 'barcodeScanner.permissions.settings', onPress: goToSettings }}
    />
  );
};

import { useEffect, useEffectEvent } from 'react';
import { openAppSettings } from '../../platform/cameraAccess';
import { captureErrorReport } from '../../platform/crashReporter';
import { useLocaleAndNavigation } from '../../platform/navigation/localeAndNavigation';
import { systemAlert } from '../../platform/systemAlert';
import { ScannerNotice } from './ScannerNotice';

const goToSettings =
  openAppSettings &&
  (() => {
    openAppSettings?.().catch((errorObject) =>
      captureErrorReport({ errorMessage: 'Error opening the settings', errorObject }),
    );
  });

/** The member has refused the camera, and only the phone's settings can change that. */
export const NotAuthorized = () => {
  const { getMessage, goBack } = useLocaleAndNavigation();

  const explain = useEffectEvent(() => {
    const leave = { text: getMessage('barcodeScanner.permissions.deny'), onPress: () => goBack() };
    const settings = { text: getMessage('barcodeScanner.permissions.settings'), onPress: goToSettings };
    systemAlert({
      title: getMessage('barcodeScanner.permissions.denyTitle'),
      message: getMessage('barcodeScanner.permissions.denyDesc'),
      buttons: goToSettings ? [leave, settings] : [leave],
    });
  });
  useEffect(() => explain(), []);

  return (
    <ScannerNotice
      title="barcodeScanner.permissions.denyTitle"
      text="barcodeScanner.permissions.denyDesc"
      action={goToSettings && { label: 'barcodeScanner.permissions.settings', onPress: goToSettings }}
    />
  );
};

import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { askForCameraAccess, type CameraAccess, hasCameraAccess } from '@/platform/camera/cameraAccess';
import { debugLog } from '@/platform/reporting/debugLog';

const log = debugLog('BarcodeScanner');

/** Asks for the camera once; undefined until that is answered. */
export const useCameraAccess = () => {
  const [access, setAccess] = useState<CameraAccess>();

  useEffect(() => {
    askForCameraAccess().then(setAccess, (error) => {
      log('Error getting permissions', error);
      setAccess('missing');
    });
  }, []);

  useEffect(() => {
    if (access !== 'refused') return;
    // The member may come back from the phone's settings.
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      hasCameraAccess().then(
        (isGranted) => isGranted && setAccess('granted'),
        (error) => log('Error getting permissions', error),
      );
    });
    return () => subscription.remove();
  }, [access]);

  return { access, reportMissing: () => setAccess('missing') };
};

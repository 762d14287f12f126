import { Camera } from 'expo-camera';

/** "missing": there is no camera to ask for. */
export type CameraAccess = 'granted' | 'refused' | 'missing';

/** The system asks the member only while the answer is open. */
export const askForCameraAccess = async (): Promise<CameraAccess> => {
  const { granted } = await Camera.requestCameraPermissionsAsync();
  return granted ? 'granted' : 'refused';
};

/** Asks nobody. */
export const hasCameraAccess = async (): Promise<boolean> =>
  (await Camera.getCameraPermissionsAsync()).granted;

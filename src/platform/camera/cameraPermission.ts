import { getCameraPermissionsAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import { Alert } from 'react-native';

export type CameraPermissionTexts = Record<
  | 'alertTitle'
  | 'okButton'
  | 'cameraRationale'
  | 'storageRationale'
  | 'cameraNeverAskAgain'
  | 'storageNeverAskAgain'
  | 'bothNeverAskAgain',
  string
>;

/** Whether photos may be taken. An earlier refusal, after which the system no longer asks, is explained. */
export async function askForCamera(texts: CameraPermissionTexts): Promise<boolean> {
  const { granted, canAskAgain } = await getCameraPermissionsAsync();
  if (granted) return true;
  if (canAskAgain) return (await requestCameraPermissionsAsync()).granted;
  Alert.alert(texts.alertTitle, texts.cameraNeverAskAgain, [{ text: texts.okButton }]);
  return false;
}

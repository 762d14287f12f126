import { Asset } from 'expo-asset';
import { Camera, CameraView } from 'expo-camera';
import type { askForCameraAccess as Ask } from './cameraAccess';

export type { CameraAccess } from './cameraAccess';

/** Few browsers can read barcodes themselves; what does it for the others is fetched from the app's own server. */
const prepareBarcodeReader = async () => {
  const { setZXingModuleOverrides } = await import('barcode-detector');
  const { uri } = Asset.fromModule(require('zxing-wasm/reader/zxing_reader.wasm'));
  setZXingModuleOverrides({ locateFile: () => uri });
};

export const askForCameraAccess: typeof Ask = async () => {
  if (!(await CameraView.isAvailableAsync())) return 'missing';
  await prepareBarcodeReader();
  const { granted } = await Camera.requestCameraPermissionsAsync();
  return granted ? 'granted' : 'refused';
};

/** Not every browser can tell without asking. */
export const hasCameraAccess = async (): Promise<boolean> => false;

import { Alert, type Permission, PermissionsAndroid, Platform } from 'react-native';
import type { askForCamera as Ask, CameraPermissionTexts } from './cameraPermission';

export type { CameraPermissionTexts } from './cameraPermission';

const { PERMISSIONS, RESULTS } = PermissionsAndroid;

/** From this version on an app may save its own photos without asking. */
const FREE_STORAGE_VERSION = 29;

export const askForCamera: typeof Ask = async (texts) => {
  const ask = (permission: Permission, message: string) =>
    PermissionsAndroid.request(permission, {
      title: texts.alertTitle,
      message,
      buttonPositive: texts.okButton,
    });

  const camera = await ask(PERMISSIONS.CAMERA, texts.cameraRationale);
  const storage =
    Number(Platform.Version) < FREE_STORAGE_VERSION
      ? await ask(PERMISSIONS.WRITE_EXTERNAL_STORAGE, texts.storageRationale)
      : RESULTS.GRANTED;

  const notice = noticeFor(camera === RESULTS.NEVER_ASK_AGAIN, storage === RESULTS.NEVER_ASK_AGAIN);
  if (notice) Alert.alert(texts.alertTitle, texts[notice], [{ text: texts.okButton }]);
  return camera === RESULTS.GRANTED && storage === RESULTS.GRANTED;
};

/** A plain refusal needs no notice: the member can be asked again. */
function noticeFor(cameraBlocked: boolean, storageBlocked: boolean): keyof CameraPermissionTexts | undefined {
  if (cameraBlocked && storageBlocked) return 'bothNeverAskAgain';
  if (cameraBlocked) return 'cameraNeverAskAgain';
  return storageBlocked ? 'storageNeverAskAgain' : undefined;
}

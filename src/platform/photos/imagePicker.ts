import {
  launchCameraAsync,
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode as Representation,
} from 'expo-image-picker';
import { Platform } from 'react-native';
import { messagesEn } from '@/messages/plainMessages';
import { askForCamera } from '../camera/cameraPermission';
import { debugLog } from '../reporting/debugLog';
import { pauseSession, resumeSession } from '../sessionRecording';
import { isAndroid, isiOS } from '../system/platformFlags';
import { type CropData, cropImage, getCropData, type ImageSize } from './cropImage';
import { savePhoto } from './photoLibrary';
import { choosePhotoSource, type PhotoMenuTexts, type PhotoSource } from './photoSource';

const log = debugLog('ImageSelectorHelper');

export type PickedImage = {
  base64: string;
  /** In bytes. */
  size: number;
  uri: string;
};

/** The largest image file that the services take. */
export const MAX_BYTES_FOR_IMAGE_UPLOAD = 15 * 1024 * 1024;

/** In pixels. What phones take today is several times as large, and slow to send. */
const LONGEST_SIDE = 2000;

/** Old Android's alerts cut their buttons' texts short. */
export const shouldAddLineBreak = (): boolean => isAndroid && Number(Platform.Version) <= 22;

export const detectMimeTypeFromBase64 = (base64: unknown): 'image/png' | 'image/jpeg' | undefined => {
  if (typeof base64 !== 'string') return undefined;
  if (base64.startsWith('iVBORw0KGgo')) return 'image/png';
  return base64.startsWith('/9j/') ? 'image/jpeg' : undefined;
};

const bytesOf = (base64: string) => Math.floor((base64.replace(/=+$/, '').length * 3) / 4);

const cropFor = (target: ImageSize | undefined, picture: ImageSize): CropData => {
  const crop = getCropData(target, picture);
  const scale = LONGEST_SIDE / Math.max(picture.width, picture.height);
  if (target || scale >= 1) return crop;
  const displaySize = {
    width: Math.round(picture.width * scale),
    height: Math.round(picture.height * scale),
  };
  return { ...crop, displaySize };
};

/** An iPhone's own format may hold more colours than its editor can take, as a screenshot's does. */
const libraryOptions = { quality: 1, preferredAssetRepresentationMode: Representation.Compatible };

const getPhoto = async (source: PhotoSource | undefined) => {
  if (source === 'library') return (await launchImageLibraryAsync(libraryOptions)).assets?.[0];
  if (!source || !(await askForCamera(messagesEn.permissionsAndroid))) return undefined;
  const photo = (await launchCameraAsync({ quality: 1 })).assets?.[0];
  if (photo) await savePhoto(photo.uri);
  return photo;
};

/** An iPhone's picker answers before it has gone, and a notice that opened meanwhile would freeze the app. */
const PICKER_CLOSING_MS = isiOS ? 600 : 0;

const pick = async (
  chooseSource: () => Promise<PhotoSource | undefined>,
  target: ImageSize | undefined,
): Promise<PickedImage | undefined> => {
  // The member's other photos are not for a recording.
  pauseSession();
  try {
    const photo = await chooseSource().then(getPhoto).finally(resumeSession);
    if (!photo) {
      log('User cancelled permission');
      return undefined;
    }
    const { base64, uri } = await cropImage(photo.uri, (picture) => cropFor(target, picture));
    return { base64, size: bytesOf(base64), uri };
  } catch (error) {
    await new Promise<void>((resolve) => setTimeout(resolve, PICKER_CLOSING_MS));
    throw error;
  }
};

/**
 * Lets the member take a photo or choose one; undefined when they do neither. The result is a JPEG: the
 * middle of the photo at the target's size, or without a target the whole of it.
 */
export const selectImage = (texts: PhotoMenuTexts, target?: ImageSize) =>
  pick(() => choosePhotoSource(texts), target);

/** `selectImage` without the menu. */
export const launchCamera = (target?: ImageSize) => pick(async () => 'camera', target);
export const launchImageLibrary = (target?: ImageSize) => pick(async () => 'library', target);

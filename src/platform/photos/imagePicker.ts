import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { type ImagePickerAsset, launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { messagesEn } from '@/messages/plainMessages';
import { askForCamera } from '../camera/cameraPermission';
import { savePhoto } from './photoLibrary';
import { choosePhotoSource, type PhotoMenuTexts } from './photoSource';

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

export const detectMimeTypeFromBase64 = (base64: string): 'image/png' | 'image/jpeg' | undefined => {
  if (base64.startsWith('iVBORw0KGgo')) return 'image/png';
  return base64.startsWith('/9j/') ? 'image/jpeg' : undefined;
};

const bytesOf = (base64: string) => Math.floor((base64.replace(/=+$/, '').length * 3) / 4);

const shrink = async ({ uri, width, height }: ImagePickerAsset) => {
  const longest = width >= height ? { width: LONGEST_SIDE } : { height: LONGEST_SIDE };
  const image = await ImageManipulator.manipulate(uri).resize(longest).renderAsync();
  return image.saveAsync({ base64: true, compress: 1, format: SaveFormat.JPEG });
};

/** Lets the member take a photo or choose one; undefined when they do neither. */
export const selectImage = async (texts: PhotoMenuTexts): Promise<PickedImage | undefined> => {
  const source = await choosePhotoSource(texts);
  if (!source) return undefined;
  if (source === 'camera' && !(await askForCamera(messagesEn.permissionsAndroid))) return undefined;

  const launch = source === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
  const { assets } = await launch({ mediaTypes: ['images'], base64: true, quality: 1 });
  const asset = assets?.[0];
  if (!asset) return undefined;

  if (source === 'camera') await savePhoto(asset.uri);

  const isLarge = Math.max(asset.width, asset.height) > LONGEST_SIDE;
  const { base64 = '', uri } = isLarge ? await shrink(asset) : asset;
  return { base64: base64 ?? '', size: bytesOf(base64 ?? ''), uri };
};

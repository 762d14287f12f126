import { requestPermissionsAsync, saveToLibraryAsync } from 'expo-media-library/legacy';
import { debugLog } from '../reporting/debugLog';

const log = debugLog('photoLibrary');

/** Keeps a photo that the member has taken where they look for their photos. Their refusal is no failure. */
export const savePhoto = async (uri: string): Promise<void> => {
  try {
    const { granted } = await requestPermissionsAsync(true);
    if (granted) await saveToLibraryAsync(uri);
  } catch (error) {
    log('Unable to save the photo', error);
  }
};

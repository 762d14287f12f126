import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import { cropImage, getCropData } from './cropImage';

/**
 * A JPEG of what a view shows. The view needs `collapsable={false}`, and must stay on screen until this
 * has answered.
 */
export const captureView = async (view: View): Promise<{ base64: string; uri: string }> => {
  const file = await captureRef(view, { format: 'png' });
  // iOS answers with a bare path.
  const uri = file.startsWith('/') ? `file://${file}` : file;
  return cropImage(uri, (picture) => getCropData(undefined, picture));
};

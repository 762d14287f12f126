import type { ImageURISource } from 'react-native';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { type GlyphRequest, glyphImage } from './glyphImage';
import type { IconName } from './iconNames';

export type GlyphImages = Partial<Record<IconName, ImageURISource>>;

/** All the pictures or, when one fails, none. */
export const generateImages = async (requests: readonly GlyphRequest[]): Promise<GlyphImages | undefined> => {
  try {
    const images = await Promise.all(requests.map(glyphImage));
    return Object.fromEntries(requests.map(({ name }, index) => [name, images[index]]));
  } catch (errorObject) {
    captureErrorReport({ errorMessage: 'Error with IconUtils', errorObject });
  }
};

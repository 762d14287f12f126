import { renderToImageAsync } from 'expo-font';
import type { ImageURISource } from 'react-native';
import { glyphCodes, ICON_FONT } from './glyphs';
import type { IconName } from './iconNames';

export type GlyphRequest = { name: IconName; size: number; color?: string };

/** A picture of a glyph, for controls that take no elements. */
export const glyphImage = ({ name, size, color }: GlyphRequest): Promise<ImageURISource> =>
  renderToImageAsync(String.fromCharCode(glyphCodes[name]), {
    fontFamily: ICON_FONT,
    size,
    lineHeight: size,
    color,
  });

import type { ImageURISource } from 'react-native';
import type { GlyphRequest } from './glyphImage';
import { glyphCodes, ICON_FONT } from './glyphs';

const SCALE = 3;

export const glyphImage = async ({ name, size, color = 'black' }: GlyphRequest): Promise<ImageURISource> => {
  const font = `${size * SCALE}px ${ICON_FONT}`;
  const glyph = String.fromCharCode(glyphCodes[name]);
  await document.fonts.load(font, glyph);
  const canvas = document.createElement('canvas');
  canvas.width = size * SCALE;
  canvas.height = size * SCALE;
  const context = canvas.getContext('2d');
  if (!context) throw new Error('This browser draws no pictures');
  context.font = font;
  context.fillStyle = color;
  context.textBaseline = 'alphabetic';
  // The baseline of the font lies a sixteenth above the lower edge of its glyphs.
  context.fillText(glyph, 0, (size * SCALE * 15) / 16);
  return { uri: canvas.toDataURL(), width: size, height: size, scale: SCALE };
};

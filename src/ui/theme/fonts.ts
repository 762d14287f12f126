/*
 * Names the font families by role: one set for both markets and one for each.
 */
import { Platform } from 'react-native';

/**
 * Everything but iOS, the web included, gets the second name. iOS looks a font up by the name
 * inside its file, which can differ from the file's name.
 */
const perPlatform = (ios: string, other: string) => (Platform.OS === 'ios' ? ios : other);

export const baseFonts = {
  SERIF: 'TiemposHeadline-Regular',
  SERIF_BOLD: 'TiemposHeadline-Bold',
  SERIF_LIGHT: 'TiemposText-Regular',
  SERIF_SEMI_BOLD: perPlatform('TiemposText-Semibold', 'TiemposText-SemiBold'),
  SERIF_ITALIC: 'TiemposText-RegularItalic',
  SERIF_SEMI_BOLD_ITALIC: perPlatform('TiemposText-SemiboldItalic', 'TiemposText-SemiBoldItalic'),
};

/** Each role takes the cut one step lighter than its name. */
export const ukFonts = {
  SANS_SERIF: 'Roboto-Light',
  SANS_SERIF_MEDIUM: 'Roboto-Regular',
  SANS_SERIF_BOLD: 'Roboto-Medium',
  SANS_SERIF_ITALIC: 'Roboto-LightItalic',
  SCRIPT: perPlatform('HV Script', 'HVScript-Regular'),
};

export const usFonts = {
  SANS_SERIF: perPlatform('Calibre', 'Calibre-Regular'),
  SANS_SERIF_MEDIUM: 'Calibre-Medium',
  SANS_SERIF_BOLD: 'Calibre-Bold',
  SCRIPT: perPlatform('Halvora Sans', 'HVSans-Regular'),
};

/**
 * The us set has no italic sans serif, so code that reads it must cope with undefined.
 */
export type Fonts = typeof baseFonts & typeof usFonts & { SANS_SERIF_ITALIC?: string };

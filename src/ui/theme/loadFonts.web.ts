import { Asset } from 'expo-asset';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { ICON_FONT } from '../icons/glyphs';
import { appTheme } from './appTheme';

const files: Record<string, number> = {
  [ICON_FONT]: require('../../../assets/fonts/icomoon.ttf'),
  'Calibre-Bold': require('../../../assets/fonts/Calibre-Bold.ttf'),
  'Calibre-Medium': require('../../../assets/fonts/Calibre-Medium.ttf'),
  'Calibre-Regular': require('../../../assets/fonts/Calibre-Regular.ttf'),
  'HVSans-Regular': require('../../../assets/fonts/HVSans-Regular.ttf'),
  'HVScript-Regular': require('../../../assets/fonts/HVScript-Regular.ttf'),
  'Roboto-Light': require('../../../assets/fonts/Roboto-Light.ttf'),
  'Roboto-LightItalic': require('../../../assets/fonts/Roboto-LightItalic.ttf'),
  'Roboto-Medium': require('../../../assets/fonts/Roboto-Medium.ttf'),
  'Roboto-Regular': require('../../../assets/fonts/Roboto-Regular.ttf'),
  'TiemposHeadline-Bold': require('../../../assets/fonts/TiemposHeadline-Bold.ttf'),
  'TiemposHeadline-Regular': require('../../../assets/fonts/TiemposHeadline-Regular.ttf'),
  'TiemposText-Regular': require('../../../assets/fonts/TiemposText-Regular.ttf'),
  'TiemposText-RegularItalic': require('../../../assets/fonts/TiemposText-RegularItalic.ttf'),
  'TiemposText-SemiBold': require('../../../assets/fonts/TiemposText-SemiBold.ttf'),
  'TiemposText-SemiBoldItalic': require('../../../assets/fonts/TiemposText-SemiBoldItalic.ttf'),
};

const { fonts } = appTheme;
const firstScreen = [
  ICON_FONT,
  fonts.SANS_SERIF,
  fonts.SANS_SERIF_MEDIUM,
  fonts.SANS_SERIF_BOLD,
  fonts.SCRIPT,
];

/** What nobody has looked at yet can wait until the first screen is up. */
const LATER = 2000;

/** Not by way of expo-font: there each later font makes the browser forget the earlier ones for a moment. */
const declare = ([family, file]: [string, number]): FontFace => {
  const font = new FontFace(family, `url(${Asset.fromModule(file).uri})`, { display: 'block' });
  document.fonts.add(font);
  return font;
};

const load = async (declared: FontFace[]): Promise<void> => {
  try {
    await Promise.all(declared.map((font) => font.load()));
  } catch (errorObject) {
    // The browser's own font takes the place of one that fails: no reason to stop.
    captureErrorReport({ errorMessage: 'Error loading fonts', errorObject });
  }
};

let started: Promise<void> | undefined;

/** Resolves as soon as the first screen can be drawn; a text that needs another font sooner fetches it. */
export const loadFonts = (): Promise<void> => {
  const all = Object.entries(files);
  started ??= load(all.filter(([family]) => firstScreen.includes(family)).map(declare)).then(() => {
    const others = all.filter(([family]) => !firstScreen.includes(family));
    const declared = others.map(declare);
    setTimeout(() => load(declared), LATER);
  });
  return started;
};

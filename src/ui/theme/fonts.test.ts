import { readFileSync } from 'node:fs';
import { basename } from 'node:path';
import { Platform } from 'react-native';
import app from '../../../app.json';
import { ICON_FONT } from '../icons/glyphs';
import { baseFonts, ukFonts, usFonts } from './fonts';

const files = JSON.stringify(app.expo.plugins).match(/assets\/fonts\/[\w-]+\.ttf/g) ?? [];

/** Android finds a font by its file's name, iOS by a name that stands inside the file. */
const resolves = (family: string) =>
  Platform.OS === 'android'
    ? files.some((file) => basename(file) === `${family}.ttf`)
    : files.some((file) => readFileSync(file).includes(Buffer.from(family, 'utf16le').swap16()));

test('every font that the themes name is built into the app', () => {
  const families = [baseFonts, ukFonts, usFonts].flatMap((fonts) => Object.values(fonts));
  expect([ICON_FONT, ...families].filter((family) => !resolves(family))).toEqual([]);
});

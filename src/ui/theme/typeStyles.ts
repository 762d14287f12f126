import { Platform, type TextStyle } from 'react-native';
import type { Colors } from './colors';
import type { Fonts } from './fonts';

const text = (fontFamily: string | undefined, fontSize: number, lineHeight: number, color: string) => ({
  fontFamily,
  fontSize,
  lineHeight,
  color,
});

/** From the top of the script's "b" to the foot of its "g", in font sizes. */
const SCRIPT_REACH = 1.45;

/** Its letters are higher than its lines, and phones cut off what reaches beyond a text's own box. */
const script = (...[fontFamily, fontSize, lineHeight, color]: Parameters<typeof text>): TextStyle => {
  const beyond = Platform.OS === 'web' ? 0 : Math.ceil((SCRIPT_REACH * fontSize - lineHeight) / 2);
  return {
    ...text(fontFamily, fontSize, lineHeight, color),
    ...(beyond > 0 && { paddingVertical: beyond, marginVertical: -beyond }),
  };
};

export const ukTypeStyles = (colors: Colors, fonts: Fonts) => ({
  extremelyLoud: script(fonts.SCRIPT, 103, 103, colors.brandRed),
  veryLoud: script(fonts.SCRIPT, 88, 83, colors.brandRed),
  loud: script(fonts.SCRIPT, 60, 60, colors.brandRed),
  lessLoud: script(fonts.SCRIPT, 48, 48, colors.brandRed),
  loudNormal: script(fonts.SCRIPT, 44, 64, colors.brandRed),
  normal: script(fonts.SCRIPT, 40, 40, colors.brandRed),
  veryConfident: text(fonts.SERIF, 48, 48, colors.primaryDark),
  confident: text(fonts.SERIF, 32, 40, colors.primaryDark),
  veryStrong: text(fonts.SERIF, 38, 42, colors.primaryDark),
  simpleStrong: text(fonts.SERIF_LIGHT, 34, 34, colors.primaryDark),
  mediumStrong: text(fonts.SERIF, 28, 34, colors.brandRed),
  strong: text(fonts.SERIF, 24, 32, colors.primaryDark),
  details: text(fonts.SANS_SERIF_BOLD, 18, 24, colors.primaryDark),
  formalStrongClassic: text(fonts.SERIF, 24, 32, colors.primaryDark),
  formalStrong: text(fonts.SANS_SERIF_MEDIUM, 22, 30, colors.primaryDark),
  formalStrongSmall: text(fonts.SANS_SERIF_MEDIUM, 18, 24, colors.primaryDark),
  formalMedium: text(fonts.SANS_SERIF_MEDIUM, 18, 30, colors.primaryDark),
  formal: text(fonts.SANS_SERIF_MEDIUM, 16, 24, colors.primaryDark),
  formalLightTone: text(fonts.SANS_SERIF_MEDIUM, 16, 24, colors.midTone),
  formalOriginal: text(fonts.SANS_SERIF, 16, 24, colors.primaryDark),
  formalOriginalMedium: text(fonts.SANS_SERIF_MEDIUM, 16, 20, colors.primaryDark),
  formalOriginalSmall: text(fonts.SANS_SERIF, 16, 21, colors.primaryDark),
  formalOriginalClassic: text(fonts.SERIF_LIGHT, 16, 24, colors.primaryDark),
  formalOriginalLarge: text(fonts.SERIF_LIGHT, 18, 24, colors.primaryDark),
  formalOriginalLight: text(fonts.SERIF_LIGHT, 16, 20, colors.primaryDark),
  formalOriginalBold: text(fonts.SERIF_BOLD, 16, 24, colors.primaryDark),
  formalLight: text(fonts.SANS_SERIF_MEDIUM, 12, 18, colors.primaryDark),
  primaryLightSmall: text(fonts.SANS_SERIF, 12, 18, colors.primaryDark),
  primaryLight: text(fonts.SANS_SERIF, 16, 18, colors.primaryDark),
  primaryElegant: text(fonts.SANS_SERIF, 18, 28, colors.primaryDark),
  primaryOriginal: text(fonts.SANS_SERIF, 16, 24, colors.primaryDark),
  primaryOriginalItalic: text(fonts.SANS_SERIF_ITALIC, 16, 24, colors.primaryDark),
  primaryOriginalBold: text(fonts.SANS_SERIF_BOLD, 16, 24, colors.primaryDark),
  primaryOriginalBoldSmall: text(fonts.SANS_SERIF_BOLD, 16, 16, colors.primaryDark),
  primaryFootnote: text(fonts.SANS_SERIF_MEDIUM, 14, 20, colors.primaryDark),
  primaryFootnoteHeader: text(fonts.SANS_SERIF_MEDIUM, 14, 22, colors.brandRed),
  primaryFootnoteLight: text(fonts.SANS_SERIF, 14, 20, colors.primaryDark),
  crownLarge: script(fonts.SCRIPT, 120, 115, colors.primaryDark),
  crown: script(fonts.SCRIPT, 90, 90, colors.primaryDark),
  titles: script(fonts.SCRIPT, 36, 40, colors.primaryDark),
  primaryHeaderTiemposMedium: text(fonts.SERIF, 24, 32, colors.primaryDark),
  primaryHeaderTiemposSemiBold: text(fonts.SERIF_SEMI_BOLD, 24, 32, colors.primaryDark),
  primaryHeaderTiemposSemiBoldLight: text(fonts.SERIF_SEMI_BOLD, 18, 24, colors.white),
  primaryTiemposTextRegular: text(fonts.SERIF_LIGHT, 20, 32, colors.primaryDark),
  smallPrimaryTiemposTextRegular: text(fonts.SERIF_LIGHT, 14, 24, colors.primaryDark),
  secondaryHeaderTiemposMedium: text(fonts.SERIF, 20, 26, colors.primaryDark),
  primaryHeaderTiempos: text(fonts.SERIF_LIGHT, 24, 32, colors.primaryDark),
  primaryHeaderTiemposCompact: text(fonts.SERIF_LIGHT, 24, 24, colors.primaryDark),
  secondaryHeaderTiempos: text(fonts.SERIF_LIGHT, 20, 20, colors.primaryDark),
  tertiaryHeaderTiempos: text(fonts.SERIF, 18, 18, colors.primaryDark),
  primaryHeaderRoboto: text(fonts.SANS_SERIF, 24, 32, colors.primaryDark),
  secondaryHeader: text(fonts.SERIF, 20, 24, colors.primaryDark),
  primaryElegantSmall: text(fonts.SANS_SERIF, 18, 24, colors.primaryDark),
  smallTitles: text(fonts.SANS_SERIF_MEDIUM, 16, 24, colors.primaryDark),
  body: text(fonts.SANS_SERIF, 16, 24, colors.primaryDark),
  dataValue: text(fonts.SANS_SERIF_MEDIUM, 14, 24, colors.primaryDark),
  dataLabels: text(fonts.SANS_SERIF, 14, 16, colors.primaryDark),
  dataLabelsLarge: text(fonts.SANS_SERIF, 14, 20, colors.primaryDark),
  smallHeader: text(fonts.SANS_SERIF, 14, 22, colors.primaryDark),
  dataLabelsSmall: text(fonts.SANS_SERIF, 12, 16, colors.primaryDark),
  annotationLight: text(fonts.SANS_SERIF, 12, 24, colors.primaryDark),
  annotation: text(fonts.SANS_SERIF_MEDIUM, 12, 24, colors.primaryDark),
  annotationMedium: text(fonts.SANS_SERIF_MEDIUM, 12, 16, colors.primaryDark),
  annotationSmall: text(fonts.SANS_SERIF_MEDIUM, 12, 12, colors.primaryDark),
  smallButton: text(fonts.SANS_SERIF_MEDIUM, 16, 16, colors.primaryLight),
  errorLabel: text(fonts.SANS_SERIF_MEDIUM, 16, 20, colors.brandRed),
  detailTitle: text(fonts.SERIF, 18, 32, colors.primaryDark),
  headerTiempos: text(fonts.SERIF, 22, 30, colors.primaryDark),
  descriptionHeader: text(fonts.SERIF_LIGHT, 20, 24, colors.primaryDark),
  dataLabelsMedium: text(fonts.SANS_SERIF_MEDIUM, 14, 16, colors.primaryDark),
});

export const usTypeStyles = (colors: Colors, fonts: Fonts) => ({
  veryLoud: text(fonts.SCRIPT, 64, Platform.OS === 'ios' ? 64 : 82, colors.primaryDark),
  confident: text(fonts.SERIF, 32, 40, colors.primaryDark),
  strong: { ...text(fonts.SERIF, 24, 32, colors.primaryDark), paddingBottom: 2 },
  details: text(fonts.SANS_SERIF_MEDIUM, 18, 24, colors.primaryDark),
  formal: text(fonts.SANS_SERIF_MEDIUM, 18, 24, colors.primaryDark),
  formalOriginal: text(fonts.SANS_SERIF, 18, 24, colors.primaryDark),
  formalLight: text(fonts.SANS_SERIF, 14, 16, colors.primaryDark),
  primaryElegant: { ...text(fonts.SERIF_LIGHT, 18, 32, colors.primaryDark), paddingBottom: 2 },
  primaryOriginal: { ...text(fonts.SERIF_LIGHT, 16, 24, colors.primaryDark), paddingBottom: 2 },
  primaryOriginalItalic: { ...text(fonts.SERIF_ITALIC, 16, 24, colors.primaryDark), paddingBottom: 2 },
  primaryOriginalBold: { ...text(fonts.SERIF_BOLD, 16, 24, colors.primaryDark), paddingBottom: 2 },
  primaryFootnote: text(fonts.SERIF_LIGHT, 14, 20, colors.primaryDark),
});

type SharedName = keyof ReturnType<typeof usTypeStyles>;
type UkOnlyName = Exclude<keyof ReturnType<typeof ukTypeStyles>, SharedName>;

/** The US market has only a few of the styles; text that asks for another gets the phone's own look. */
export type TypeStyles = Record<SharedName, TextStyle> & Partial<Record<UkOnlyName, TextStyle>>;

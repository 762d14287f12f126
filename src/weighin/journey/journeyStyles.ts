import { StyleSheet } from 'react-native';
import { appTheme } from '@/ui/theme/appTheme';
import { column } from '@/ui/theme/column';
import { size } from '@/ui/theme/size';

const { baseStyle, colors, metrics } = appTheme;
const centred = { textAlign: 'center', marginHorizontal: size(5) } as const;

export const journeyStyles = StyleSheet.create({
  body: { ...column, flexGrow: 1, gap: size(4), paddingTop: size(4), paddingBottom: size(8) },
  middle: { justifyContent: 'center', paddingBottom: size(16) },
  title: { ...baseStyle.strong, ...centred, color: colors.brandRed },
  loudTitle: {
    ...baseStyle.veryLoud,
    // Its longest word is wider than a small phone.
    ...(metrics.isCompactDevice ? baseStyle.loud : { lineHeight: size(22) }),
    color: colors.brandRed,
    textAlign: 'center',
  },
  /** For a word that the loud title has no room for. */
  longTitle: { ...baseStyle.loud, textAlign: 'center' },
  info: { ...baseStyle.primaryOriginal, ...centred },
  formal: { ...baseStyle.formal, ...centred },
  red: { color: colors.brandRed },
  input: { marginTop: size(2) },
  button: { alignSelf: 'center', width: '90%', marginTop: size(4) },
});

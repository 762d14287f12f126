import { StyleSheet } from 'react-native';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors, metrics } = appTheme;

/** The introduction is set larger than other screens, where the phone has room. */
export const byDevice = <Value>(compact: Value, other: Value) => (metrics.isCompactDevice ? compact : other);

/** Centred text; each pair is a font size and a line height. */
export const centred = (compact: [number, number], other: [number, number]) => {
  const [fontSize, lineHeight] = byDevice(compact, other);
  return { fontSize, lineHeight, textAlign: 'center' } as const;
};

export const introStyles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    gap: size(6),
    paddingVertical: size(12),
    paddingHorizontal: size(6),
    backgroundColor: colors.warmTone,
  },
  description: { ...baseStyle.formalOriginalSmall, ...centred([16, 24], [24, 32]) },
  elegant: { ...baseStyle.primaryElegant, ...centred([20, 28], [24, 32]) },
  serif: { ...baseStyle.primaryHeaderTiempos, ...centred([24, 32], [32, 44]) },
  captionLight: { ...baseStyle.formalOriginal, ...centred([20, 32], [24, 36]) },
  captionBold: { ...baseStyle.formalStrongSmall, ...centred([20, 32], [24, 36]) },
  red: { color: colors.brandRed },
  purple: { color: colors.vittaraStepColors.purple },
});

import { StyleSheet } from 'react-native';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors, metrics } = appTheme;

/** The frame of a field that holds a small label above its value, and perhaps an icon at its end. */
export const fieldBox = StyleSheet.create({
  frame: {
    minHeight: size(14),
    justifyContent: 'center',
    paddingHorizontal: size(3),
    borderWidth: 1,
    borderColor: colors.lightTone,
    borderRadius: metrics.borderRadius,
  },
  wrong: { borderColor: colors.brandRed },
  row: { flexDirection: 'row', alignItems: 'center', gap: size(2) },
  texts: { flex: 1, paddingVertical: size(1) },
  label: { ...baseStyle.formalLight, color: colors.darkTone56 },
  value: baseStyle.formalOriginal,
});

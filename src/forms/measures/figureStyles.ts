import { StyleSheet } from 'react-native';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors, metrics } = appTheme;

/** Numbers and their units inside a circle or a badge, and the button that stands there before. */
export const figureStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'center', gap: 2 },
  large: metrics.largerDevice ? baseStyle.confident : baseStyle.strong,
  small: {
    ...(metrics.largerDevice ? baseStyle.strong : baseStyle.primaryElegant),
    fontFamily: baseStyle.strong.fontFamily,
    marginLeft: 2,
  },
  unit: { ...baseStyle.formal, color: colors.darkTransparent },
  smallUnit: { ...baseStyle.formalLight, color: colors.darkTransparent },
  startButton: { alignSelf: 'center', width: Math.min(metrics.screenWidth, size(120)) - size(12) },
});

import { StyleSheet } from 'react-native';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { useMetrics } from '@/ui/theme/useMetrics';

const { baseStyle, colors, metrics } = appTheme;

/** The room of a figure: a tablet's is that of a large phone. */
export const useFigureRoom = () => Math.min(useMetrics().screenWidth, size(120));

/** The button that stands where the figure will be. */
export const useStartButtonStyle = () =>
  ({ alignSelf: 'center', width: useFigureRoom() - size(12) }) as const;

/** Numbers and their units inside a circle or a badge. */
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
});

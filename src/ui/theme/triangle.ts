import type { ColorValue, ViewStyle } from 'react-native';
import { colors } from './colors';

export const triangle = (
  tip: 'up' | 'down',
  width: number,
  height: number,
  color: ColorValue,
): ViewStyle => ({
  width: 0,
  height: 0,
  borderLeftWidth: width / 2,
  borderRightWidth: width / 2,
  borderLeftColor: colors.transparent,
  borderRightColor: colors.transparent,
  ...(tip === 'up'
    ? { borderBottomWidth: height, borderBottomColor: color }
    : { borderTopWidth: height, borderTopColor: color }),
});

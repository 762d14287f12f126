import { type ColorValue, processColor } from 'react-native';

/** Whether light lettering reads better on it than dark. A see-through colour counts as light. */
export const isDark = (color: ColorValue | undefined): boolean => {
  const argb = processColor(color);
  if (typeof argb !== 'number') return false;
  const channel = (shift: number) => (argb >>> shift) & 255;
  return channel(24) > 127 && 0.3 * channel(16) + 0.59 * channel(8) + 0.11 * channel(0) < 150;
};

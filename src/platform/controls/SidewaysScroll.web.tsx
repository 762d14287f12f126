import { ScrollView, type ViewStyle } from 'react-native';
import type { SidewaysScrollProps } from './SidewaysScroll';

/** A plain mouse moves such a strip by its bar only, which also tells that there is more. */
const hasMouse = matchMedia('(hover: hover) and (pointer: fine)').matches;

export const SidewaysScroll = ({ style, ...props }: SidewaysScrollProps) => (
  <ScrollView {...props} horizontal showsHorizontalScrollIndicator={hasMouse} style={[thinBar, style]} />
);

const thinBar = { scrollbarWidth: 'thin' } as ViewStyle;

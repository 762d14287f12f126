import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

export type SidewaysScrollProps = Omit<ScrollViewProps, 'horizontal' | 'showsHorizontalScrollIndicator'> & {
  ref?: Ref<ScrollView>;
};

/** A strip that may be longer than the screen is wide. */
export const SidewaysScroll = (props: SidewaysScrollProps) => (
  <ScrollView {...props} horizontal showsHorizontalScrollIndicator={false} />
);

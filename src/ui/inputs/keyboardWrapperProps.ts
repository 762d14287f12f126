import type { ReactNode, Ref } from 'react';
import type { Animated, ScrollView, ScrollViewProps, StyleProp, ViewStyle } from 'react-native';

export type KeyboardWrapperProps = {
  children?: ReactNode;
  ref?: Ref<ScrollView>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Usually maps the offset onto an animated value. */
  onScroll?: Animated.WithAnimatedValue<ScrollViewProps['onScroll']>;
  testID?: string;
  keyboardShouldPersistTaps?: 'handled' | 'always';
  // The rest concerns iOS alone.
  style?: StyleProp<ViewStyle>;
  behaviour?: 'padding' | 'position';
  keyboardVerticalOffset?: number;
};

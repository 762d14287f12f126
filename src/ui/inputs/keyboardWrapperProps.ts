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
  /** The keyboard bars to draw: one for each input that names its own. */
  inputAccessoryIDs?: string[];
  behaviour?: 'padding' | 'position';
  keyboardVerticalOffset?: number;
};

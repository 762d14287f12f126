import { Animated, View } from 'react-native';
import type { KeyboardWrapperProps } from './keyboardWrapperProps';

/** The scrolling body of a screen with text inputs. */
export const KeyboardWrapper = ({
  children,
  ref,
  contentContainerStyle,
  onScroll,
  testID,
  keyboardShouldPersistTaps = 'handled',
}: KeyboardWrapperProps) => (
  <Animated.ScrollView
    ref={ref}
    testID={testID}
    keyboardShouldPersistTaps={keyboardShouldPersistTaps}
    contentContainerStyle={contentContainerStyle}
    scrollEventThrottle={1}
    onScroll={onScroll}
  >
    <View style={contentContainerStyle}>{children}</View>
  </Animated.ScrollView>
);

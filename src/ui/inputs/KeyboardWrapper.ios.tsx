import { Animated, KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { appTheme } from '../theme/appTheme';
import type { KeyboardWrapperProps } from './keyboardWrapperProps';

const { colors } = appTheme;

/** The scrolling body of a screen with text inputs: makes room for the keyboard. */
export const KeyboardWrapper = ({
  children,
  ref,
  style,
  contentContainerStyle,
  onScroll,
  testID,
  keyboardShouldPersistTaps = 'handled',
  behaviour = 'padding',
  keyboardVerticalOffset = 0,
}: KeyboardWrapperProps) => (
  <View style={[styles.container, style]}>
    <KeyboardAvoidingView
      style={styles.fill}
      behavior={behaviour}
      keyboardVerticalOffset={keyboardVerticalOffset}
    >
      <Animated.ScrollView
        ref={ref}
        testID={testID}
        keyboardDismissMode="interactive"
        keyboardShouldPersistTaps={keyboardShouldPersistTaps}
        automaticallyAdjustKeyboardInsets
        contentInsetAdjustmentBehavior="always"
        contentContainerStyle={contentContainerStyle}
        scrollEventThrottle={1}
        onScroll={onScroll}
      >
        {children}
      </Animated.ScrollView>
    </KeyboardAvoidingView>
  </View>
);

const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: colors.primaryLight },
  fill: { flex: 1 },
});

import {
  Animated,
  InputAccessoryView,
  Keyboard,
  KeyboardAvoidingView,
  Pressable,
  StyleSheet,
  View,
} from 'react-native';
import { LocaleText } from '../controls/LocaleText';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';
import { INPUT_ACCESSORY_VIEW_ID } from './inputAccessoryViewId';
import type { KeyboardWrapperProps } from './keyboardWrapperProps';

const { baseStyle, colors } = appTheme;

/** The scrolling body of a screen with text inputs: makes room for the keyboard and gives it a "Done" bar. */
export const KeyboardWrapper = ({
  children,
  ref,
  style,
  contentContainerStyle,
  onScroll,
  testID,
  keyboardShouldPersistTaps = 'handled',
  inputAccessoryIDs = [INPUT_ACCESSORY_VIEW_ID],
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
    {inputAccessoryIDs.map((id) => (
      <InputAccessoryView key={id} nativeID={id} backgroundColor={colors.primaryLight}>
        <View style={styles.bar}>
          <Pressable
            accessibilityRole="button"
            hitSlop={size(2)}
            onPress={() => Keyboard.dismiss()}
            style={({ pressed }) => pressed && styles.pressed}
          >
            <LocaleText id="keyboardWrapper.confirmButton.title" accessible={false} style={styles.done} />
          </Pressable>
        </View>
      </InputAccessoryView>
    ))}
  </View>
);

const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: colors.primaryLight },
  fill: { flex: 1 },
  pressed: { opacity: 0.7 },
  bar: {
    alignItems: 'flex-end',
    paddingHorizontal: size(4),
    paddingVertical: size(2),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.midTone,
  },
  done: {
    ...baseStyle.smallTitles,
    color: colors.brandRed,
    textAlign: 'right',
    paddingVertical: 5,
    paddingHorizontal: size(4),
  },
});

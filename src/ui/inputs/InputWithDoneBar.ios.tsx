import { useId } from 'react';
import { InputAccessoryView, Keyboard, Pressable, StyleSheet, TextInput, View } from 'react-native';
import { LocaleText } from '../controls/LocaleText';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';
import type { InputWithDoneBarProps } from './InputWithDoneBar';

const { baseStyle, colors } = appTheme;

// A bar looks for its one input only as it appears, so the two come and go together.
export const InputWithDoneBar = (props: InputWithDoneBarProps) => {
  const id = useId();
  return (
    <>
      <TextInput {...props} inputAccessoryViewID={id} />
      <InputAccessoryView nativeID={id} backgroundColor={colors.primaryLight}>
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
    </>
  );
};

const styles = StyleSheet.create({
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

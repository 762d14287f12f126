import { type StyleProp, StyleSheet, type TextInputProps, View, type ViewStyle } from 'react-native';
import { LocaleText } from '@/ui/controls/LocaleText';
import type { FieldInput, FieldMeta } from '@/ui/inputs/fieldProps';
import { InputWithDoneBar } from '@/ui/inputs/InputWithDoneBar';
import { stripUbb } from '@/ui/richText/stripUbb';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

export type TextAreaProps = Omit<TextInputProps, 'value' | 'onChange' | 'onChangeText' | 'maxLength'> & {
  input: Pick<FieldInput<string>, 'value' | 'onChange'> & Partial<FieldInput<string>>;
  meta?: FieldMeta;
  form?: string;
  textAreaStyle?: StyleProp<ViewStyle>;
  charLimit?: number;
  /** Shows how many characters are left. */
  showCharLimit?: boolean;
  onInputFocus?: () => void;
};

/** The text input for longer texts. Members neither see nor enter markup. */
export const TextArea = ({
  input,
  meta: _meta,
  form: _form,
  textAreaStyle,
  style,
  charLimit = 0,
  showCharLimit = false,
  onInputFocus,
  onBlur,
  onFocus,
  ...textInput
}: TextAreaProps) => {
  const text = stripUbb(input.value ?? '');
  return (
    <View style={textAreaStyle}>
      <InputWithDoneBar
        accessibilityLabel={textInput.placeholder}
        {...textInput}
        value={text}
        onChangeText={(entered) => input.onChange(stripUbb(entered ?? ''))}
        onBlur={(event) => {
          input.onBlur?.();
          onBlur?.(event);
        }}
        onFocus={(event) => {
          input.onFocus?.();
          onInputFocus?.();
          onFocus?.(event);
        }}
        maxLength={charLimit > 0 ? charLimit : undefined}
        placeholderTextColor={colors.darkTone56}
        underlineColorAndroid="transparent"
        style={[styles.input, style]}
      />
      {showCharLimit && (
        <LocaleText
          id="createPost.formattedCharacterCount"
          params={{ CHARACTER_COUNT: charLimit - text.length }}
          style={styles.counter}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  input: {
    ...baseStyle.primaryOriginal,
    borderWidth: 1,
    borderColor: colors.lightTone,
    borderRadius: 4,
    height: 150,
    marginTop: size(5),
    padding: size(2),
    textAlignVertical: 'top',
  },
  counter: {
    ...baseStyle.primaryOriginal,
    position: 'absolute',
    bottom: 10,
    right: 10,
    color: colors.midTone,
  },
});

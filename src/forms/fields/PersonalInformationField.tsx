import { type Ref, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { keepCaret } from '@/platform/controls/keepCaret';
import { IconButton } from '@/ui/icons/IconButton';
import type { IconName } from '@/ui/icons/iconNames';
import type { FieldInput, FieldMeta } from '@/ui/inputs/fieldProps';
import { InputWithDoneBar } from '@/ui/inputs/InputWithDoneBar';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { fieldBox } from './fieldBox';

const { colors } = appTheme;

export type PersonalInformationFieldProps = Omit<
  TextInputProps,
  'value' | 'onChange' | 'onChangeText' | 'onFocus' | 'onBlur' | 'style'
> & {
  input: Pick<FieldInput<string>, 'value' | 'onChange'>;
  /** The frame of an invalid field takes the brand colour. */
  meta?: Pick<FieldMeta, 'invalid'>;
  form?: string;
  label: string;
  useLabelAsPlaceholder?: boolean;
  /** Blanks at its ends are part of it, as where it is asked for later. */
  isPassword?: boolean;
  /** How what was typed is shown, such as a phone number in its groups. */
  mask?: (typed: string) => string;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  onPersonalInfoFieldFocus?: () => void;
  inputRef?: Ref<TextInput>;
  hasButton?: boolean;
  buttonIcon?: IconName;
  onButtonPress?: () => void;
  iconAccessibilityLabel?: string;
};

/**
 * One labelled line of text. It shows what was typed and stores that trimmed, so it takes the form's value only
 * at first: give it a new `key` to show another.
 */
export const PersonalInformationField = ({
  input,
  meta,
  form: _form,
  label,
  useLabelAsPlaceholder = false,
  isPassword = false,
  mask,
  containerStyle,
  textStyle,
  onPersonalInfoFieldFocus,
  inputRef,
  hasButton = false,
  buttonIcon,
  onButtonPress,
  iconAccessibilityLabel = '',
  maxLength = 0,
  ...entry
}: PersonalInformationFieldProps) => {
  const [typed, setTyped] = useState(input.value);
  const handleChange = (text: string) => {
    setTyped(text);
    input.onChange(isPassword ? text : text.trim());
  };
  return (
    <View style={[fieldBox.frame, fieldBox.row, containerStyle, meta?.invalid && fieldBox.wrong]}>
      <View style={styles.texts}>
        {!useLabelAsPlaceholder && (
          <Text aria-hidden style={[fieldBox.label, styles.label]}>
            {label}
          </Text>
        )}
        <InputWithDoneBar
          accessibilityLabel={label}
          autoCapitalize={entry.textContentType === 'oneTimeCode' ? 'none' : 'sentences'}
          placeholder={useLabelAsPlaceholder ? label : undefined}
          placeholderTextColor={colors.midTone}
          underlineColorAndroid="transparent"
          {...entry}
          ref={inputRef}
          value={mask ? mask(typed) : typed}
          maxLength={maxLength > 0 ? maxLength : undefined}
          onChange={mask && keepCaret}
          onChangeText={handleChange}
          onFocus={() => onPersonalInfoFieldFocus?.()}
          style={[fieldBox.value, styles.entry, !useLabelAsPlaceholder && styles.underLabel, textStyle]}
        />
      </View>
      {hasButton && buttonIcon && (
        <IconButton
          isRepeatable
          icon={buttonIcon}
          iconSize={size(6)}
          iconColor={colors.midTone}
          accessibilityLabel={iconAccessibilityLabel}
          onPress={() => onButtonPress?.()}
        />
      )}
    </View>
  );
};

const LABEL_ROOM = size(5);

const styles = StyleSheet.create({
  texts: { flex: 1 },
  // The entry reaches up over its label, so that a tap anywhere in the frame is a tap on it.
  label: { marginTop: size(1), minHeight: LABEL_ROOM, marginBottom: -LABEL_ROOM - size(1) },
  entry: { lineHeight: undefined, minHeight: size(13), padding: 0, outlineStyle: 'solid', outlineWidth: 0 },
  underLabel: { paddingTop: LABEL_ROOM },
});

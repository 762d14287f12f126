import type { Ref } from 'react';
import {
  type KeyboardTypeOptions,
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { Icon } from '../icons/Icon';
import { IconButton } from '../icons/IconButton';
import { type IconName, iconNames } from '../icons/iconNames';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';
import type { FieldInput, FieldMeta } from './fieldProps';
import { InputWithDoneBar } from './InputWithDoneBar';

const { baseStyle, colors } = appTheme;

type PreviewInputProps = Omit<TextInputProps, 'value' | 'onChange' | 'onChangeText' | 'style'> & {
  input: Pick<FieldInput<string>, 'value' | 'onChange'> & Partial<FieldInput<string>>;
  meta?: FieldMeta;
  form?: string;
  inputRef?: Ref<TextInput>;
  showClear?: boolean;
  clearLabel?: string;
  /** Called once the clear button has emptied the field. */
  onClear?: () => void;
  iconName?: IconName;
  type?: KeyboardTypeOptions;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** The single-line text input of forms. Labels and errors are drawn beside it. */
export const PreviewInput = ({
  input,
  meta: _meta,
  form: _form,
  inputRef,
  showClear = false,
  clearLabel,
  onClear,
  iconName,
  type,
  style,
  textStyle,
  onBlur,
  onFocus,
  ...textInput
}: PreviewInputProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const clear = () => {
    input.onChange('');
    onClear?.();
  };
  return (
    <View style={[styles.row, style]}>
      <InputWithDoneBar
        // Browsers would show it in the colour of entered text.
        placeholderTextColor={colors.darkTone56}
        accessibilityLabel={textInput.placeholder}
        {...textInput}
        ref={inputRef}
        value={input.value}
        onChangeText={input.onChange}
        onBlur={(event) => {
          input.onBlur?.();
          onBlur?.(event);
        }}
        onFocus={(event) => {
          input.onFocus?.();
          onFocus?.(event);
        }}
        keyboardType={type}
        underlineColorAndroid="transparent"
        style={[styles.input, textStyle]}
      />
      {showClear && input.value.length > 0 && (
        <IconButton
          icon={iconNames.CROSS}
          iconSize={10}
          iconColor={colors.brandRed}
          containerStyle={styles.clear}
          accessibilityLabel={clearLabel ?? getMessage('previewInput.clearText')}
          onPress={clear}
        />
      )}
      {iconName && <Icon name={iconName} color={colors.midTone} style={styles.icon} />}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  input: { ...baseStyle.formalOriginal, lineHeight: undefined, flex: 1, minWidth: 0 },
  clear: { width: 25, marginRight: size(1), alignItems: 'center', justifyContent: 'center' },
  icon: { marginTop: size(3) },
});

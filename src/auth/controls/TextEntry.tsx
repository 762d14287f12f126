/*
 * Draws a text field that shows its label as the placeholder while idle and empty, and as small
 * text above the value otherwise. TextEntry keeps focus and hiding as local state, while the text
 * itself comes in as a prop. FormTextEntry hands its props to EnhancedField with BoundTextEntry as
 * the component, which turns the form's input into the value and handlers that TextEntry takes.
 */
import { useState } from 'react';
import { StyleSheet, Text, TextInput, type TextInputProps, View } from 'react-native';
import { EnhancedField } from '@/forms/fields/EnhancedField';
import type { FieldProps } from '@/ui/inputs/fieldProps';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { RevealButton } from './RevealButton';

const { baseStyle, colors } = appTheme;

type TextEntryProps = Omit<TextInputProps, 'placeholder' | 'accessibilityLabel' | 'style'> & {
  label: string;
  /** Hides what is typed, until the member wants to see it. */
  isPassword?: boolean;
};

/**
 * Spread before the caller's props, which can therefore replace any of these, returnKeyType for
 * one.
 */
const passwordInput = {
  autoComplete: 'current-password',
  textContentType: 'password',
  returnKeyType: 'go',
} satisfies TextInputProps;

/** A text field whose label stays readable above what is typed. */
export const TextEntry = ({ label, isPassword = false, onFocus, onBlur, ...input }: TextEntryProps) => {
  const [isFocused, setIsFocused] = useState(false);
  // Takes isPassword at the first render only; from then on the reveal button flips it.
  const [isHidden, setIsHidden] = useState(isPassword);
  // A blurred field holding "a" keeps its label above; a blurred empty one shows it as the
  // placeholder again.
  const hasLabelAbove = isFocused || Boolean(input.value);
  return (
    <View style={styles.row}>
      <View style={styles.field}>
        {hasLabelAbove && (
          <Text aria-hidden maxFontSizeMultiplier={1.2} style={styles.label}>
            {label}
          </Text>
        )}
        <TextInput
          autoCapitalize="none"
          autoCorrect={false}
          secureTextEntry={isHidden}
          {...(isPassword && passwordInput)}
          {...input}
          placeholder={hasLabelAbove ? undefined : label}
          placeholderTextColor={colors.darkTone56}
          accessibilityLabel={label}
          style={[styles.input, hasLabelAbove && styles.inputBelowLabel]}
          onFocus={(event) => {
            setIsFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setIsFocused(false);
            onBlur?.(event);
          }}
        />
      </View>
      {isPassword && <RevealButton isHidden={isHidden} onPress={() => setIsHidden(!isHidden)} />}
    </View>
  );
};

type BoundTextEntryProps = TextEntryProps & FieldProps<string>;

/**
 * Takes meta and form out so that they don't reach TextInput with the remaining props. The form's
 * value and handlers follow the spread and win over entry's own.
 */
const BoundTextEntry = ({ input, meta: _meta, form: _form, ...entry }: BoundTextEntryProps) => (
  <TextEntry
    {...entry}
    value={input.value}
    onChangeText={input.onChange}
    onFocus={input.onFocus}
    onBlur={input.onBlur}
  />
);

/** The same field, kept by the form it stands in. */
export const FormTextEntry = (props: { name: string } & Omit<TextEntryProps, 'onChange'>) => (
  <EnhancedField {...props} component={BoundTextEntry} />
);

/**
 * The label is placed absolutely and takes no room itself, so inputBelowLabel adds the padding
 * that keeps the text clear of it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  field: { flex: 1 },
  label: {
    ...baseStyle.formalLight,
    position: 'absolute',
    top: size(2),
    left: size(4),
    color: colors.darkTone56,
  },
  input: {
    ...baseStyle.formal,
    lineHeight: undefined,
    minHeight: size(16),
    paddingHorizontal: size(4),
    outlineWidth: 0,
  },
  inputBelowLabel: { paddingTop: size(5) },
});

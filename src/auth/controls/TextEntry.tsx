import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, TextInput, type TextInputProps, View } from 'react-native';
import { EnhancedField } from '../../forms/core/EnhancedField';
import type { FieldProps } from '../../ui/inputs/fieldProps';
import { appTheme } from '../../ui/theme/appTheme';
import { size } from '../../ui/theme/size';

const { baseStyle, colors } = appTheme;

export type TextEntryProps = Omit<TextInputProps, 'placeholder' | 'accessibilityLabel' | 'style'> & {
  label: string;
  /** Stands beside the text. */
  children?: ReactNode;
};

/** A text field whose label stays readable above what is typed. */
export const TextEntry = ({ label, children, onFocus, onBlur, ...input }: TextEntryProps) => {
  const [isFocused, setIsFocused] = useState(false);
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
          {...input}
          placeholder={hasLabelAbove ? undefined : label}
          placeholderTextColor={colors.darkTone}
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
      {children}
    </View>
  );
};

type BoundTextEntryProps = TextEntryProps & FieldProps<string>;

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

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  field: { flex: 1 },
  label: {
    ...baseStyle.formalLight,
    position: 'absolute',
    top: size(2),
    left: size(4),
    color: colors.darkTone,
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

import { Keyboard, StyleSheet, Text, View } from 'react-native';
import { useAppDispatch } from '@/store/hooks';
import type { FieldProps } from '@/ui/inputs/fieldProps';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { clearValidation } from '../state/enhancedFormActionTypes';
import { ConnectedFormErrorMessages } from './ConnectedFormErrorMessages';
import { EnhancedField } from './EnhancedField';
import { TextArea, type TextAreaProps } from './TextArea';

const { baseStyle, colors } = appTheme;

type EntryProps = FieldProps<string> &
  Omit<TextAreaProps, keyof FieldProps> & {
    /** Stays readable on the frame once the placeholder has given way to what is typed. */
    caption?: string;
  };

const Entry = ({ input, meta, form, caption, ...textArea }: EntryProps) => {
  const dispatch = useAppDispatch();
  const change = (text: string) => {
    input.onChange(text);
    // What was wrong is being mended.
    if (meta.invalid) dispatch(clearValidation(form, input.name));
  };
  return (
    <View>
      <TextArea
        multiline={false}
        returnKeyType="done"
        onSubmitEditing={() => Keyboard.dismiss()}
        {...textArea}
        input={{ ...input, onChange: change }}
        style={[styles.input, textArea.style, meta.invalid && styles.wrong]}
      />
      {caption !== undefined && input.value !== '' && (
        <View style={styles.caption}>
          <Text aria-hidden maxFontSizeMultiplier={1.2} style={styles.captionText}>
            {caption}
          </Text>
        </View>
      )}
    </View>
  );
};

type FormTextFieldProps = { name: string } & Omit<EntryProps, keyof FieldProps>;

/** One line of text, and under it what is wrong with it. */
export const FormTextField = (props: FormTextFieldProps) => (
  <View>
    <EnhancedField {...props} component={Entry} />
    <ConnectedFormErrorMessages fields={[props.name]} />
  </View>
);

const styles = StyleSheet.create({
  input: {
    lineHeight: undefined,
    height: 'auto',
    minHeight: size(14),
    marginTop: 0,
    paddingHorizontal: size(3),
    borderColor: colors.lightTone,
    textAlignVertical: 'center',
  },
  wrong: { borderColor: colors.brandRed },
  caption: {
    position: 'absolute',
    top: -size(2),
    left: size(2),
    paddingHorizontal: size(1),
    backgroundColor: colors.primaryLight,
  },
  captionText: { ...baseStyle.dataLabelsSmall, color: colors.darkTone56 },
});

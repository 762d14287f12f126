import { StyleSheet, Text } from 'react-native';
import { InputWithDoneBar, type InputWithDoneBarProps } from '@/ui/inputs/InputWithDoneBar';
import { appTheme } from '@/ui/theme/appTheme';

const { baseStyle, colors, fonts } = appTheme;

export type MarkedInputProps = Omit<InputWithDoneBarProps, 'value' | 'style' | 'children'> & {
  /** The text; what stands at the odd places is marked. */
  pieces: string[];
  /** Up to here it grows with its text, and then scrolls. */
  maxHeight: number;
};

export const MarkedInput = ({ pieces, maxHeight, ...input }: MarkedInputProps) => (
  <InputWithDoneBar {...input} multiline style={[styles.input, { maxHeight }]}>
    <Text>
      {pieces.map((piece, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a piece has nothing but its place
        <Text key={index} style={index % 2 === 1 && styles.marked}>
          {piece}
        </Text>
      ))}
    </Text>
  </InputWithDoneBar>
);

const styles = StyleSheet.create({
  input: { ...baseStyle.primaryOriginal, padding: 0, textAlignVertical: 'top' },
  marked: { fontFamily: fonts.SANS_SERIF_BOLD, color: colors.brandRed },
});

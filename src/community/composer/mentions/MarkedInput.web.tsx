import { ScrollView, StyleSheet, Text, TextInput, type TextStyle, View } from 'react-native';
import { appTheme } from '@/ui/theme/appTheme';
import type { MarkedInputProps } from './MarkedInput';

const { baseStyle, colors } = appTheme;

/** A browser's input has one look for all its text, so a clear one lies over a copy that has the marks. */
export const MarkedInput = ({ pieces, maxHeight, ...input }: MarkedInputProps) => (
  <ScrollView style={[styles.window, { maxHeight }]}>
    <View>
      <Text aria-hidden style={baseStyle.primaryOriginal}>
        {pieces.map((piece, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a piece has nothing but its place
          <Text key={index} style={index % 2 === 1 && styles.marked}>
            {piece}
          </Text>
        ))}
        {/* Gives an empty last line its height. */}
        {'\u200B'}
      </Text>
      <TextInput {...input} multiline value={pieces.join('')} style={styles.input} />
    </View>
  </ScrollView>
);

const styles = StyleSheet.create({
  window: { flexGrow: 0 },
  input: {
    ...baseStyle.primaryOriginal,
    ...StyleSheet.absoluteFill,
    height: '100%',
    overflow: 'hidden',
    color: colors.transparent,
    ...({ caretColor: colors.primaryDark, outlineStyle: 'none' } as unknown as TextStyle),
  },
  // Bold letters are wider, and would move the text away from the caret.
  marked: { color: colors.brandRed, ...({ WebkitTextStroke: '0.5px' } as TextStyle) },
});

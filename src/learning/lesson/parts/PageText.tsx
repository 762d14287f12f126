import { StyleSheet } from 'react-native';
import { RichText, type RichTextProps } from '@/ui/richText/RichText';
import { column } from '@/ui/theme/column';

/** A page's rich text, which takes no room when the editors have left it out. */
export const PageText = ({ text, containerStyle, ...rest }: RichTextProps) =>
  text ? (
    <RichText text={text} addLineBreaks={false} containerStyle={[styles.text, containerStyle]} {...rest} />
  ) : null;

const styles = StyleSheet.create({ text: column });

import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { getMessage, type PlainMessageKey } from '@/messages/catalogue';
import { appTheme } from '@/ui/theme/appTheme';

const { baseStyle, colors, fonts } = appTheme;

/** A message of the catalogue, and whatever follows it in the same text. */
type TextProps = { id?: PlainMessageKey; children?: ReactNode };

const styles = StyleSheet.create({
  heading: { ...baseStyle.details, color: colors.brandRed },
  emphasis: { fontFamily: fonts.SANS_SERIF_MEDIUM },
});

export const Heading = ({ id }: { id: PlainMessageKey }) => (
  <Text accessibilityRole="header" style={styles.heading}>
    {getMessage(id)}
  </Text>
);

export const SubHeading = ({ id }: { id: PlainMessageKey }) => (
  <Text accessibilityRole="header" style={baseStyle.formal}>
    {getMessage(id)}
  </Text>
);

export const Paragraph = ({ id, children }: TextProps) => (
  <Text style={baseStyle.formalOriginal}>
    {id && getMessage(id)}
    {children}
  </Text>
);

/** Within a paragraph. */
export const Emphasis = ({ id }: { id: PlainMessageKey }) => (
  <Text style={styles.emphasis}>{getMessage(id)}</Text>
);

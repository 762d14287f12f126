/*
 * Draws a card's heading row. The title stretches over the free width and so pushes any children
 * to the far end.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MessageKey } from '@/messages/catalogue';
import { LocaleText } from '@/ui/controls/LocaleText';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

/**
 * `title` is a message key, not finished text, and `testID` lands on the title's text, not on the
 * row.
 */
type Props = { title: MessageKey; testID?: string; children?: ReactNode };

/** The title row of a card on a profile, with room for a padlock at its end. */
export const CardTitle = ({ title, testID, children }: Props) => (
  <View style={styles.row}>
    <LocaleText id={title} testID={testID} accessibilityRole="header" style={styles.title} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: size(4),
    backgroundColor: colors.warmTone,
    borderBottomWidth: 1,
    borderColor: colors.lightTone,
  },
  title: { ...baseStyle.strong, flex: 1, color: colors.brandRed },
});

import { StyleSheet } from 'react-native';
import { TextButton, type TextButtonProps } from '@/ui/buttons/TextButton';
import { appTheme } from '@/ui/theme/appTheme';

const { baseStyle, colors } = appTheme;

/** A bare line of text in the brand's red: in the kit's own grey it would pass for disabled. */
export const LinkButton = (props: Omit<TextButtonProps, 'type' | 'textStyle'>) => (
  <TextButton {...props} textStyle={styles.text} />
);

const styles = StyleSheet.create({ text: { ...baseStyle.formal, color: colors.brandRed } });

import { StyleSheet } from 'react-native';
import { TextButton, type TextButtonProps } from '@/ui/buttons/TextButton';
import { appTheme } from '@/ui/theme/appTheme';

export const UnderlinedLink = (props: Omit<TextButtonProps, 'type' | 'textStyle'>) => (
  <TextButton {...props} textStyle={styles.text} />
);

const styles = StyleSheet.create({
  text: { ...appTheme.baseStyle.body, color: appTheme.colors.brandRed, textDecorationLine: 'underline' },
});

/*
 * Holds the styles shared by the e-mail prompt and the smart prompt, so a change to card, title or
 * text shows in both.
 */
import { StyleSheet } from 'react-native';
import { modalDimensions } from '@/ui/dialogs/modalDimensions';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle } = appTheme;

export const promptStyles = StyleSheet.create({
  card: { padding: modalDimensions.MODAL_GUTTER, gap: size(4) },
  title: { ...baseStyle.strong, textAlign: 'center' },
  text: { ...baseStyle.body, textAlign: 'center' },
  centred: { alignSelf: 'center' },
});

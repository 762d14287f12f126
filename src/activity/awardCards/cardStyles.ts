import { StyleSheet } from 'react-native';
import { modalDimensions } from '@/ui/dialogs/modalDimensions';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, metrics } = appTheme;

export const cardStyles = StyleSheet.create({
  body: { padding: modalDimensions.MODAL_GUTTER, gap: size(metrics.isCompactDevice ? 2 : 4) },
  title: { ...baseStyle.strong, textAlign: 'center' },
  text: baseStyle.primaryOriginal,
  centredText: { ...baseStyle.primaryOriginal, textAlign: 'center' },
});

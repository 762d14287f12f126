import { StyleSheet } from 'react-native';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

export const filterStyles = StyleSheet.create({
  section: { borderTopWidth: 1, borderTopColor: colors.line },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(2),
    minHeight: size(14),
    paddingHorizontal: size(4),
  },
  title: { ...baseStyle.formal, flexGrow: 1, flexShrink: 1 },
});

import { StyleSheet } from 'react-native';
import { appTheme } from '@/ui/theme/appTheme';
import { column } from '@/ui/theme/column';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;
const centred = { textAlign: 'center', marginHorizontal: size(6) } as const;

export const stepStyles = StyleSheet.create({
  /** Lets a panel after it keep to the foot of the screen. */
  step: { ...column, flexGrow: 1, paddingTop: size(4), paddingBottom: size(8) },
  /** Its texts aren't enlarged: "Congratulations" fills a small phone as it is. */
  heading: { ...baseStyle.normal, ...centred, color: colors.brandRed },
  question: { ...baseStyle.strong, ...centred },
  text: { ...baseStyle.primaryOriginal, ...centred },
});

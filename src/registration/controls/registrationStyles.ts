import { StyleSheet } from 'react-native';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

/** What the steps of all the wizards look like. */
export const registrationStyles = StyleSheet.create({
  title: { ...baseStyle.strong, color: colors.brandRed, marginTop: size(6), marginBottom: size(2) },
  heading: { ...baseStyle.formalMedium, marginTop: size(6), marginBottom: size(2) },
  label: { ...baseStyle.formal, marginTop: size(6), marginBottom: size(2) },
  text: baseStyle.primaryOriginal,
  paragraph: { ...baseStyle.body, marginBottom: size(2) },
  smallPrint: { ...baseStyle.dataLabelsLarge },
  lastWords: { ...baseStyle.dataLabelsLarge, marginTop: size(8) },
  link: { textDecorationLine: 'underline' },
  button: { marginTop: size(4) },
  // Fields that stand on one another form one box.
  upper: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  middle: { borderRadius: 0, marginTop: -1 },
  lower: { borderTopLeftRadius: 0, borderTopRightRadius: 0, marginTop: -1 },
});

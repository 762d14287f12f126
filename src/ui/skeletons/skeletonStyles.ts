import { StyleSheet, type TextStyle } from 'react-native';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';

const { baseStyle, colors } = appTheme;

/** A grey bar in the place of one line of text. */
export const lineOf = ({ lineHeight }: TextStyle) => ({
  height: lineHeight,
  backgroundColor: colors.lightTone,
});

export const skeletonStyles = StyleSheet.create({
  tile: { borderRadius: size(1), overflow: 'hidden', backgroundColor: colors.primaryLight },
  picture: { backgroundColor: colors.lightTone },
  filler: { flexGrow: 3, width: '100%' },
  divider: { height: 1, backgroundColor: colors.lightTone },
  footer: { ...lineOf(baseStyle.formalOriginal), width: '70%', margin: size(1) },
});

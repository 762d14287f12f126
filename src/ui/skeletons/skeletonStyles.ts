import type { TextStyle } from 'react-native';
import { appTheme } from '../theme/appTheme';

const { colors } = appTheme;

/** A grey bar in the place of one line of text. */
export const lineOf = ({ lineHeight }: TextStyle) => ({
  height: lineHeight,
  backgroundColor: colors.lightTone,
});

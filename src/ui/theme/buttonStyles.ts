/*
 * Builds the label styles of the buttons for both markets from their colours and fonts.
 */
import type { TextStyle } from 'react-native';
import type { Colors } from './colors';
import type { Fonts } from './fonts';

export type ButtonStyles = Record<
  'primary' | 'primaryDisabled' | 'secondary' | 'secondaryDisabled' | 'tertiary' | 'tertiaryDisabled',
  TextStyle
>;

/**
 * A disabled style holds only what differs, so it has to be laid over its enabled one; the empty
 * primaryDisabled changes nothing.
 */
export const usButtonStyles = (colors: Colors, fonts: Fonts): ButtonStyles => ({
  primary: {
    fontFamily: fonts.SANS_SERIF_MEDIUM,
    fontSize: 18,
    color: colors.primaryLight,
    textAlign: 'center',
  },
  primaryDisabled: {},
  secondary: {
    fontFamily: fonts.SANS_SERIF_MEDIUM,
    fontSize: 18,
    color: colors.primaryDark,
    textAlign: 'center',
  },
  secondaryDisabled: { opacity: 0.6 },
  tertiary: { fontFamily: fonts.SANS_SERIF, fontSize: 16, color: colors.midTone, textAlign: 'center' },
  tertiaryDisabled: { opacity: 0.6 },
});

/**
 * Starts from the us styles and copies primary before adding to it, so the other five stay the
 * same.
 */
export const ukButtonStyles = (colors: Colors, fonts: Fonts): ButtonStyles => {
  const styles = usButtonStyles(colors, fonts);
  return { ...styles, primary: { ...styles.primary, alignSelf: 'stretch' } };
};

/*
 * Merges a theme's type and button styles into one flat set and adds the styles derived from its
 * colours.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import type { ButtonStyles } from './buttonStyles';
import type { Colors } from './colors';
import type { TypeStyles } from './typeStyles';

type StyledTheme = { colors: Colors; typeStyles: TypeStyles; buttonStyles: ButtonStyles };

export type BaseStyle = TypeStyles &
  ButtonStyles &
  Record<'pageContainer' | 'shadow', ViewStyle> &
  Record<'primaryFootnoteMidTone' | 'formalOriginalMidTone' | 'formalLightMidTone', TextStyle>;

/**
 * Button styles are spread after type styles and would win if a name stood in both. In the MidTone
 * variants the colour must follow the spread, or the original colour would replace it.
 */
export const buildBaseStyle = ({ colors, typeStyles, buttonStyles }: StyledTheme): BaseStyle => ({
  ...typeStyles,
  ...buttonStyles,
  pageContainer: { flex: 1, backgroundColor: colors.primaryLight },
  shadow: {
    shadowColor: colors.primaryDark,
    shadowOffset: { width: 0, height: 5 },
    shadowRadius: 5,
    shadowOpacity: 0.08,
  },
  primaryFootnoteMidTone: { ...typeStyles.primaryFootnote, color: colors.midTone },
  formalOriginalMidTone: { ...typeStyles.formalOriginal, color: colors.midTone },
  formalLightMidTone: { ...typeStyles.formalLight, color: colors.midTone },
});

import { StyleSheet } from 'react-native';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';

export const ButtonType = {
  PRIMARY: 'primary',
  SECONDARY: 'secondary',
  TERTIARY: 'tertiary',
  GHOST: 'ghost',
} as const;

export type ButtonType = (typeof ButtonType)[keyof typeof ButtonType];

const { buttons, colors } = appTheme;

// At least the theme's height, never exactly: large text may need a second line.
const box = {
  minHeight: buttons.height,
  paddingHorizontal: 30,
  paddingVertical: size(2),
  borderRadius: buttons.radius,
  alignItems: 'center',
  justifyContent: 'center',
} as const;

export const backgroundStyles = StyleSheet.create({
  primary: { ...box, backgroundColor: colors.brandRed },
  secondary: { ...box, backgroundColor: colors.pink },
  tertiary: {},
  ghost: { ...box, backgroundColor: colors.primaryLight },
});

export const disabledBackgroundStyles = StyleSheet.create({
  primary: { backgroundColor: colors.midTone },
  secondary: { borderColor: colors.lightTone },
  tertiary: {},
  ghost: {},
});

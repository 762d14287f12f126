import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';
import { useReachable } from '../network/useReachable';
import { appTheme } from '../theme/appTheme';
import { Button, type ButtonProps } from './Button';

export type TextButtonProps = Omit<ButtonProps, 'children' | 'breadcrumbMessage'> & {
  text: ReactNode;
  textStyle?: StyleProp<TextStyle>;
  textDisabledStyle?: StyleProp<TextStyle>;
};

const { baseStyle, colors, fonts } = appTheme;

const labelStyles = {
  primary: baseStyle.primary,
  secondary: baseStyle.secondary,
  // The theme's own grey would pass for a button that is shut.
  tertiary: { ...baseStyle.tertiary, fontFamily: fonts.SANS_SERIF_MEDIUM, color: colors.brandRed },
  ghost: baseStyle.secondary,
};

const disabledLabelStyles = {
  primary: baseStyle.primaryDisabled,
  secondary: baseStyle.secondaryDisabled,
  tertiary: baseStyle.tertiaryDisabled,
  ghost: baseStyle.secondaryDisabled,
};

// A bare line of text is too low for a finger.
const TEXT_TOUCH_MARGIN = { top: 12, bottom: 12, left: 10, right: 10 };

export const TextButton = ({
  text,
  textStyle,
  textDisabledStyle,
  type = 'tertiary',
  hitSlop,
  disabled,
  useReachable: needsInternet = false,
  ...button
}: TextButtonProps) => {
  const isReachable = useReachable(needsInternet);
  const isDisabled = disabled || !isReachable;
  return (
    <Button
      {...button}
      type={type}
      disabled={isDisabled}
      hitSlop={hitSlop ?? (type === 'tertiary' ? TEXT_TOUCH_MARGIN : undefined)}
      breadcrumbMessage={typeof text === 'string' ? text : undefined}
    >
      <Text
        style={[labelStyles[type], textStyle, isDisabled && [disabledLabelStyles[type], textDisabledStyle]]}
      >
        {text}
      </Text>
    </Button>
  );
};

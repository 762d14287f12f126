import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { Icon } from '../icons/Icon';
import { type IconName, iconNames } from '../icons/iconNames';
import { appTheme } from '../theme/appTheme';
import { circle } from '../theme/circle';
import { size } from '../theme/size';
import { Button, type PressableProps } from './Button';

const { colors, fonts } = appTheme;

type IconLabelButtonProps = PressableProps & {
  label: ReactNode;
  icon?: IconName;
  iconColor?: string;
  iconSize?: number;
  /** Marks the icon as leading to the browser. */
  smallIcon?: boolean;
  showArrow?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<ViewStyle>;
  /** Places the row and lays out what it holds. */
  containerStyle?: StyleProp<ViewStyle>;
};

/** A row of a menu. */
export const IconLabelButton = ({
  label,
  icon,
  iconColor,
  iconSize = 25,
  smallIcon,
  showArrow,
  labelStyle,
  iconStyle,
  containerStyle,
  ...button
}: IconLabelButtonProps) => {
  const text = typeof label === 'string' ? label : undefined;
  const hasOwnHeight = StyleSheet.flatten(containerStyle)?.height !== undefined;
  return (
    <Button
      accessibilityLabel={text}
      {...button}
      breadcrumbMessage={text}
      style={[styles.row, !hasOwnHeight && styles.roomy, containerStyle]}
      backgroundStyle={styles.contents}
    >
      {!!icon && (
        <View>
          <Icon
            name={icon}
            size={iconSize}
            color={button.disabled ? colors.midTone : (iconColor ?? colors.primaryDark)}
            style={iconStyle}
          />
          {smallIcon && (
            <Icon name={iconNames.OPEN_BROWSER} size={size(4)} color={colors.white} style={styles.badge} />
          )}
        </View>
      )}
      <Text style={[styles.label, labelStyle, button.disabled && styles.disabled]}>{label}</Text>
      {showArrow && (
        <Icon
          name={iconNames.ARROW_RIGHT}
          size={size(4)}
          color={iconColor ?? colors.midTone}
          style={styles.arrow}
        />
      )}
    </Button>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: size(4),
    width: '100%',
    paddingLeft: size(7),
    paddingRight: size(8),
    backgroundColor: colors.white,
  },
  roomy: { minHeight: size(16) },
  contents: { display: 'contents' },
  badge: {
    ...circle(size(6)),
    position: 'absolute',
    right: -size(2),
    bottom: -size(1),
    backgroundColor: colors.primaryDark,
  },
  label: { flexShrink: 1, fontFamily: fonts.SANS_SERIF_MEDIUM, fontSize: 18, color: colors.primaryDark },
  disabled: { color: colors.midTone },
  arrow: { marginLeft: 'auto' },
});

import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button, type PressableProps } from '../buttons/Button';
import type { ButtonType } from '../buttons/buttonTypes';
import { size } from '../theme/size';
import { Icon } from './Icon';
import type { IconName } from './iconNames';

const SMALLEST_TOUCH_AREA = size(11);

export type IconButtonProps = PressableProps & {
  icon: IconName;
  accessibilityLabel: string;
  containerStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
  iconSize?: number;
  iconColor?: string;
  children?: ReactNode;
  type?: ButtonType;
  /** Keeps the icon out of crash reports, where it would tell what was answered. */
  maskInfo?: boolean;
};

export const IconButton = ({
  icon,
  containerStyle,
  contentContainerStyle,
  iconStyle,
  iconSize,
  iconColor,
  children,
  maskInfo,
  ...button
}: IconButtonProps) => {
  const glyphSize = iconSize || size(8);
  return (
    <Button
      hitSlop={Math.max(0, (SMALLEST_TOUCH_AREA - glyphSize) / 2)}
      {...button}
      style={containerStyle}
      breadcrumbMessage={maskInfo ? undefined : icon}
    >
      <View style={[styles.content, contentContainerStyle]}>
        <Icon name={icon} size={glyphSize} color={iconColor || undefined} style={iconStyle} />
        {children}
      </View>
    </Button>
  );
};

const styles = StyleSheet.create({ content: { flexDirection: 'row', alignItems: 'center' } });

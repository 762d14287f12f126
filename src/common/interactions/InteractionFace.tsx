import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { PressableProps } from '@/ui/buttons/Button';
import { IconButton } from '@/ui/icons/IconButton';
import type { IconName } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import type { ToggledProps } from './InteractionToggleWrapper';

const { colors, baseStyle } = appTheme;

export type InteractionButtonProps = ToggledProps &
  Pick<PressableProps, 'disabled' | 'useReachable' | 'testID' | 'hitSlop'> & {
    showText?: boolean;
    centerChildren?: boolean;
    containerStyle?: StyleProp<ViewStyle>;
  };

type Props = Omit<InteractionButtonProps, 'showText'> & {
  icon: IconName;
  iconSize: number;
  accessibilityLabel: string;
  children?: ReactNode;
};

/** What the like and the bookmark have in common. */
export const InteractionFace = ({ isActive, toggleActive, centerChildren, ...button }: Props) => (
  <IconButton
    {...button}
    iconColor={button.disabled ? colors.lightTone : colors.green500}
    contentContainerStyle={[styles.content, centerChildren && styles.centred]}
    accessibilityState={{ selected: isActive }}
    onPress={toggleActive}
  />
);

/** The icon's own green and the darkest tone: the paler ones can't be read as small text. */
export const labelStyle = (isActive: boolean) => [styles.label, isActive && styles.activeLabel];

const styles = StyleSheet.create({
  content: { gap: size(2) },
  centred: { justifyContent: 'center' },
  label: { ...baseStyle.primaryFootnote, color: colors.primaryDark },
  activeLabel: { color: colors.green500 },
});

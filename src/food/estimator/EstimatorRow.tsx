import { StyleSheet, Text } from 'react-native';
import { Button, type ButtonProps } from '@/ui/buttons/Button';
import { Icon } from '@/ui/icons/Icon';
import type { IconName } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

type EstimatorRowProps = Omit<ButtonProps, 'children' | 'breadcrumbMessage'> & {
  label: string;
  /** At the right edge. */
  icon?: IconName;
  iconColor?: string;
};

/** A full-width row that opens or chooses something. */
export const EstimatorRow = ({
  label,
  icon,
  iconColor = colors.primaryDark,
  backgroundStyle,
  ...button
}: EstimatorRowProps) => (
  <Button {...button} breadcrumbMessage={label} backgroundStyle={[styles.row, backgroundStyle]}>
    <Text style={styles.label}>{label}</Text>
    {icon && <Icon name={icon} size={size(5)} color={iconColor} />}
  </Button>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: size(3),
    minHeight: size(14),
    paddingVertical: size(2),
    paddingHorizontal: size(4),
    borderBottomWidth: 1,
    borderBottomColor: colors.lightTone,
  },
  label: { ...baseStyle.formalOriginal, flexShrink: 1 },
});

import { IconButton } from '@/ui/icons/IconButton';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

type InfoButtonProps = { accessibilityLabel: string; onPress: () => void };

export const InfoButton = (props: InfoButtonProps) => (
  <IconButton
    {...props}
    icon={iconNames.INFORMATION}
    iconSize={size(6)}
    iconColor={appTheme.colors.primaryDark}
  />
);

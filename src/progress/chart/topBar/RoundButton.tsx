import { StyleSheet } from 'react-native';
import { IconButton, type IconButtonProps } from '@/ui/icons/IconButton';
import { appTheme } from '@/ui/theme/appTheme';
import { cardShadow } from '@/ui/theme/cardShadow';
import { circle } from '@/ui/theme/circle';

const { colors, metrics } = appTheme;

export const ICON_SIZE = 20;

export const RoundButton = (button: IconButtonProps) => (
  <IconButton
    iconSize={ICON_SIZE}
    iconColor={colors.primaryDark}
    hitSlop={0}
    contentContainerStyle={styles.round}
    {...button}
  />
);

const styles = StyleSheet.create({
  round: {
    ...circle(metrics.buttonLargeSize),
    ...cardShadow,
    justifyContent: 'center',
    backgroundColor: colors.primaryLight,
  },
});

import { StyleSheet } from 'react-native';
import { IconButton } from '../../ui/icons/IconButton';
import { iconNames } from '../../ui/icons/iconNames';
import { appTheme } from '../../ui/theme/appTheme';
import { size } from '../../ui/theme/size';

const { colors } = appTheme;

export const InfoButton = ({
  accessibilityLabel,
  onPress,
}: {
  accessibilityLabel: string;
  onPress: () => void;
}) => (
  <IconButton
    icon={iconNames.INFORMATION}
    iconSize={size(3)}
    iconColor={colors.primaryDark}
    hitSlop={size(2)}
    accessibilityLabel={accessibilityLabel}
    contentContainerStyle={styles.circle}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  circle: {
    width: size(7),
    height: size(7),
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.primaryDark,
    borderRadius: size(7) / 2,
  },
});

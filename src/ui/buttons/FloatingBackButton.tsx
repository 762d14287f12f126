import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useOnLeave } from '@/navigation/leaving';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { IconButton } from '../icons/IconButton';
import { iconNames } from '../icons/iconNames';
import { appTheme } from '../theme/appTheme';
import { circle } from '../theme/circle';
import { size } from '../theme/size';

const { colors, metrics } = appTheme;

type FloatingBackButtonProps = {
  /** Also what the back key and the swipe do. Without it the button goes back. */
  onLeftButtonPress?: () => void;
  style?: StyleProp<ViewStyle>;
  iconColor?: string;
};

/** The way back on a screen without a header. */
export const FloatingBackButton = ({
  onLeftButtonPress,
  style,
  iconColor = colors.primaryLight,
}: FloatingBackButtonProps) => {
  const { getMessage, goBack } = useLocaleAndNavigation();
  useOnLeave(onLeftButtonPress);
  return (
    <IconButton
      icon={iconNames.ARROW_LEFT}
      iconSize={size(4)}
      iconColor={iconColor}
      accessibilityLabel={getMessage('pageHeader.back')}
      onPress={onLeftButtonPress ?? goBack}
      containerStyle={[styles.button, style]}
    />
  );
};

const styles = StyleSheet.create({
  button: {
    ...circle(metrics.buttonSmallSize),
    position: 'absolute',
    top: size(3),
    left: size(4),
    backgroundColor: colors.brandRed,
  },
});

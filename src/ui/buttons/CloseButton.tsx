import { Platform, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { isiPhoneX } from '@/platform/system/platformFlags';
import { Icon } from '../icons/Icon';
import { iconNames } from '../icons/iconNames';
import { testIds } from '../testIds';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';
import { TouchMargin } from './TouchMargin';
import { usePressLimit } from './usePressLimit';

const { baseStyle, colors, metrics } = appTheme;

type CloseButtonProps = {
  /** Without it the button closes the modal it stands in. */
  onClose?: () => void;
  closeButtonStyle?: StyleProp<ViewStyle>;
  iconSize?: number;
  iconColor?: string;
  accessibilityLabel?: string;
};

const TOUCH_MARGIN = 20;

export const CloseButton = ({
  onClose,
  closeButtonStyle = styles.inHeader,
  iconSize = size(6),
  iconColor = colors.primaryLight,
  accessibilityLabel,
}: CloseButtonProps) => {
  const { getMessage, dismissModal } = useLocaleAndNavigation();
  const press = usePressLimit(onClose ?? (() => dismissModal()));
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel ?? getMessage('closeButton.closeBtn')}
      testID={testIds.CLOSE_BUTTON}
      hitSlop={TOUCH_MARGIN}
      onPress={press}
      style={closeButtonStyle}
    >
      <TouchMargin hitSlop={TOUCH_MARGIN} />
      <Icon name={iconNames.CROSS} size={iconSize} color={iconColor} />
    </Pressable>
  );
};

const headerRow = isiPhoneX ? size(12) : size(15);

const styles = StyleSheet.create({
  inHeader: {
    ...baseStyle.shadow,
    position: 'absolute',
    left: size(6),
    top: metrics.iOSStatusBarHeight + (headerRow - metrics.buttonMediumSize) / 2,
    ...(Platform.OS === 'android' && { marginHorizontal: 1, marginBottom: 2 }),
  },
});

import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { dismissModal } from '@/navigation/moves';
import { addScreenBreadcrumb } from '@/platform/reporting/crashReporter';
import { useAppSelector } from '@/store/hooks';
import { isConnectedSelector } from '@/store/slices/network';
import { Icon } from '@/ui/icons/Icon';
import { IconButton } from '@/ui/icons/IconButton';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';
import { bannerHeight } from './NoNetworkBanner';

const { baseStyle, colors } = appTheme;

const close = () => void dismissModal(screenIds.NO_NETWORK);

/** Takes the place of a screen that was asked for while offline; goes away when the connection is back. */
export const NetworkStatus = () => {
  const { getMessage } = useLocaleAndNavigation();
  const { isConnected } = useAppSelector(isConnectedSelector);
  const { top } = useSafeAreaInsets();

  const onChange = useEffectEvent((isOnline: boolean) => {
    if (isOnline) close();
    addScreenBreadcrumb(getMessage('generalError.noNetworkScreenLog'));
  });
  useEffect(() => onChange(isConnected), [isConnected]);

  return (
    <View style={[baseStyle.pageContainer, styles.page]}>
      <IconButton
        icon={iconNames.CROSS}
        iconSize={size(5)}
        iconColor={colors.primaryLight}
        accessibilityLabel={getMessage('closeButton.closeBtn')}
        containerStyle={[styles.close, { top: top + bannerHeight + size(3) }]}
        contentContainerStyle={styles.circle}
        onPress={close}
      />
      <View style={styles.picture}>
        <Icon name={iconNames.NO_WIFI} size={size(12)} color={colors.brandRed} />
      </View>
      <Text accessibilityRole="header" style={[baseStyle.strong, styles.title]}>
        {getMessage('networkMonitor.title')}
      </Text>
      <Text style={[baseStyle.primaryElegant, styles.text]}>{getMessage('networkMonitor.description')}</Text>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', gap: size(4), paddingHorizontal: size(8) },
  close: { position: 'absolute', left: size(4) },
  circle: {
    width: size(11),
    height: size(11),
    borderRadius: size(6),
    justifyContent: 'center',
    backgroundColor: colors.brandRed,
  },
  picture: { ...circle(size(24)), backgroundColor: colors.warmTone },
  title: { color: colors.brandRed, textAlign: 'center' },
  text: { textAlign: 'center' },
});

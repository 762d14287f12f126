import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { screenIds } from '@/config/screenIds';
import { openURL } from '@/navigation/links/openURL';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useTabBarCover } from '@/navigation/tabBarCover';
import { isiOS } from '@/platform/system/platformFlags';
import { useAppSelector } from '@/store/hooks';
import { TextButton } from '@/ui/buttons/TextButton';
import { LocaleText } from '@/ui/controls/LocaleText';
import { AlertDialog } from '@/ui/dialogs/AlertDialog';
import { PageHeader } from '@/ui/header/PageHeader';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { useWrite } from '@/ui/loading/useWrite';
import { appTheme } from '@/ui/theme/appTheme';
import { column } from '@/ui/theme/column';
import { size } from '@/ui/theme/size';
import { type WearableDeviceName, WearableDeviceNames } from '../deviceNames';
import { disconnectWearable } from '../disconnectWearable';
import { connectedDeviceNameSelector, determineAllowedWearables } from '../wearableSelectors';
import { ConnectionButton } from './ConnectionButton';
import { AppleIconSmall, FitbitIconSmall, GoogleFitIconSmall } from './logos';

const { baseStyle, colors, images } = appTheme;
const { APPLE_HEALTH, FITBIT, GOOGLE_FIT } = WearableDeviceNames;

const rows = [
  [APPLE_HEALTH, AppleIconSmall, 'connectionLanding.apple', screenIds.APPLE_PERMISSIONS],
  [FITBIT, FitbitIconSmall, 'connectionLanding.fitbit', screenIds.FITBIT_PERMISSIONS],
  [GOOGLE_FIT, GoogleFitIconSmall, 'connectionLanding.google', screenIds.GOOGLE_PERMISSIONS],
] as const;

type ConnectionsLandingProps = {
  connectedDevice: string | undefined;
  allowedWearables: WearableDeviceName[];
  disconnect: (deviceName: string) => void;
};

/** The trackers on offer, of which one at a time can be connected. */
export const ConnectionsLanding = ({
  connectedDevice,
  allowedWearables,
  disconnect,
}: ConnectionsLandingProps) => {
  const { getMessage, goToPage } = useLocaleAndNavigation();
  const [isAsking, setIsAsking] = useState(false);
  const paddingBottom = Math.max(useTabBarCover(), useSafeAreaInsets().bottom);
  const isOffered = {
    [APPLE_HEALTH]: isiOS,
    [FITBIT]: true,
    [GOOGLE_FIT]: allowedWearables.includes(GOOGLE_FIT),
  };

  return (
    <View style={baseStyle.pageContainer}>
      <PageHeader
        type={PageHeaderType.SUB_PAGE}
        leftButtonType={PageHeaderButtonType.BACK}
        text={getMessage('connectionLanding.title')}
      />
      <ScrollView contentContainerStyle={{ paddingBottom }}>
        <Image source={images.wearableConnectHeader} style={styles.cover} aria-hidden />
        <View style={styles.content}>
          <LocaleText id="connectionLanding.headerText" accessibilityRole="header" style={baseStyle.strong} />
          <View style={styles.rows}>
            {rows
              .filter(([name]) => isOffered[name])
              .map(([name, Logo, message, screenId]) => (
                <ConnectionButton
                  key={name}
                  icon={<Logo />}
                  connectionMessage={message}
                  connectedDevice={connectedDevice === name}
                  onPress={() =>
                    connectedDevice && connectedDevice !== name ? setIsAsking(true) : goToPage(screenId)
                  }
                />
              ))}
          </View>
          <LocaleText id="connectionLanding.betaText" style={baseStyle.primaryOriginalBold} />
          <LocaleText id="connectionLanding.bodyText" style={baseStyle.primaryOriginal} />
          <TextButton
            type="secondary"
            text={getMessage('connectionLanding.findOutMore')}
            onPress={() => openURL(getMessage('connectionLanding.findOutFeature'), goToPage)}
          />
          <TextButton
            type="ghost"
            text={getMessage('connectionLanding.privacyPromise')}
            textStyle={styles.privacy}
            onPress={() => goToPage(screenIds.PRIVACY_POLICY)}
          />
        </View>
      </ScrollView>
      <AlertDialog
        visible={isAsking}
        title={getMessage('connectionLanding.alertTitle')}
        description={getMessage('connectionLanding.alertDescription')}
        okButtonText={getMessage('connectionLanding.disconnect')}
        onOkPress={() => {
          if (connectedDevice) disconnect(connectedDevice);
          setIsAsking(false);
        }}
        onCancelPress={() => setIsAsking(false)}
      />
    </View>
  );
};

export const ConnectionsLandingContainer = () => (
  <ConnectionsLanding
    connectedDevice={useAppSelector(connectedDeviceNameSelector)}
    allowedWearables={useAppSelector(determineAllowedWearables)}
    disconnect={useWrite(disconnectWearable).run}
  />
);

const COVER_HEIGHT = 205;

const styles = StyleSheet.create({
  cover: { width: '100%', height: COVER_HEIGHT },
  content: { ...column, gap: size(4), padding: size(4), paddingTop: size(6) },
  rows: { gap: size(2) },
  privacy: { ...baseStyle.smallTitles, color: colors.brandRed },
});

import { useEffect, useEffectEvent } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { screenIds } from '@/config/screenIds';
import { kindOf } from '@/gateway/GatewayError';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { setNavigationStackRoot } from '@/navigation/moves';
import { ActivityIndicator } from '@/platform/display/ActivityIndicator';
import { doneOrOverdue } from '@/platform/patience';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { useAppDispatch } from '@/store/hooks';
import { useIsOverdue } from '@/ui/loading/useIsOverdue';
import { appTheme } from '@/ui/theme/appTheme';
import { loadFonts } from '@/ui/theme/loadFonts';
import { size } from '@/ui/theme/size';
import { StartupProblems } from '../offline/StartupNoNetwork';
import { type Destination, startSession } from './startSession';

const { baseStyle, colors, images } = appTheme;

/** Decides where the member starts, however long the services take; the next root takes its place. */
export const Splashscreen = () => {
  const { goToSingleScreen, goToTabBarScreen } = useLocaleAndNavigation();
  const dispatch = useAppDispatch();

  const go = (destination: Destination): Promise<unknown> => {
    switch (destination.to) {
      case 'landing':
        return setNavigationStackRoot({ page: screenIds.PUBLIC });
      case 'splash':
        return goToSingleScreen(screenIds.SPLASHSCREEN);
      case 'tabs':
        return goToTabBarScreen(destination.isFirstTimeLoggingIn);
      case 'statusCheck': {
        const { isGroupMember, isOnlineMember } = destination;
        const passProps = { isGroupMember, isOnlineMember, shouldCheckAccountStatus: false };
        return goToSingleScreen(screenIds.ACCOUNT_STATUS_CHECK, passProps);
      }
    }
  };

  const start = useEffectEvent(async () => {
    try {
      const [destination] = await Promise.all([dispatch(startSession()), doneOrOverdue(loadFonts())]);
      await go(destination);
    } catch (errorObject) {
      // Whoever signed the member out meanwhile has shown another screen.
      if (kindOf(errorObject) === 'stale') return;
      captureErrorReport({ errorMessage: 'Error with splashscreen setup', errorObject });
      await goToSingleScreen(screenIds.STARTUP_NO_NETWORK, { isAfterFailure: true });
    }
  });
  useEffect(() => void start(), []);

  const isOverdue = useIsOverdue(true);
  if (isOverdue) return <StartupProblems />;
  return (
    <View style={[baseStyle.pageContainer, styles.page]}>
      <Image source={images.logo} resizeMode="contain" style={styles.logo} accessibilityLabel="Halvora" />
      <ActivityIndicator color={colors.darkTone} style={styles.spinner} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: size(10),
    backgroundColor: colors.white,
  },
  logo: { width: '100%', height: '100%' },
  spinner: { position: 'absolute', top: '50%', alignSelf: 'center', marginTop: 70 },
});

import { useEffect, useRef } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { setNavigationRoot } from '@/navigation/moves';
import { reportAs } from '@/platform/reporting/reportAs';
import { useAppSelector } from '@/store/hooks';
import { isConnectedSelector } from '@/store/slices/network';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors, images } = appTheme;

/** With a connection all along it is the services that failed: give them time before asking again. */
const RETRY_WAIT = 10_000;

const startAgain = () => {
  setNavigationRoot({ page: screenIds.SPLASHSCREEN }).catch(reportAs('Unable to start splashscreen'));
};

/** What a member reads whose start gets no answer. */
export const StartupProblems = () => {
  const { getMessage } = useLocaleAndNavigation();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <Image source={images.reallySorry} resizeMode="contain" style={styles.picture} accessible={false} />
      <Text style={[baseStyle.strong, styles.text]}>{getMessage('startupNoNetwork.problems')}</Text>
      <Text style={[baseStyle.formalOriginal, styles.text]}>{getMessage('startupNoNetwork.attempting')}</Text>
    </View>
  );
};

/** Waits for the network, or for services that gave no answer, and then lets the start go on by itself. */
export const StartupNoNetwork = ({ isAfterFailure = false }: { isAfterFailure?: boolean }) => {
  const { isConnected } = useAppSelector(isConnectedSelector);

  const wait = useRef(isAfterFailure ? RETRY_WAIT : 0);

  useEffect(() => {
    if (!isConnected) {
      // It was the network that failed.
      wait.current = 0;
      return;
    }
    const timer = setTimeout(startAgain, wait.current);
    return () => clearTimeout(timer);
  }, [isConnected]);

  return <StartupProblems />;
};

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(5),
    paddingHorizontal: size(8),
    backgroundColor: colors.warmTone,
  },
  picture: { width: '80%', height: '40%' },
  text: { textAlign: 'center', color: colors.primaryDark },
});

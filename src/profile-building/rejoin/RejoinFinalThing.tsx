import { useEffect } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { removeRejoinMarker } from '@/auth/session/rejoinMarker';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { debugLog } from '@/platform/reporting/debugLog';
import { TextButton } from '@/ui/buttons/TextButton';
import { appTheme } from '@/ui/theme/appTheme';
import { column } from '@/ui/theme/column';
import { size } from '@/ui/theme/size';

const { baseStyle, colors, images } = appTheme;
const log = debugLog('RejoinFinalThing');

type Props = { memberLapsedLessThan4Weeks: boolean; updateStartScreen: () => void };

/** Greets a member who has just rejoined, once, and offers the essentials. */
export const RejoinFinalThing = ({ memberLapsedLessThan4Weeks, updateStartScreen }: Props) => {
  const { getMessage, goToPage, goBack } = useLocaleAndNavigation();
  useEffect(() => {
    removeRejoinMarker().catch((error) => log('Error deleting item: ', error));
  }, []);

  return (
    <View style={styles.page}>
      <Image source={images.finalThingBackground} style={styles.background} aria-hidden />
      <ScrollView contentContainerStyle={styles.content}>
        <Image
          accessible
          accessibilityLabel={getMessage('rejoiningMember.oneFinalThing.a11yHeading')}
          source={images.oneFinalThingScript}
          resizeMode="contain"
          style={styles.heading}
        />
        <Text style={styles.text}>
          {getMessage('rejoiningMember.oneFinalThing.descriptionNormal')}
          <Text style={styles.stressed}>{getMessage('rejoiningMember.oneFinalThing.descriptionBold')}</Text>
          {getMessage('rejoiningMember.oneFinalThing.descriptionNormal2')}
        </Text>
        <TextButton
          type="primary"
          text={getMessage('rejoiningMember.oneFinalThing.vittaraButton')}
          onPress={() =>
            goToPage(screenIds.STEPS_TO_SUCCESS, {
              passProps: { updateStartScreen, isRejoiningMember: true },
            })
          }
        />
        {memberLapsedLessThan4Weeks && (
          <TextButton
            text={getMessage('rejoiningMember.oneFinalThing.laterButton')}
            textStyle={styles.later}
            onPress={() => goBack()}
          />
        )}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.warmTone },
  background: { position: 'absolute', width: '100%', height: '100%' },
  content: {
    ...column,
    flexGrow: 1,
    justifyContent: 'center',
    padding: size(6),
    paddingBottom: size(20),
    gap: size(6),
  },
  heading: { width: '100%', height: size(28) },
  text: { ...baseStyle.primaryOriginal, textAlign: 'center' },
  stressed: { ...baseStyle.primaryOriginalBold, color: colors.brandRed },
  later: { color: colors.brandRed },
});

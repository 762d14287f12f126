import { useEffect } from 'react';
import { Image, ImageBackground, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CONFIG } from '@/config/buildConfig';
import { marketConfig } from '@/config/marketConfig';
import { screenIds } from '@/config/screenIds';
import { navigateToWebPage } from '@/navigation/links/navigateToWebPage';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { TextButton } from '@/ui/buttons/TextButton';
import { DisplayText } from '@/ui/controls/DisplayText';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { column } from '@/ui/theme/column';
import { size } from '@/ui/theme/size';
import { askForConsent } from './askForConsent';
import { FruitBowl } from './FruitBowl';

const { baseStyle, buttons, colors, images } = appTheme;

/** What a signed-out member sees first. */
export const Public = () => {
  const { getMessage, goToPage, showModal } = useLocaleAndNavigation();
  const { top, bottom } = useSafeAreaInsets();
  useEffect(() => {
    void askForConsent();
  }, []);

  const redirectToLogin = () => goToPage(screenIds.ENTER_CREDENTIALS);

  return (
    <ImageBackground
      source={images.loginBackground}
      resizeMode="cover"
      style={styles.page}
      imageStyle={styles.picture}
    >
      <ScrollView
        alwaysBounceVertical={false}
        contentContainerStyle={[styles.upperPart, { paddingTop: top }]}
      >
        <View
          accessible
          accessibilityRole="text"
          accessibilityLabel={`${getMessage('public.accessibility.welcome')} ${getMessage('public.companyName')}`}
          style={styles.welcome}
        >
          <Image source={images.welcome} resizeMode="contain" style={styles.welcomePicture} />
          <DisplayText style={styles.companyName}>{getMessage('public.companyName')}</DisplayText>
        </View>
        <FruitBowl />
        <View style={styles.table}>
          <View style={styles.actions}>
            <View style={styles.row}>
              {marketConfig.showRegisterButton && (
                <TextButton
                  text={getMessage('public.joinToday')}
                  textStyle={styles.cardText}
                  backgroundStyle={styles.card}
                  style={styles.half}
                  accessibilityLabel={getMessage('public.joinToday')}
                  accessibilityHint={getMessage('public.accessibility.joinHint')}
                  testID={testIds.JOIN_TODAY_BUTTON}
                  onPress={() => goToPage(screenIds.SUBSCRIBE, { passProps: { redirectToLogin } })}
                />
              )}
              <TextButton
                text={getMessage('public.groupSearchText')}
                textStyle={styles.cardText}
                backgroundStyle={styles.card}
                style={styles.half}
                accessibilityLabel={getMessage('public.groupSearchText')}
                accessibilityHint={getMessage('public.accessibility.groupHint')}
                onPress={() => {
                  if (CONFIG.web?.account?.host) navigateToWebPage('', 'groupSearchUrl');
                }}
              />
            </View>
            <TextButton
              type="primary"
              useReachable
              text={getMessage('public.logInText')}
              accessibilityLabel={getMessage('public.logInText')}
              accessibilityHint={getMessage('public.accessibility.logInHint')}
              testID={testIds.LOGIN_BUTTON}
              onPress={redirectToLogin}
            />
          </View>
        </View>
      </ScrollView>
      <View style={styles.table}>
        <View style={[styles.row, styles.bottomRow, { paddingBottom: bottom + size(3) }]}>
          <TextButton
            text={getMessage('public.register')}
            textStyle={styles.bottomText}
            style={[styles.bottomButton, styles.register]}
            accessibilityHint={getMessage('public.accessibility.registerHint')}
            onPress={() => showModal(screenIds.GROUP_REGISTRATION, { passProps: { redirectToLogin } })}
          />
          <TextButton
            text={getMessage('public.contact')}
            textStyle={styles.bottomText}
            style={styles.bottomButton}
            accessibilityHint={getMessage('public.accessibility.contactHint')}
            testID={testIds.CONTACT_US_BUTTON}
            onPress={() => showModal(screenIds.CONTACT_US, { passProps: { isModal: true } })}
          />
        </View>
      </View>
    </ImageBackground>
  );
};

const styles = StyleSheet.create({
  page: { ...baseStyle.pageContainer, backgroundColor: colors.warmTone },
  // A browser would else draw it in its own size.
  picture: { width: '100%', height: '100%' },
  upperPart: { flexGrow: 1 },
  table: { backgroundColor: colors.blush },
  welcome: { alignItems: 'center', paddingTop: size(10) },
  welcomePicture: { width: size(52), height: size(17) },
  companyName: { ...baseStyle.loud, alignSelf: 'stretch', paddingHorizontal: size(4), textAlign: 'center' },
  actions: { ...column, paddingHorizontal: size(5), gap: size(3) },
  row: { flexDirection: 'row', gap: size(3) },
  half: { flex: 1 },
  card: {
    flexGrow: 1,
    minHeight: size(14),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: size(3),
    paddingVertical: size(2),
    borderWidth: 1,
    borderColor: colors.errorBorder,
    borderRadius: buttons.radius,
    backgroundColor: colors.white,
  },
  cardText: { ...baseStyle.formal, color: colors.brandRed, textAlign: 'center' },
  bottomRow: { ...column, paddingHorizontal: size(5), paddingTop: size(3) },
  bottomButton: { flexGrow: 1, minHeight: size(11), alignItems: 'center', justifyContent: 'center' },
  // The longer text takes the room that the shorter one leaves.
  register: { flexShrink: 1 },
  bottomText: { ...baseStyle.formal, color: colors.primaryDark, textAlign: 'center' },
});

import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { setNavigationStackRoot } from '@/navigation/moves';
import { reportAs } from '@/platform/reporting/reportAs';
import { TextButton } from '@/ui/buttons/TextButton';
import { LocaleText } from '@/ui/controls/LocaleText';
import { IconButton } from '@/ui/icons/IconButton';
import { iconNames } from '@/ui/icons/iconNames';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { column } from '@/ui/theme/column';
import { size } from '@/ui/theme/size';

const { baseStyle, colors, images, metrics } = appTheme;

const close = () => {
  setNavigationStackRoot({ page: screenIds.PUBLIC }).catch(reportAs('Error going back to the landing'));
};

export const AccountCreationSuccess = () => {
  const { getMessage, goToPage } = useLocaleAndNavigation();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <IconButton
        icon={iconNames.CROSS}
        iconSize={size(5)}
        iconColor={colors.primaryDark}
        accessibilityLabel={getMessage('closeButton.closeBtn')}
        containerStyle={styles.close}
        onPress={close}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={images.wereNearlyThere} resizeMode="contain" aria-hidden style={styles.picture} />
        <LocaleText id="onlineRegistration.infoText" accessibilityRole="header" style={styles.text} />
        <TextButton
          type="primary"
          text={getMessage('onlineRegistration.login')}
          testID={testIds.LOGIN_BUTTON}
          onPress={() => goToPage(screenIds.ENTER_CREDENTIALS)}
        />
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.warmTone },
  close: { alignSelf: 'flex-start', margin: size(5) },
  content: {
    ...column,
    flexGrow: 1,
    justifyContent: 'center',
    gap: size(6),
    paddingHorizontal: size(6),
    paddingBottom: size(14),
  },
  picture: { width: '100%', height: size(metrics.isCompactDevice ? 55 : 80) },
  text: { ...baseStyle.strong, textAlign: 'center' },
});

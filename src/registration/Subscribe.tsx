import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { TextButton } from '@/ui/buttons/TextButton';
import { LocaleText } from '@/ui/controls/LocaleText';
import { PageHeader } from '@/ui/header/PageHeader';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { column } from '@/ui/theme/column';
import { size } from '@/ui/theme/size';
import type { LoginRedirect } from './controls/WizardFrame';

const { baseStyle, colors } = appTheme;

/** The two ways into the club: online, or with a group's membership card. */
export const Subscribe = ({ redirectToLogin }: LoginRedirect) => {
  const { getMessage, showModal } = useLocaleAndNavigation();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={baseStyle.pageContainer}>
      <PageHeader
        type={PageHeaderType.SUB_PAGE}
        leftButtonType={PageHeaderButtonType.BACK}
        text={getMessage('subscribe.header')}
      />
      <ScrollView testID={testIds.SUBSCRIBE_SCROLL_VIEW} contentContainerStyle={styles.page}>
        <View style={styles.block}>
          <View accessible accessibilityRole="header">
            {(['our', 'digitalOnly', 'service'] as const).map((line) => (
              <LocaleText key={line} id={`subscribe.${line}`} maxFontSizeMultiplier={1} style={styles.loud} />
            ))}
          </View>
          <LocaleText id="subscribe.joinNow" style={styles.text} />
          <TextButton
            type="primary"
            text={getMessage('subscribe.signUp')}
            onPress={() => showModal(screenIds.ONLINE_REGISTRATION)}
          />
        </View>
        <View style={[styles.lower, { paddingBottom: bottom }]}>
          <View style={styles.block}>
            <LocaleText
              id="subscribe.alreadyA"
              accessibilityRole="header"
              maxFontSizeMultiplier={1}
              style={styles.dark}
            />
            <LocaleText id="subscribe.groupText" style={styles.text} />
            <TextButton
              type="ghost"
              text={getMessage('subscribe.registerCard')}
              backgroundStyle={styles.outline}
              onPress={() => showModal(screenIds.GROUP_REGISTRATION, { passProps: { redirectToLogin } })}
            />
          </View>
        </View>
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  block: {
    ...column,
    flexGrow: 1,
    justifyContent: 'center',
    gap: size(5),
    paddingHorizontal: size(4),
    paddingVertical: size(8),
  },
  lower: { flexGrow: 1, backgroundColor: colors.warmTone },
  loud: { ...baseStyle.lessLoud, textAlign: 'center' },
  dark: { ...baseStyle.lessLoud, color: colors.primaryDark, textAlign: 'center' },
  text: { ...baseStyle.body, textAlign: 'center' },
  outline: {
    backgroundColor: colors.warmTone,
    borderWidth: 1,
    borderColor: colors.primaryDark,
    paddingHorizontal: size(4),
  },
});

import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { CloseButton } from '@/ui/buttons/CloseButton';
import { LocaleText } from '@/ui/controls/LocaleText';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { homeCard } from '../sections/homeCard';

const { baseStyle, colors } = appTheme;

type OnboardingBannerProps = { bannerHandler: () => void; dismissBanner: () => void };

export const OnboardingBanner = ({ bannerHandler, dismissBanner }: OnboardingBannerProps) => (
  <View style={styles.banner}>
    <Button onPress={bannerHandler} style={styles.invitation}>
      <LocaleText id="onboardingBanner.description" style={baseStyle.body} />
      <LocaleText id="onboardingBanner.linkText" style={styles.link} />
    </Button>
    <CloseButton
      onClose={dismissBanner}
      iconSize={size(4)}
      iconColor={colors.primaryDark}
      closeButtonStyle={styles.close}
    />
  </View>
);

const styles = StyleSheet.create({
  banner: { ...homeCard, flexDirection: 'row', alignItems: 'center' },
  invitation: { flex: 1 },
  link: { ...baseStyle.formal, color: colors.brandRed },
  close: { marginLeft: size(5) },
});

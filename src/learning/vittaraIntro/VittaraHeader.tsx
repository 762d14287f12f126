/*
 * Opens the introduction with a portrait, a greeting by first name and three lines of text. Sizes
 * are worked out once from the screen height when the module loads, so they don't follow a later
 * change of height.
 */
import { Image, StyleSheet, View } from 'react-native';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { LocaleText } from '@/ui/controls/LocaleText';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { byDevice, centred } from './introStyles';

const { baseStyle, colors, images, metrics } = appTheme;
/**
 * A screen 700 high gives a portrait of 700 / 3.5 = 200 on each side.
 */
const PORTRAIT = metrics.screenHeight / 3.5;
/**
 * Exactly 700 doesn't count as tall and gets the smaller, device-dependent lettering.
 */
const isTall = metrics.screenHeight > 700;

/**
 * The greeting contains the member's name, which is why it alone passes maskSensitiveView.
 */
export const VittaraHeader = ({ firstName }: { firstName: string }) => (
  <View style={styles.header}>
    <Image aria-hidden source={images.founderPortrait} resizeMode="contain" style={styles.portrait} />
    <LocaleText
      id="vittara.vittaraIntroduction.intro1"
      params={{ FIRSTNAME: firstName }}
      accessibilityRole="header"
      textRef={maskSensitiveView}
      style={styles.greeting}
    />
    <LocaleText id="vittara.vittaraIntroduction.intro2" style={styles.plain} />
    <LocaleText id="vittara.vittaraIntroduction.intro3" style={styles.promise} />
    <LocaleText id="vittara.vittaraIntroduction.intro4" style={styles.plain} />
  </View>
);

/**
 * The const assertion keeps 'center' a literal type, as a text style requires.
 */
const lettering = (fontSize: number) =>
  ({ fontSize, lineHeight: fontSize + size(2), textAlign: 'center' }) as const;

/**
 * The portrait's negative margin cancels the header's gap of size(5), so the greeting sits
 * directly beneath it.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: size(5), padding: size(6), paddingBottom: size(12) },
  portrait: { width: PORTRAIT, height: PORTRAIT, marginBottom: -size(5) },
  greeting: {
    ...baseStyle.primaryHeaderTiemposSemiBold,
    ...centred([24, 32], [32, 40]),
    color: colors.brandRed,
  },
  plain: { ...baseStyle.primaryElegant, ...lettering(isTall ? 24 : byDevice(20, 22)) },
  promise: { ...baseStyle.primaryHeaderTiempos, ...lettering(isTall ? 32 : byDevice(24, 28)) },
});

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { G, Path } from 'react-native-svg';
import { LocaleText } from '@/ui/controls/LocaleText';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors, metrics } = appTheme;

const PodcastIcon = () => (
  <Svg width={64} height={35} viewBox="0 0 64 35">
    <Path
      fill={colors.white}
      d="M32 24c-6-4.6-10-8.6-10-13.2 0-5.8 7.2-7.8 10-2.4 2.8-5.4 10-3.4 10 2.4 0 4.6-4 8.6-10 13.2z"
    />
    <G fill="none" stroke={colors.white} strokeWidth={2} strokeLinecap="round">
      <Path d="M32 23v10M26 33.5h12" />
      <Path d="M17 9q-3 5 0 10M11 6q-5 8 0 16M5 3q-7 11 0 22" />
      <Path d="M47 9q3 5 0 10M53 6q5 8 0 16M59 3q7 11 0 22" />
    </G>
  </Svg>
);

/** The podcast's sign and name; the children stand under the name. */
export const PodcastMasthead = ({ children }: { children?: ReactNode }) => (
  <View style={styles.row}>
    <View aria-hidden style={styles.sign}>
      <PodcastIcon />
    </View>
    <View style={styles.beside}>
      <LocaleText
        id="podcast.podcastPageTitle"
        accessibilityRole="header"
        style={baseStyle.primaryHeaderTiemposMedium}
      />
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size(4), padding: size(4) },
  sign: {
    width: size(24),
    height: size(24),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: metrics.borderRadius,
    backgroundColor: colors.brandRed,
  },
  beside: { flex: 1, alignItems: 'flex-start', gap: size(2) },
});

import { Image, StyleSheet, Text, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, images, metrics } = appTheme;

export const WelcomeBackIntroHeader = () => (
  <View style={styles.column}>
    <Image source={images.welcomeBackSwoosh} resizeMode="contain" style={styles.largeSwoosh} aria-hidden />
    <Text maxFontSizeMultiplier={1} style={styles.name}>
      {getMessage('rejoiningMember.halvoraText')}
    </Text>
    <Text maxFontSizeMultiplier={1} style={[styles.name, styles.indented]}>
      {getMessage('rejoiningMember.onlineText')}
    </Text>
  </View>
);

export const WelcomeBackHeader = () => (
  <View
    accessible
    accessibilityRole="image"
    accessibilityLabel={getMessage('rejoiningMember.welcomeBackHeaderA11y')}
    style={styles.row}
  >
    <Image source={images.welcomeBackSwoosh} resizeMode="contain" style={styles.swoosh} aria-hidden />
    <Text style={styles.text}>{getMessage('rejoiningMember.headerText')}</Text>
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  largeSwoosh: { width: size(60), height: size(14) },
  name: { ...baseStyle.confident, lineHeight: size(9) },
  indented: { marginLeft: size(18) },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  swoosh: {
    width: Math.min(metrics.screenWidth, size(110)) / (metrics.isCompactDevice ? 3.5 : 3),
    height: size(8),
  },
  text: { ...baseStyle.formal, marginBottom: size(1) },
});

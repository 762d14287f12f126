import { StyleSheet, Text, View } from 'react-native';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';
import { LocaleText } from './LocaleText';

const { baseStyle, colors, metrics } = appTheme;

/** What is wrong with a whole form; takes no room while nothing is. */
export const GeneralErrorMessages = ({
  errorMessage,
  testID,
}: {
  errorMessage?: string | null;
  testID?: string;
}) => {
  if (!errorMessage) return null;
  return (
    <View style={styles.row}>
      <View style={styles.badge} aria-hidden>
        <LocaleText id="generalError.errorCautionText" maxFontSizeMultiplier={1} style={styles.caution} />
      </View>
      <Text accessibilityRole="alert" accessibilityLiveRegion="polite" testID={testID} style={styles.text}>
        {errorMessage}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginVertical: size(2),
    width: metrics.screenWidth - size(18),
  },
  badge: {
    width: size(6),
    height: size(6),
    borderRadius: 30,
    marginRight: size(2),
    justifyContent: 'center',
    backgroundColor: colors.brandRed,
  },
  caution: {
    ...baseStyle.formalOriginal,
    color: colors.primaryLight,
    fontWeight: 'bold',
    textAlign: 'center',
  },
  text: { ...baseStyle.formal, color: colors.brandRed, fontWeight: 'bold', textAlign: 'left', flexShrink: 1 },
});

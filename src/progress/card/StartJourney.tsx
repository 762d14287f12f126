import { StyleSheet, View } from 'react-native';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { showModal } from '@/navigation/moves';
import { reportAs } from '@/platform/reporting/reportAs';
import { TextButton } from '@/ui/buttons/TextButton';
import { LocaleText } from '@/ui/controls/LocaleText';
import { appTheme } from '@/ui/theme/appTheme';
import { cardShadow } from '@/ui/theme/cardShadow';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

const startJourney = () => {
  showModal(screenIds.FIRST_WEIGH_IN, { passProps: { startJourney: true, fromPage: screenIds.HOME } }).catch(
    reportAs('Error opening the start of a journey'),
  );
};

/** For a group member who has no start weight yet. */
export const StartJourney = () => {
  const { getMessage } = useLocaleAndNavigation();
  return (
    <View style={styles.card}>
      <LocaleText
        id="startJourney.title"
        accessibilityRole="header"
        maxFontSizeMultiplier={1}
        style={styles.title}
      />
      <LocaleText id="startJourney.description" style={styles.description} />
      <TextButton
        type="primary"
        text={getMessage('startJourney.startJourney')}
        onPress={startJourney}
        style={styles.button}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    ...cardShadow,
    minHeight: size(60),
    margin: size(4),
    paddingHorizontal: size(4),
    paddingVertical: size(6),
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(4),
    borderRadius: size(4),
    backgroundColor: colors.warmTone,
  },
  title: { ...baseStyle.normal, alignSelf: 'stretch', textAlign: 'center' },
  description: { ...baseStyle.body, textAlign: 'center' },
  button: { width: '85%' },
});

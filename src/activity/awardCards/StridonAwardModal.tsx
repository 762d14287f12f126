import { Image, StyleSheet, Text, View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { TextButton } from '@/ui/buttons/TextButton';
import { DisplayText } from '@/ui/controls/DisplayText';
import { appTheme } from '@/ui/theme/appTheme';
import { cardStyles } from './cardStyles';

const { baseStyle, colors, images, metrics } = appTheme;

/** Congratulates on the entry award. */
export const StridonAwardModal = ({ close }: { close: () => void }) => {
  const { getMessage } = useLocaleAndNavigation();
  const opening = getMessage('dailyOverview.awardModal.header1');
  const name = getMessage('dailyOverview.awardModal.header2');
  return (
    <>
      <View style={cardStyles.body}>
        <View accessible accessibilityRole="header" accessibilityLabel={`${opening} ${name}`}>
          <Text style={styles.opening}>{opening}</Text>
          <DisplayText style={styles.name}>{name}</DisplayText>
        </View>
        <Image
          accessible
          accessibilityLabel={getMessage('dailyOverview.awardModal.stridonAward')}
          source={images.stridon}
          resizeMode="contain"
          style={styles.picture}
        />
        <Text style={cardStyles.centredText}>{getMessage('dailyOverview.awardModal.description')}</Text>
      </View>
      <TextButton
        type="ghost"
        text={getMessage('dailyOverview.awardModal.continue')}
        textStyle={styles.done}
        onPress={close}
        style={styles.button}
      />
    </>
  );
};

const PICTURE_SIDE = metrics.screenWidth / 3.5;

const styles = StyleSheet.create({
  opening: { ...cardStyles.title, color: colors.brandRed },
  name: { ...baseStyle.loud, textAlign: 'center' },
  picture: { width: PICTURE_SIDE, height: PICTURE_SIDE, alignSelf: 'center' },
  done: { color: colors.brandRed },
  button: { borderTopWidth: 1, borderTopColor: colors.lightTone },
});

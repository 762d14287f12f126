/*
 * Draws a banner for a food range: a picture on the left, and on the right a second picture above
 * a button that opens the range's address outside the app. Both pictures carry their own labels
 * for screen readers.
 */
import { Image, StyleSheet, View } from 'react-native';
import { CONFIG } from '@/config/buildConfig';
import { getMessage } from '@/messages/catalogue';
import { reportAs } from '@/platform/reporting/reportAs';
import { openWithPhone } from '@/platform/system/externalLinks';
import { TextButton } from '@/ui/buttons/TextButton';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { colors, images } = appTheme;

/**
 * The catch turns a failed opening into a report instead of an unhandled rejection, and void drops
 * the promise so the press handler returns nothing.
 */
const openRange = () =>
  void openWithPhone(CONFIG.foodRangeUrl).catch(reportAs('Error opening the food range'));

export const FoodRangeBanner = () => (
  <View style={styles.banner}>
    <Image
      accessible
      accessibilityLabel={getMessage('recipeDetail.retailerFoodRangeImageA11y')}
      source={images.foodRange}
      resizeMode="contain"
      style={styles.range}
    />
    <View style={styles.offer}>
      <Image
        accessible
        accessibilityLabel={getMessage('recipeDetail.retailerBannerA11y')}
        source={images.findMeAtRetailer}
        resizeMode="contain"
        style={styles.script}
      />
      <TextButton
        type="primary"
        text={getMessage('recipeDetail.retailerButton')}
        onPress={openRange}
        backgroundStyle={styles.button}
      />
    </View>
  </View>
);

/**
 * The fixed height of the banner is what the images' percentage heights are resolved against;
 * without it they would have nothing to measure by. The range takes half the width and the offer
 * fills the rest.
 */
const styles = StyleSheet.create({
  banner: { flexDirection: 'row', height: size(45), backgroundColor: colors.primaryDark },
  range: { width: '50%', height: '100%' },
  offer: { flex: 1, justifyContent: 'space-evenly', paddingHorizontal: size(3) },
  script: { width: '80%', height: '45%', alignSelf: 'center' },
  button: { paddingHorizontal: size(2) },
});

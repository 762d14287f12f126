import { Image, StyleSheet } from 'react-native';
import { LocaleText } from '@/ui/controls/LocaleText';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { EstimatorPage } from './EstimatorPage';

const { baseStyle, images } = appTheme;

/** Where the values stand on a label. */
export const NutritionInformation = () => (
  <EstimatorPage titleKey="zetsEstimator.nutritionTitle">
    <LocaleText id="zetsEstimator.nutritionInfo" style={styles.text} />
    <Image source={images.nutritionInfo} resizeMode="contain" style={styles.picture} />
  </EstimatorPage>
);

const styles = StyleSheet.create({
  text: { ...baseStyle.primaryOriginal, marginHorizontal: size(4) },
  picture: { alignSelf: 'center', marginTop: size(6), width: '90%' },
});

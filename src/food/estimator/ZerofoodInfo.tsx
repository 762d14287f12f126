import { StyleSheet } from 'react-native';
import { LocaleText } from '@/ui/controls/LocaleText';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { EstimatorPage } from './EstimatorPage';

const { baseStyle } = appTheme;

/** The products that have no Zerofood allowance. */
export const ZerofoodInfo = () => (
  <EstimatorPage closes="withCross">
    <LocaleText id="zetsEstimator.infoHeader" accessibilityRole="header" style={styles.header} />
    <LocaleText id="zetsEstimator.food" style={styles.list} />
  </EstimatorPage>
);

const styles = StyleSheet.create({
  header: { ...baseStyle.secondaryHeader, marginHorizontal: size(4), marginBottom: size(4) },
  list: { ...baseStyle.primaryOriginal, lineHeight: 36, marginHorizontal: size(4) },
});

import { StyleSheet, View } from 'react-native';
import { trackEvent } from '@/analytics/dataLayer';
import { Category, DataLayerKeys } from '@/analytics/dataLayerConstants';
import { screenIds } from '@/config/screenIds';
import { useFormName } from '@/forms/state/FormContext';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useAppDispatch } from '@/store/hooks';
import { TextButton } from '@/ui/buttons/TextButton';
import { LocaleText } from '@/ui/controls/LocaleText';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

/** Offers to estimate a food that the search doesn't know; `index` is its place among the results. */
export const ZetsEstimatorCTA = ({ index }: { index?: number }) => {
  const { getMessage, showModal } = useLocaleAndNavigation();
  const dispatch = useAppDispatch();
  const searchForm = useFormName();
  const estimate = () => {
    dispatch(
      trackEvent(DataLayerKeys.ZETS_ESTIMATOR_CTA, { category: Category.ZETS_ESTIMATOR, indexOfCTA: index }),
    );
    showModal(screenIds.ZETS_ESTIMATE, { passProps: { searchForm } });
  };
  return (
    <View style={styles.block}>
      <LocaleText id="zetsEstimatorCTA.header" accessibilityRole="header" style={styles.header} />
      <TextButton
        type="secondary"
        text={getMessage('zetsEstimatorCTA.button')}
        testID={testIds.ZETS_ESTIMATE_CTA}
        onPress={estimate}
      />
      <LocaleText id="zetsEstimatorCTA.subText" style={styles.footnote} />
    </View>
  );
};

const styles = StyleSheet.create({
  block: {
    gap: size(4),
    paddingHorizontal: size(4),
    paddingVertical: size(6),
    borderTopWidth: 1,
    borderTopColor: colors.lightTone,
  },
  header: { ...baseStyle.secondaryHeader, textAlign: 'center' },
  footnote: { ...baseStyle.primaryFootnoteLight, textAlign: 'center' },
});

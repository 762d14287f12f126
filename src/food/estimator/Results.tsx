import { StyleSheet, Text, View } from 'react-native';
import { portionsToFraction } from '@/common/diary/indicators/portionsToFraction';
import { zetsToLocale } from '@/common/diary/indicators/zetsToLocale';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { ActivityIndicator } from '@/platform/display/ActivityIndicator';
import { ActionButton } from '@/ui/buttons/ActionButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { GeneralErrorMessages } from '@/ui/controls/GeneralErrorMessages';
import { LocaleText } from '@/ui/controls/LocaleText';
import { Loaded } from '@/ui/loading/Loaded';
import { useWrite } from '@/ui/loading/useWrite';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { PortionControl } from '../picker/PortionPicker';
import { EstimatorPage } from './EstimatorPage';
import { type NutritionalInfo, stepPortions } from './records';
import { useEstimates } from './useEstimates';

const { baseStyle, colors } = appTheme;

type ResultsProps = {
  nutritionalInfo: NutritionalInfo;
  /** Keeps the product among the member's own foods; rejects when the service doesn't take it. */
  saveFood: (zets: number) => Promise<unknown>;
  resetForm: () => void;
};

export const Results = ({ nutritionalInfo, saveFood, resetForm }: ResultsProps) => {
  const { getMessage, dismissModal, goBack, showModal } = useLocaleAndNavigation();
  const { portions, setPortions, zets, zetsOfOnePortion, load } = useEstimates(nutritionalInfo);
  const save = useWrite(saveFood, { failure: 'shownByScreen' });
  const isSaved = save.status === 'done';

  const step = (change: 1 | -1) => setPortions((from) => stepPortions(from, change) ?? from);
  const unit = getMessage(portions > 1 ? 'zetsEstimator.portions' : 'zetsEstimator.portion');

  return (
    <EstimatorPage closes="withCross" onClose={() => dismissModal()}>
      <View style={styles.result}>
        <Text accessibilityRole="header" style={styles.product}>
          {nutritionalInfo.productName}
        </Text>
        {zets !== null && <LocaleText id="zetsEstimator.estimated" style={styles.text} />}
        {zets !== null && (
          <View accessibilityLiveRegion="polite" style={styles.value}>
            {zets === undefined ? (
              <ActivityIndicator color={colors.brandRed} />
            ) : (
              <Text style={styles.zets}>{getMessage('general.zets.shortLabel', zetsToLocale(zets))}</Text>
            )}
          </View>
        )}
      </View>
      {zets === null && <Loaded load={load} />}
      <View style={styles.portions}>
        <PortionControl
          displayText={`${portionsToFraction(portions)} ${unit}`}
          onDecrease={() => step(-1)}
          onIncrease={() => step(1)}
          isDecreaseDisabled={stepPortions(portions, -1) === undefined}
          isIncreaseDisabled={stepPortions(portions, 1) === undefined}
        />
      </View>
      <View style={styles.actions}>
        <LocaleText id="zetsEstimator.resultsCaution" style={styles.text} />
        {save.status === 'failed' && (
          <GeneralErrorMessages errorMessage={getMessage('general.forms.generalErrorMessage')} />
        )}
        <ActionButton
          type="primary"
          text={getMessage(isSaved ? 'zetsEstimator.foodSuccess' : 'zetsEstimator.addFood')}
          isRunning={save.isPending}
          disabled={isSaved || zetsOfOnePortion === undefined}
          useReachable
          onPress={() => zetsOfOnePortion !== undefined && save.run(zetsOfOnePortion)}
        />
      </View>
      <View style={[styles.actions, styles.help]}>
        <LocaleText id="zetsEstimator.packageUploadHelp" style={styles.text} />
        <TextButton
          type="secondary"
          text={getMessage('zetsEstimator.packageUpload')}
          onPress={() => showModal(screenIds.PACKAGE_UPLOADER, { passProps: { fromZets: true } })}
        />
        <TextButton
          type="ghost"
          text={getMessage('zetsEstimator.startAgain')}
          onPress={() => {
            resetForm();
            goBack();
          }}
        />
      </View>
    </EstimatorPage>
  );
};

const styles = StyleSheet.create({
  result: { alignItems: 'center', paddingHorizontal: size(4), gap: size(2) },
  product: { ...baseStyle.secondaryHeader, textAlign: 'center' },
  text: { ...baseStyle.primaryOriginal, textAlign: 'center' },
  // Keeps its height, so that nothing jumps when the answer comes.
  value: { alignSelf: 'stretch', minHeight: size(14), justifyContent: 'center' },
  zets: { ...baseStyle.titles, color: colors.brandRed, textAlign: 'center' },
  portions: { marginTop: size(2), backgroundColor: colors.warmTone },
  actions: { padding: size(4), gap: size(4) },
  help: { marginTop: size(4), paddingTop: size(6), borderTopWidth: 1, borderTopColor: colors.lightTone },
});

import { StyleSheet, View } from 'react-native';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useAppSelector } from '@/store/hooks';
import { CheckBox } from '@/ui/controls/CheckBox';
import { LocaleText } from '@/ui/controls/LocaleText';
import { iconNames } from '@/ui/icons/iconNames';
import { Loaded } from '@/ui/loading/Loaded';
import { useLoad } from '@/ui/loading/useLoad';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { EstimatorPage } from './EstimatorPage';
import { EstimatorRow } from './EstimatorRow';
import { InfoButton } from './InfoButton';
import type { ZerofoodOption } from './records';
import { useEstimatorField } from './useEstimatorField';
import { getZerofoodAllowance, zerofoodAllowanceOptionsSelector } from './zetsEstimatorActions';

const { baseStyle, colors } = appTheme;

const Options = ({ options }: { options: ZerofoodOption[] }) => {
  const [chosen, choose] = useEstimatorField('zerofoodAllowance');
  const [none, ...zerofoods] = options;
  if (!none) return null;
  return (
    <>
      <CheckBox
        label={none.title}
        isChecked={chosen?.value === none.value}
        onChange={() => choose(none)}
        iconColor={colors.green500}
        containerStyle={styles.none}
        testID={testIds.ZETS_ESTIMATE_NO_ZEROFOOD}
      />
      <LocaleText id="zetsEstimator.scrollViewTitle" accessibilityRole="header" style={styles.title} />
      <View accessibilityRole="radiogroup">
        {zerofoods.map((option) => {
          const isChosen = option.value === chosen?.value;
          return (
            <EstimatorRow
              key={option.value}
              label={option.title}
              icon={isChosen ? iconNames.CHECKMARK : undefined}
              iconColor={colors.green500}
              accessibilityRole="radio"
              accessibilityState={{ checked: isChosen }}
              onPress={() => choose(option)}
            />
          );
        })}
      </View>
    </>
  );
};

/** Which Zerofood the product is mostly made of. */
export const ZerofoodList = () => {
  const { getMessage, goToPage } = useLocaleAndNavigation();
  const zerofoodAllowanceOptions = useAppSelector(zerofoodAllowanceOptionsSelector);
  const load = useLoad(() => getZerofoodAllowance(), [], { reportAs: 'Error with getZerofoodAllowance' });
  return (
    <EstimatorPage closeTestID={testIds.ZETS_ESTIMATE_ALLOWANCE_BACK_BUTTON}>
      <View style={styles.texts}>
        <LocaleText id="zetsEstimator.allowance" style={styles.text} />
        <View style={styles.eligible}>
          <LocaleText id="zetsEstimator.eligible" style={styles.text} />
          <InfoButton
            accessibilityLabel={getMessage('zetsEstimator.infoHeader')}
            onPress={() => goToPage(screenIds.ZEROFOOD_INFO)}
          />
        </View>
      </View>
      {zerofoodAllowanceOptions ? <Options options={zerofoodAllowanceOptions} /> : <Loaded load={load} />}
    </EstimatorPage>
  );
};

const styles = StyleSheet.create({
  texts: { gap: size(4), paddingHorizontal: size(4) },
  text: { ...baseStyle.primaryOriginal, flexShrink: 1 },
  eligible: { flexDirection: 'row', alignItems: 'center', gap: size(4) },
  none: {
    minHeight: size(14),
    marginTop: size(4),
    paddingHorizontal: size(4),
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.lightTone,
  },
  title: {
    ...baseStyle.secondaryHeader,
    paddingTop: size(8),
    paddingBottom: size(3),
    paddingHorizontal: size(4),
    borderBottomWidth: 1,
    borderBottomColor: colors.lightTone,
  },
});

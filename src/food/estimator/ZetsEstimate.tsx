import { useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { screenIds } from '@/config/screenIds';
import { ConnectedFormErrorMessages } from '@/forms/fields/ConnectedFormErrorMessages';
import { EnhancedField } from '@/forms/fields/EnhancedField';
import { FormTextField } from '@/forms/fields/FormTextField';
import { useShowErrors } from '@/forms/fields/useShowErrors';
import type { BoundFormProps } from '@/forms/state/enhancedFormBinder';
import type { PlainMessageKey } from '@/messages/catalogue';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { TextButton } from '@/ui/buttons/TextButton';
import { LocaleText } from '@/ui/controls/LocaleText';
import { PageHeader } from '@/ui/header/PageHeader';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { iconNames } from '@/ui/icons/iconNames';
import type { FieldProps } from '@/ui/inputs/fieldProps';
import { KeyboardWrapper } from '@/ui/inputs/KeyboardWrapper';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { EstimatorRow } from './EstimatorRow';
import { InfoButton } from './InfoButton';
import {
  energyUnits,
  portionMeasureUnits,
  type Units,
  unitOf,
  type ZerofoodOption,
  zetsEstimatorFields,
} from './records';

const { baseStyle, colors } = appTheme;
const fields = zetsEstimatorFields;
const charLimitName = 500;

type LabelValue = { name: string; label: PlainMessageKey; testID: string };

const labelValues: LabelValue[] = [
  { name: fields.CALORIES, label: 'zetsEstimator.energy', testID: testIds.ZETS_ESTIMATE_ENERGY },
  { name: fields.FAT, label: 'zetsEstimator.fat', testID: testIds.ZETS_ESTIMATE_FAT },
  {
    name: fields.CARBOHYDRATE,
    label: 'zetsEstimator.carbs',
    testID: testIds.ZETS_ESTIMATE_CARBOHYDRATES,
  },
  { name: fields.SUGAR, label: 'zetsEstimator.sugar', testID: testIds.ZETS_ESTIMATE_SUGAR },
  { name: fields.PROTEIN, label: 'zetsEstimator.protein', testID: testIds.ZETS_ESTIMATE_PROTEIN },
  {
    name: fields.PORTION_SIZE,
    label: 'zetsEstimator.portionSize',
    testID: testIds.ZETS_ESTIMATE_PORTION_SIZE,
  },
];
const topFields = [fields.PRODUCT_NAME, fields.ZEROFOOD_ALLOWANCE];

const ZerofoodAllowance = ({ input }: FieldProps<ZerofoodOption | undefined>) => {
  const { getMessage, goToPage } = useLocaleAndNavigation();
  return (
    <EstimatorRow
      label={input.value?.title || getMessage('zetsEstimator.selectFood')}
      icon={iconNames.PLUS_LARGE}
      backgroundStyle={styles.framed}
      testID={testIds.ZETS_ESTIMATE_ZEROFOOD_ALLOWANCE}
      onPress={() => goToPage(screenIds.ZEROFOOD_LIST)}
    />
  );
};

type UnitRowProps = FieldProps<number> & {
  units: Units;
  listId: typeof screenIds.WEIGHT_LIST | typeof screenIds.ENERGY_LIST;
  testID: string;
};

const UnitRow = ({ input, units, listId, testID }: UnitRowProps) => {
  const { getMessage, goToPage } = useLocaleAndNavigation();
  return (
    <EstimatorRow
      label={getMessage(unitOf(units, input.value).label)}
      icon={iconNames.PLUS_LARGE}
      backgroundStyle={styles.framed}
      testID={testID}
      onPress={() => goToPage(listId)}
    />
  );
};

const PackageInformation = () => (
  <View style={styles.rows}>
    <LocaleText id="zetsEstimator.packageInfo" accessibilityRole="header" style={styles.rowsTitle} />
    <EnhancedField
      name={fields.TYPE_OF_VALUE}
      component={UnitRow}
      units={portionMeasureUnits}
      listId={screenIds.WEIGHT_LIST}
      testID={testIds.PACKAGE_INFO_PER_100}
    />
    <EnhancedField
      name={fields.TYPE_OF_CALORIES}
      component={UnitRow}
      units={energyUnits}
      listId={screenIds.ENERGY_LIST}
      testID={testIds.PACKAGE_INFO_KCAL}
    />
  </View>
);

type ZetsEstimateProps = {
  submitting: BoundFormProps['submitting'];
  /** Resolves with whether the entries were accepted. */
  submit: () => Promise<boolean>;
  openResults: () => void;
};

/** Takes the values of a product's label. */
export const ZetsEstimate = ({ submitting, submit, openResults }: ZetsEstimateProps) => {
  const { getMessage, goToPage, dismissModal } = useLocaleAndNavigation();
  const { bottom } = useSafeAreaInsets();
  const scroll = useRef<ScrollView>(null);

  const showErrors = useShowErrors(topFields, scroll);
  const estimate = async () => {
    if (!(await submit())) return showErrors();
    scroll.current?.scrollTo({ x: 0, y: 0, animated: false });
    openResults();
  };

  return (
    <View style={baseStyle.pageContainer}>
      <PageHeader
        type={PageHeaderType.SUB_PAGE}
        text={getMessage('zetsEstimator.title')}
        leftButtonType={PageHeaderButtonType.CROSS}
        onLeftButtonPress={() => dismissModal()}
      />
      <KeyboardWrapper ref={scroll} testID={testIds.ZETS_ESTIMATE_SCROLL}>
        <View style={styles.content}>
          <LocaleText id="zetsEstimator.info" style={styles.text} />
          <FormTextField
            name={fields.PRODUCT_NAME}
            placeholder={getMessage('zetsEstimator.productName')}
            accessibilityLabel={getMessage('zetsEstimator.productName')}
            caption={getMessage('zetsEstimator.productName')}
            charLimit={charLimitName}
            testID={testIds.ZETS_ESTIMATE_PRODUCT_NAME}
            style={styles.input}
          />
          <View>
            <LocaleText id="zetsEstimator.zerofood" accessibilityRole="header" style={styles.title} />
            <EnhancedField name={fields.ZEROFOOD_ALLOWANCE} component={ZerofoodAllowance} />
            <ConnectedFormErrorMessages fields={[fields.ZEROFOOD_ALLOWANCE]} />
          </View>
          <PackageInformation />
          <View style={styles.heading}>
            <LocaleText
              id="zetsEstimator.nutritionTitle"
              accessibilityRole="header"
              style={[styles.title, styles.headingText]}
            />
            <InfoButton
              accessibilityLabel={getMessage('zetsEstimator.nutritionTitle')}
              onPress={() => goToPage(screenIds.NUTRITION_INFO)}
            />
          </View>
          {labelValues.map(({ name, label, testID }) => (
            <FormTextField
              key={name}
              name={name}
              placeholder={getMessage(label)}
              accessibilityLabel={getMessage(label)}
              caption={getMessage(label)}
              charLimit={charLimitName}
              keyboardType="decimal-pad"
              testID={testID}
              style={styles.input}
            />
          ))}
          <TextButton
            type="primary"
            text={getMessage('zetsEstimator.estimate')}
            disabled={submitting}
            useReachable
            testID={testIds.ZETS_ESTIMATE_BUTTON}
            style={styles.estimate}
            onPress={() => void estimate()}
          />
          <LocaleText id="zetsEstimator.terms" style={styles.terms} />
        </View>
        <EstimatorRow
          label={getMessage('appNavigationLinks.termsOfUse')}
          icon={iconNames.CHEVRON_LARGE_RIGHT}
          backgroundStyle={styles.termsRow}
          testID={testIds.ZETS_ESTIMATE_TERMS_CONDITIONS}
          onPress={() => goToPage(screenIds.TERMS_OF_USE)}
        />
        <View style={{ height: bottom }} />
      </KeyboardWrapper>
    </View>
  );
};

const styles = StyleSheet.create({
  content: { padding: size(4), paddingTop: size(6), gap: size(5) },
  text: baseStyle.primaryOriginal,
  title: { ...baseStyle.formal, marginBottom: size(2) },
  input: { borderColor: colors.darkTone },
  framed: {
    borderWidth: 1,
    borderColor: colors.darkTone,
    borderBottomColor: colors.darkTone,
    borderRadius: size(1),
    paddingHorizontal: size(3),
  },
  rows: { gap: size(2) },
  rowsTitle: baseStyle.formal,
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: size(4) },
  headingText: { marginBottom: 0, flexShrink: 1 },
  estimate: { marginTop: size(3) },
  terms: { ...baseStyle.annotationMedium, color: colors.darkTone56 },
  termsRow: { backgroundColor: colors.warmTone, borderBottomWidth: 0 },
});

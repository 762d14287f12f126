import { screenIds } from '@/config/screenIds';
import { requiredWith } from '@/forms/rules/sharedRules';
import type { FieldValidationConfig, FormValidationConfig } from '@/forms/rules/types';
import { type BoundFormProps, enhancedFormBinder } from '@/forms/state/enhancedFormBinder';
import { formValueSelector } from '@/forms/state/formSelectors';
import { formNames } from '@/forms/tables/formNames';
import { searchFormFields } from '@/forms/tables/searchFormFields';
import type { ScreenProps } from '@/navigation/localeAndNavigation';
import { goToPage } from '@/navigation/moves';
import { useAppSelector } from '@/store/hooks';
import {
  type EstimatorValues,
  isDecimal,
  nutritionalInfoOf,
  PortionMeasureUnit,
  TypeOfCalories,
  zetsEstimatorFields,
} from './records';
import { ZetsEstimate } from './ZetsEstimate';
import { addZetsEstimatorNutritionalInfo } from './zetsEstimatorActions';

type OpenedProps = Pick<ScreenProps, 'componentId'>;

const ConnectedZetsEstimate = ({ componentId, handleSubmit, submitting }: OpenedProps & BoundFormProps) => (
  <ZetsEstimate
    submitting={submitting}
    submit={async () => Boolean(await handleSubmit())}
    // Not through the gate: after a look at the lists it might still be closed.
    openResults={() => void goToPage(componentId, screenIds.ZETS_ESTIMATE_RESULTS)}
  />
);

const decimal = (locale: string): FieldValidationConfig => ({
  validators: [{ rule: isDecimal, message: { locale } }],
});

const rules: FormValidationConfig = {
  [zetsEstimatorFields.PRODUCT_NAME]: { validators: [requiredWith('zetsEstimator.errors.requiredName')] },
  [zetsEstimatorFields.CALORIES]: decimal('zetsEstimator.errors.requiredEnergy'),
  [zetsEstimatorFields.FAT]: decimal('zetsEstimator.errors.requiredFat'),
  [zetsEstimatorFields.CARBOHYDRATE]: decimal('zetsEstimator.errors.requiredCarbs'),
  [zetsEstimatorFields.SUGAR]: decimal('zetsEstimator.errors.requiredSugar'),
  [zetsEstimatorFields.PROTEIN]: decimal('zetsEstimator.errors.requiredProtein'),
  [zetsEstimatorFields.PORTION_SIZE]: decimal('zetsEstimator.errors.requiredPortionSize'),
  [zetsEstimatorFields.ZEROFOOD_ALLOWANCE]: {
    validators: [requiredWith('zetsEstimator.errors.requiredOption')],
  },
};

const BoundZetsEstimate = enhancedFormBinder<EstimatorValues, OpenedProps>(
  {
    onSubmit: (values, dispatch) => dispatch(addZetsEstimatorNutritionalInfo(nutritionalInfoOf(values))),
  },
  rules,
)(ConnectedZetsEstimate);

const emptyLabel: Omit<EstimatorValues, 'productName'> = {
  zerofoodAllowance: null,
  typeOfCalories: TypeOfCalories.KCAL,
  calories: '',
  typeOfValue: PortionMeasureUnit.G,
  fat: '',
  carbohydrate: '',
  sugar: '',
  protein: '',
  portionSize: '',
};

type Opening = OpenedProps & { searchForm?: string };

/** Begins with the product that the member has searched for in vain. */
export const ZetsEstimateContainer = ({ searchForm = formNames.FOOD_SEARCH, ...props }: Opening) => {
  const productName = useAppSelector(formValueSelector(searchForm, searchFormFields.QUERY));
  return (
    <BoundZetsEstimate
      {...props}
      form={formNames.ZETS_ESTIMATOR}
      initialValues={{ ...emptyLabel, productName }}
    />
  );
};

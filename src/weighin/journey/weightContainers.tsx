import { updateAccount } from '@/auth/account/accountActions';
import { weightUnitSelector } from '@/auth/account/accountSelectors';
import { getJourneyStartWeightSelector } from '@/auth/profile/profileSelectors';
import type { UnitSystem } from '@/config/unitSystem';
import type { FormValidationConfig } from '@/forms/rules/types';
import {
  firstWeighInWeight,
  journeyStartWeightValidation,
  targetWeightMobile,
} from '@/forms/rules/validationRules';
import { enhancedFormBinder, type FormBinderOptions } from '@/forms/state/enhancedFormBinder';
import { measurementFields } from '@/forms/tables/formFieldNames';
import { formNames } from '@/forms/tables/formNames';
import { useAppSelector } from '@/store/hooks';
import { generalErrorMessage } from '../weekly/StepFailure';
import { startGroupJourney } from './journeyActions';
import type { StepPlace } from './journeyPages';
import { WeightStep, type WeightStepProps } from './WeightStep';

const { WI_CURRENT_WEIGHT, WI_WEIGHT_CHECK, WI_TARGET_WEIGHT } = formNames;

/** A weight in kilograms, and the unit that it was picked in. */
type PickedWeight = { weight: number; weightUnit: UnitSystem };

type Values = { initialWeight: number; weightUnit?: UnitSystem };
type Handing = { handleNext: (picked: PickedWeight) => void };
type StepProps = Handing & { place: StepPlace };

/** A step that hands on its weight, once `saveUnit` has dealt with a change of unit. */
const bindWeightStep = (
  form: string,
  rules: FormValidationConfig,
  saveUnit?: (saving: Promise<unknown>) => Promise<unknown> | undefined,
) => {
  const options: FormBinderOptions<Values, WeightStepProps & Handing, PickedWeight> = {
    form,
    generalErrorMessage,
    onSubmit: async (values, dispatch, props) => {
      const weightUnit = values.weightUnit ?? props.weightUnit;
      if (weightUnit !== props.weightUnit) await saveUnit?.(dispatch(updateAccount({ weightUnit })));
      return { weight: values.initialWeight, weightUnit };
    },
    onSubmitSuccess: (picked, _dispatch, { handleNext }) => handleNext(picked),
  };
  return enhancedFormBinder(options, rules)(WeightStep<Handing>);
};

const useRecordedWeight = () => {
  const previousWeight = useAppSelector(getJourneyStartWeightSelector) || undefined;
  return {
    previousWeight,
    initialValues: { initialWeight: previousWeight },
    weightUnit: useAppSelector(weightUnitSelector),
  };
};

const currentWeightTexts = (isCheck: boolean): WeightStepProps['texts'] => ({
  title: isCheck ? 'firstWeighIn.currentWeight.title' : 'firstWeighIn.currentWeight.title2',
  info: isCheck ? 'firstWeighIn.currentWeight.info' : 'firstWeighIn.currentWeight.info2',
  button: 'firstWeighIn.currentWeight.addCurrentWeight',
  picker: 'firstWeighIn.currentWeight.currentWeight',
});

const WeightCheck = bindWeightStep(WI_CURRENT_WEIGHT, firstWeighInWeight());

/** An online member confirms the weight that they joined with. */
export const WeightCheckContainer = (props: StepProps) => (
  <WeightCheck {...props} {...useRecordedWeight()} texts={currentWeightTexts(true)} />
);

/** The member sees their weight in the new unit before the page turns. */
const PAUSE = 300;

const CurrentWeight = bindWeightStep(
  WI_CURRENT_WEIGHT,
  journeyStartWeightValidation(WI_CURRENT_WEIGHT),
  (saving) => saving.then(() => new Promise<void>((resolve) => setTimeout(resolve, PAUSE))),
);

export const CurrentWeightContainer = (props: StepProps) => {
  const recorded = useRecordedWeight();
  const texts = currentWeightTexts(recorded.previousWeight !== undefined);
  return <CurrentWeight {...props} {...recorded} texts={texts} hasWeightUnitToggle />;
};

const StartWeight = bindWeightStep(
  WI_WEIGHT_CHECK,
  journeyStartWeightValidation(WI_WEIGHT_CHECK),
  (saving) => {
    // The wizard goes on in the chosen unit, whether or not the account takes it.
    saving.catch(() => {});
  },
);

export const StartWeightContainer = (props: StepProps & { hasWeightUnitToggle: boolean }) => {
  const recorded = useRecordedWeight();
  const isCheck = recorded.previousWeight !== undefined;
  return (
    <StartWeight
      {...props}
      {...recorded}
      texts={{
        title: isCheck ? 'firstWeighIn.startWeight.title' : 'firstWeighIn.startWeight.title2',
        info: isCheck ? 'firstWeighIn.startWeight.info' : 'firstWeighIn.startWeight.info2',
        button: 'firstWeighIn.startWeight.addStartWeight',
        picker: 'amendStartWeight.pickerTitle',
      }}
    />
  );
};

/** What the pages before the target have given. */
export type JourneyValues = {
  startDate: Date;
  height: number;
  /** 0 when the journey starts today, and it wasn't asked for. */
  currentWeight: number;
} & PickedWeight;

type Starting = { journeyValues: JourneyValues; handleNext: () => void };

const TargetWeight = enhancedFormBinder<{ targetWeight: number }, Starting>(
  {
    form: WI_TARGET_WEIGHT,
    generalErrorMessage,
    onSubmit: ({ targetWeight }, dispatch, { journeyValues: { startDate, height, weight } }) =>
      dispatch(
        startGroupJourney({
          startDateUTC: startDate.toISOString(),
          currentHeight: height,
          targetWeight,
          startWeight: weight,
        }),
      ),
    onSubmitSuccess: (_result, _dispatch, { handleNext }) => handleNext(),
  },
  targetWeightMobile(WI_TARGET_WEIGHT),
)(WeightStep<Starting>);

export const TargetWeightContainer = (props: Starting & { place: StepPlace }) => (
  <TargetWeight
    {...props}
    field={measurementFields.TARGET_WEIGHT}
    weightUnit={props.journeyValues.weightUnit}
    previousWeight={props.journeyValues.currentWeight || props.journeyValues.weight}
    texts={{
      title: 'firstWeighIn.targetWeight.title',
      info: 'firstWeighIn.targetWeight.info',
      button: 'firstWeighIn.targetWeight.addTargetWeight',
      picker: 'firstWeighIn.targetWeight.targetWeight',
    }}
  />
);

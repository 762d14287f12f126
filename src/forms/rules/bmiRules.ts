import type { AppDispatch, AppThunk } from '@/store/types';
import { clearValidation } from '../state/enhancedFormActionTypes';
import { measurementFields } from '../tables/formFieldNames';
import { canRegister, isAtRisk, isDangerous } from './calculateBmi';
import { ruleServices } from './services';
import type { FormValues, ValidationRule } from './types';
import { validationErrorCodes } from './validationErrorCodes';

const { HEIGHT, TARGET_WEIGHT } = measurementFields;

type Measure = number | string | null | undefined;
type BmiTest = (kilograms: Measure, centimeters: Measure) => boolean;

/** The signed-in member's height in centimetres. */
export const getHeight = (): AppThunk<Measure> => (_dispatch, getState) =>
  ruleServices().profileHeight(getState());

/** The height kept beside the profile. */
export const getSupplimentaryHeight = (): AppThunk<Measure> => (_dispatch, getState) =>
  getState().supplementary.profileHeight;

const measure = (values: FormValues, field: string) => values[field] as Measure;

const dangerousOrAtRisk: BmiTest = (weight, height) =>
  isDangerous(weight, height) || isAtRisk(weight, height);

/** For screens with an explanation of their own: reports a code, with the form's height before the profile's. */
const codeRule = (form: string, field: string, code: string, fails: BmiTest): ValidationRule => ({
  rule: (_value, values, _field, dispatch) => {
    // The BMI depends on both, so what was said of either is out of date.
    dispatch(clearValidation(form, [field, HEIGHT]));
    const weight = measure(values, field);
    const height = measure(values, HEIGHT) || dispatch(getHeight());
    return !weight || !height || !fails(weight, height);
  },
  code,
});

export const bmiLowRule = (form: string, field: string) =>
  codeRule(
    form,
    field,
    validationErrorCodes.ERROR_BMI_TOO_LOW,
    field === TARGET_WEIGHT ? dangerousOrAtRisk : isAtRisk,
  );

export const bmiDangerousRule = (form: string, field: string) =>
  codeRule(form, field, validationErrorCodes.ERROR_BMI_DANGEROUS, (weight, height) =>
    field === TARGET_WEIGHT ? isDangerous(weight, height) : false,
  );

export const bmiNotAllowedRule = (form: string, field: string) =>
  codeRule(
    form,
    field,
    validationErrorCodes.ERROR_BMI_NOT_ALLOWED,
    (weight, height) => !canRegister(weight, height),
  );

const TOO_LOW = 'validation.errors.targetWeight.bmiTooLow';
const DANGEROUS = 'validation.errors.targetWeight.bmiDangerous';

type Source = (value: unknown, values: FormValues, dispatch: AppDispatch) => Measure;

/** Shows a message under the field. Passes without a height; an empty weight counts as 0. */
const messageRule = (locale: string, weight: Source, height: Source, fails: BmiTest): ValidationRule => ({
  rule: (value, values, _field, dispatch) => {
    const centimeters = height(value, values, dispatch);
    return !centimeters || !fails(weight(value, values, dispatch), centimeters);
  },
  message: { locale },
});

const formValue =
  (field: string): Source =>
  (_value, values) =>
    measure(values, field);
const ownValue: Source = (value) => value as Measure;
const profileHeight: Source = (_value, _values, dispatch) => dispatch(getHeight());

export const bmiLowRuleMobile = (field: string) =>
  messageRule(TOO_LOW, formValue(field), profileHeight, dangerousOrAtRisk);

export const bmiDangerousRuleMobile = (field: string) =>
  messageRule(DANGEROUS, formValue(field), profileHeight, isDangerous);

export const bmiNotAllowedRuleMobile = () =>
  messageRule(TOO_LOW, ownValue, profileHeight, (weight, height) => !canRegister(weight, height));

export const bmiLowRuleInitialMobile = (weightField: string, heightField: string) =>
  messageRule(TOO_LOW, formValue(weightField), formValue(heightField), dangerousOrAtRisk);

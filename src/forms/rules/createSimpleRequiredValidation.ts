import { measurementLimits } from './measurementLimits';
import { ruleServices } from './services';
import {
  type FieldValidationConfig,
  type ValidateOnEvent,
  type ValidationRule,
  validateOnEvents,
} from './types';
import { validationErrorCodes } from './validationErrorCodes';
import { validationPrimitives } from './validationPrimitives';

export const createRequiredRule = (field: string, prefix = 'validation'): ValidationRule => ({
  rule: validationPrimitives.required,
  message: { locale: `${prefix}.errors.${field}.required` },
});

export const createSimpleRequiredValidation = <Field extends string>(
  field: Field,
  validateOn: ValidateOnEvent | ValidateOnEvent[] = [validateOnEvents.BLUR],
  prefix?: string,
) =>
  ({ [field]: { validators: [createRequiredRule(field, prefix)], validateOn } }) as Record<
    Field,
    FieldValidationConfig
  >;

export const regexTester = (pattern: RegExp) => (value: unknown) =>
  // Not `test`: a global pattern would go on from its last match.
  String(value ?? '').search(pattern) >= 0;

export const weightUpperRange = (): ValidationRule => ({
  rule: (weight) => !weight || Number(weight) < measurementLimits.WEIGHT_UPPER_LIMIT,
  message: { locale: 'validation.errors.initialWeight.tooHigh' },
});

export const weightLowerRange = (): ValidationRule => ({
  rule: (weight) => Number(weight) > measurementLimits.WEIGHT_LOWER_LIMIT,
  message: { locale: 'validation.errors.initialWeight.tooLow' },
});

/** Starts the service's check, which answers to the weigh-in state, and passes. */
export const weighInValidation = (): ValidationRule => ({
  rule: (weight, _values, _field, dispatch) => {
    dispatch(ruleServices().validateWeight(Number(weight)));
    return true;
  },
  code: validationErrorCodes.ERROR_BMI_TOO_LOW,
});

export const editWeighInValidation = (): ValidationRule => ({
  rule: (_weight, _values, _field, dispatch) => {
    dispatch(ruleServices().updateWeight(true));
    return true;
  },
  code: validationErrorCodes.ERROR_BMI_TOO_LOW,
});

import { RejoiningMemberScreenNames } from '@/analytics/recordingScreenNames';
import { isAtRisk, isDangerous } from '@/forms/rules/calculateBmi';
import { measurementLimits } from '@/forms/rules/measurementLimits';
import type { StepSchemaOptions } from '@/forms/stepper/FormStepper';
import { countryCode } from '@/forms/tables/countries';
import { validationRegexes } from '@/forms/tables/validationRegexes';
import { type Lookup, type StepRule, stepSchema } from '../stepSchema';
import { type RejoinValues, UNANSWERED, YES } from './values';

const { HEIGHT_LOWER_LIMIT, HEIGHT_UPPER_LIMIT, WEIGHT_LOWER_LIMIT, WEIGHT_UPPER_LIMIT } = measurementLimits;
const { PHONE_NUMBER_REGEX, POSTAL_CODES } = validationRegexes;

type Rule = StepRule<RejoinValues>;
const schemaOf = stepSchema<RejoinValues>;

/** A Yes passes: it is the step that stops a member who can't join. */
export const rejoinHealthSchema = (lookup: Lookup, isFemale: boolean) =>
  schemaOf(lookup, {
    healthEatingDisorder: [
      [
        (values) => values.healthEatingDisorder !== UNANSWERED,
        'validation.errors.activeEatingDisorder.required',
      ],
    ],
    healthPregnant: [
      [
        (values) => !isFemale || values.healthPregnant !== UNANSWERED,
        'validation.errors.isPregnant.required',
      ],
    ],
    healthMedicalDiagnosis: [
      [
        (values) => values.healthMedicalDiagnosis !== UNANSWERED,
        'validation.errors.hasMedicalConditions.required',
      ],
    ],
    healthMedicalDiagnosisCheckbox: [
      [
        (values) => values.healthMedicalDiagnosis !== YES || values.healthMedicalDiagnosisCheckbox,
        'buttonValidation.hasMedicalCondition.checkBoxText',
      ],
    ],
  });

export const rejoinWeightAndHeightSchema = (lookup: Lookup) =>
  schemaOf(lookup, {
    currentHeight: [
      [({ currentHeight }) => currentHeight, 'validation.errors.height.required'],
      [({ currentHeight }) => currentHeight >= HEIGHT_LOWER_LIMIT, 'validation.errors.height.tooLow'],
      [({ currentHeight }) => currentHeight <= HEIGHT_UPPER_LIMIT, 'validation.errors.height.tooHigh'],
    ],
    currentWeight: [
      [({ currentWeight }) => currentWeight, 'validation.errors.initialWeight.required'],
      [({ currentWeight }) => currentWeight >= WEIGHT_LOWER_LIMIT, 'validation.errors.initialWeight.tooLow'],
      [({ currentWeight }) => currentWeight <= WEIGHT_UPPER_LIMIT, 'validation.errors.initialWeight.tooHigh'],
      [
        ({ currentWeight, currentHeight }) => !isDangerous(currentWeight, currentHeight),
        'rejoiningMember.weightAndHeight.validation.dangerousBMI',
      ],
      [
        ({ currentWeight, currentHeight }) => !isAtRisk(currentWeight, currentHeight),
        'rejoiningMember.weightAndHeight.validation.atRiskBMI',
      ],
    ],
  });

const required = (
  field: 'firstName' | 'lastName' | 'country' | 'addressLine1' | 'city' | 'phoneNumber',
): Rule => [(values) => values[field], `validation.errors.${field}.required`];

const postalCode = { POSTAL_CODE: 'postal code' };

export const rejoinContactDetailsSchema = (lookup: Lookup) =>
  schemaOf(lookup, {
    firstName: [required('firstName')],
    lastName: [required('lastName')],
    country: [required('country')],
    addressLine1: [required('addressLine1')],
    city: [required('city')],
    county: [
      [
        ({ county, country }) => county || (country !== countryCode.GB && country !== countryCode.IRELAND),
        'validation.errors.county.required',
      ],
    ],
    state: [
      [({ state, country }) => state || country !== countryCode.US, 'validation.errors.state.required'],
    ],
    phoneNumber: [
      required('phoneNumber'),
      [
        ({ phoneNumber, country }) => PHONE_NUMBER_REGEX[country]?.test(phoneNumber) ?? true,
        'validation.errors.phoneNumber.invalid',
      ],
    ],
    zip: [
      [({ zip }) => zip, 'validation.errors.zip.required', postalCode],
      [
        ({ zip, country }) => POSTAL_CODES[country]?.test(zip) ?? true,
        'validation.errors.zip.formatError',
        postalCode,
      ],
    ],
  });

const getWeightLowerRange = (): Rule => [
  ({ targetWeight }) => targetWeight > WEIGHT_LOWER_LIMIT,
  'validation.errors.initialWeight.tooLow',
];

const getWeightUpperRange = (): Rule => [
  ({ targetWeight }) => targetWeight < WEIGHT_UPPER_LIMIT,
  'validation.errors.initialWeight.tooHigh',
];

const getTargetWeightBmiDangerous = (): Rule => [
  ({ targetWeight, currentHeight }) => !isDangerous(targetWeight, currentHeight),
  'validation.errors.targetWeight.bmiDangerous',
];

const getTargetWeightBmiLow = (): Rule => [
  ({ targetWeight, currentHeight }) => !isAtRisk(targetWeight, currentHeight),
  'validation.errors.targetWeight.bmiTooLow',
];

const targetRules: Rule[] = [
  [({ targetWeight }) => targetWeight >= 1, 'validation.errors.targetWeight.required'],
  getWeightLowerRange(),
  getWeightUpperRange(),
  getTargetWeightBmiDangerous(),
  getTargetWeightBmiLow(),
];

/** Who picks up the old journey needs no new target. */
export const rejoinRestartJourneySchema = (lookup: Lookup) => (values: RejoinValues) =>
  values.continueJourneyConfirmed ? {} : schemaOf(lookup, { targetWeight: targetRules })(values);

export const getRejoiningMemberValidationSchema = ({ index, isFemale, getMessage }: StepSchemaOptions) => {
  switch (Object.values(RejoiningMemberScreenNames)[index]) {
    case 'Health':
      return rejoinHealthSchema(getMessage, Boolean(isFemale));
    case 'Weight and height':
      return rejoinWeightAndHeightSchema(getMessage);
    case 'Contact details':
      return rejoinContactDetailsSchema(getMessage);
    case 'Restart journey':
      return rejoinRestartJourneySchema(getMessage);
    default:
      return undefined;
  }
};

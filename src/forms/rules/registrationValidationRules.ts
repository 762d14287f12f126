import { countryCode } from '../tables/countries';
import {
  addressFields,
  extendMembershipFields,
  formBooleans,
  measurementFields,
  medicalFields,
  userDetailFields,
} from '../tables/formFieldNames';
import { formNames } from '../tables/formNames';
import { bmiLowRule, bmiNotAllowedRule } from './bmiRules';
import { createRequiredRule, createSimpleRequiredValidation } from './createSimpleRequiredValidation';
import { ageInYears, type DateValue } from './dates';
import { phoneNumberRules, requiredWith, userNameRules, weightRange } from './sharedRules';
import { type FormValidationConfig, type ValidateOnEvent, validateOnEvents } from './types';
import { validationErrorCodes } from './validationErrorCodes';
import { validationPrimitives } from './validationPrimitives';

const { BLUR, CHANGE } = validateOnEvents;
const { INITIAL_WEIGHT } = measurementFields;

export const phoneNumberVal = (isRequired: boolean): FormValidationConfig => ({
  [userDetailFields.PHONE_NUMBER]: {
    validators: phoneNumberRules(
      () => isRequired,
      (values) => (values[addressFields.COUNTRY] as string) || countryCode.GB,
    ),
    validateOn: BLUR,
  },
});

export const dateOfBirthVal = (sixteenAllowed = false): FormValidationConfig => ({
  [userDetailFields.DATE_OF_BIRTH]: {
    validators: [
      createRequiredRule(userDetailFields.DATE_OF_BIRTH),
      {
        rule: (date) => ageInYears(date as DateValue) >= (sixteenAllowed ? 16 : 18),
        message: {
          locale: `validation.errors.dateOfBirth.${sixteenAllowed ? 'under16' : 'notAllowed'}`,
        },
        code: validationErrorCodes.ERROR_AGE_NOT_ALLOWED,
      },
    ],
    validateOn: CHANGE,
  },
});

export const biography: FormValidationConfig = {
  biography: {
    validators: [
      {
        rule: (text) => !text || validationPrimitives.maxLength(text, 140),
        message: { locale: 'editProfileModal.form.biography.error' },
      },
    ],
  },
};

export const termsAndConditions: FormValidationConfig = {
  [extendMembershipFields.TERMS_AND_CONDITIONS]: {
    validators: [requiredWith('validation.errors.termsOfUse.required')],
  },
};

export const initialWeightValidation: FormValidationConfig = {
  [INITIAL_WEIGHT]: {
    validators: [
      createRequiredRule(INITIAL_WEIGHT),
      ...weightRange(),
      bmiLowRule(formNames.MEDICAL_CHECK, INITIAL_WEIGHT),
      bmiNotAllowedRule(formNames.MEDICAL_CHECK, INITIAL_WEIGHT),
    ],
    validateOn: [BLUR, CHANGE],
  },
};

/** A low BMI never keeps anyone from joining a group. */
export const initialWeightGroupMobile = (
  _form: string,
  validateOn: ValidateOnEvent[] = [BLUR, CHANGE],
): FormValidationConfig => ({
  [INITIAL_WEIGHT]: { validators: [createRequiredRule(INITIAL_WEIGHT), ...weightRange()], validateOn },
});

export const simpleMedical = createSimpleRequiredValidation(medicalFields.HAS_MEDICAL_CONDITIONS, CHANGE);
export const simpleEatingDisorder = createSimpleRequiredValidation(
  medicalFields.ACTIVE_EATING_DISORDER,
  CHANGE,
);
export const simplePregnancy = createSimpleRequiredValidation(userDetailFields.IS_PREGNANT, CHANGE);
export const simpleBreastfeeding = createSimpleRequiredValidation(userDetailFields.IS_BREASTFEEDING, CHANGE);

export const medicalTermsAndConditions: FormValidationConfig = {
  [medicalFields.MEDICAL_CONDITIONS_TERMS]: {
    validators: [
      {
        rule: (accepted, values) =>
          values[medicalFields.HAS_MEDICAL_CONDITIONS] !== formBooleans.YES || accepted,
        code: validationErrorCodes.ERROR_NOT_ACCEPTED_MEDICAL_TERMS,
      },
    ],
  },
};

export const username: FormValidationConfig = {
  [userDetailFields.USER_NAME]: {
    validators: userNameRules({
      required: 'editProfile.errors.username.continue',
      invalid: 'editProfile.errors.username.invalid',
      maxlength: 'editProfile.errors.username.maxlength',
      minlength: 'editProfile.errors.username.minlength',
      exists: 'editProfile.errors.username.exists',
    }),
    validateOn: BLUR,
  },
};

export const address: FormValidationConfig = {
  addressLine1: { validators: [createRequiredRule(addressFields.ADDRESS_LINE_1)] },
};
export const city: FormValidationConfig = {
  city: { validators: [createRequiredRule(addressFields.CITY_OR_TOWN)] },
};
export const county: FormValidationConfig = {
  county: { validators: [createRequiredRule(addressFields.COUNTY)] },
};
export const zip: FormValidationConfig = {
  zip: { validators: [requiredWith('validation.errors.billingAddress.zip.required')] },
};
export const countrySelect: FormValidationConfig = {
  country: { validators: [createRequiredRule(addressFields.COUNTRY)] },
};

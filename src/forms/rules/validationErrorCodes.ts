/** Screens compare these with a field error's code to choose their own explanation. */
export const validationErrorCodes = {
  ERROR_IS_PREGNANT: 'isPregnant',
  ERROR_HAS_MEDICAL_CONDITIONS: 'hasMedicalConditions',
  ERROR_NOT_ACCEPTED_MEDICAL_TERMS: 'medicalTermsNotAccepted',
  ERROR_BMI_NOT_ALLOWED: 'bmiNotAllowed',
  ERROR_BMI_TOO_LOW: 'bmiTooLow',
  ERROR_BMI_DANGEROUS: 'bmiDangerous',
  ERROR_AGE_NOT_ALLOWED: 'ageNotAllowed',
  ERROR_BABY_AGE_NOT_ALLOWED: 'babyAgeNotAllowed',
  INITIAL_WEIGHT_REQUIRED: 'initialWeightRequired',
} as const;

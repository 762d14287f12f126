import { shallowEqual } from 'react-redux';
import { ageInYears } from '@/forms/rules/dates';
import { validationErrorCodes } from '@/forms/rules/validationErrorCodes';
import { formValuesSelector } from '@/forms/state/formSelectors';
import { formBooleans } from '@/forms/tables/formFieldNames';
import { formNames } from '@/forms/tables/formNames';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/types';
import { genderStrings } from '../controls/genderConstants';

export const medicalValuesSelector = formValuesSelector(formNames.MEDICAL_CHECK);

const flagsOf = (state: RootState) => {
  const values = medicalValuesSelector(state);
  const errors = state.enhancedForm.validation[formNames.MEDICAL_CHECK]?.errors;
  return {
    isFemale: values.gender === genderStrings.FEMALE,
    isPregnant: values.isPregnant === formBooleans.YES,
    isBreastfeeding: values.isBreastfeeding === formBooleans.YES,
    hasEatingDisorder: values.activeEatingDisorder === formBooleans.YES,
    hasMedicalConditions: values.hasMedicalConditions === formBooleans.YES,
    isUnder18: Boolean(values.dateOfBirth) && ageInYears(values.dateOfBirth as Date) < 18,
    hasLowBMI: errors?.initialWeight?.code === validationErrorCodes.ERROR_BMI_TOO_LOW,
    hasHealthyBMI: errors?.initialWeight?.code === validationErrorCodes.ERROR_BMI_NOT_ALLOWED,
    hasMedicalTermsError: Boolean(errors?.medicalConditionTerms),
  };
};

/** What the answers so far amount to. */
export const useMedicalFlags = () => useAppSelector(flagsOf, shallowEqual);

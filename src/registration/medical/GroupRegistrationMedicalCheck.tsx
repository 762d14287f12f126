import { StyleSheet, Text } from 'react-native';
import { useFormValues } from '@/forms/fields/FormValueProvider';
import { isAtRisk } from '@/forms/rules/calculateBmi';
import { createSimpleRequiredValidation } from '@/forms/rules/createSimpleRequiredValidation';
import * as rules from '@/forms/rules/registrationValidationRules';
import { validateOnEvents } from '@/forms/rules/types';
import { height } from '@/forms/rules/validationRules';
import { clearValidation } from '@/forms/state/enhancedFormActionTypes';
import { enhancedFormBinder } from '@/forms/state/enhancedFormBinder';
import { changeField } from '@/forms/state/formState';
import { measurementFields, userDetailFields } from '@/forms/tables/formFieldNames';
import { formNames } from '@/forms/tables/formNames';
import { getMessage } from '@/messages/catalogue';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { useAppDispatch } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { LocaleText } from '@/ui/controls/LocaleText';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { Heading } from '../controls/Heading';
import { HelpRow } from '../controls/HelpRow';
import { LegalLink } from '../controls/LegalLink';
import { registrationStyles } from '../controls/registrationStyles';
import { StepPage, type StepProps } from '../controls/StepPage';
import { ButtonValidation } from './ButtonValidation';
import { useMedicalFlags } from './medicalFlags';
import {
  AboutYou,
  HeightMeasurementUnit,
  initialUnits,
  WeightMeasurementUnit,
  YesNoQuestion,
} from './questions';

const texts = 'groupRegistrationMedicalCheck';
const { IS_PREGNANT, IS_BREASTFEEDING } = userDetailFields;

const resetFemaleOnlyData = (): AppThunk => (dispatch) => {
  for (const field of [IS_PREGNANT, IS_BREASTFEEDING]) {
    dispatch(changeField(formNames.MEDICAL_CHECK, field, null));
    dispatch(clearValidation(formNames.MEDICAL_CHECK, field));
  }
};

const NonBlockingBMIMessage = () => {
  const values = useFormValues([measurementFields.INITIAL_WEIGHT, measurementFields.HEIGHT]);
  const weight = Number(values.initialWeight);
  if (!(weight > 0 && isAtRisk(weight, Number(values.height)))) return null;
  return (
    <LocaleText
      id="nonBlockingBMIError.error"
      accessibilityRole="alert"
      textRef={maskSensitiveView}
      style={styles.advice}
    />
  );
};

/** Only advises: apart from the age, nothing here keeps anyone from joining a group. */
const GroupRegistrationMedicalCheck = (step: StepProps) => {
  const dispatch = useAppDispatch();
  const { isFemale, isPregnant, isBreastfeeding } = useMedicalFlags();
  return (
    <StepPage
      step={step}
      testID={testIds.GROUP_REGISTRATION_SCROLL_VIEW}
      next={{ text: `${texts}.next`, testID: testIds.GROUP_REGISTRATION_NEXT_BUTTON }}
    >
      <AboutYou
        texts={texts}
        isMaleDisabled={isPregnant || isBreastfeeding}
        onMalePress={() => dispatch(resetFemaleOnlyData())}
      />
      {isFemale && (
        <>
          <YesNoQuestion name={IS_PREGNANT} />
          <ButtonValidation isGroupPregnant={isPregnant} />
          <YesNoQuestion name={IS_BREASTFEEDING} />
          <ButtonValidation isGroupBreastfeeding={isBreastfeeding} />
        </>
      )}
      <Heading id={`${texts}.weightAndHeight`} />
      <LocaleText id={`${texts}.weightInfo`} style={registrationStyles.text} />
      <WeightMeasurementUnit texts={texts} />
      <HelpRow text={`${texts}.bmiText`} />
      <HeightMeasurementUnit texts={texts} />
      <HelpRow text={`${texts}.bmiText`} />
      <NonBlockingBMIMessage />
      <Text style={registrationStyles.lastWords}>
        {getMessage(`${texts}.read`)}
        <LegalLink page="privacy" text={`${texts}.privacy`} />
      </Text>
    </StepPage>
  );
};

export const GroupRegistrationMedicalCheckContainer = enhancedFormBinder(
  { form: formNames.MEDICAL_CHECK, destroyOnUnmount: false, initialValues: initialUnits },
  {
    ...createSimpleRequiredValidation(userDetailFields.FIRST_NAME),
    ...createSimpleRequiredValidation(userDetailFields.LAST_NAME),
    ...rules.dateOfBirthVal(true),
    ...createSimpleRequiredValidation(userDetailFields.GENDER, validateOnEvents.CHANGE),
    ...rules.simplePregnancy,
    ...rules.simpleBreastfeeding,
    ...rules.initialWeightGroupMobile(formNames.MEDICAL_CHECK),
    ...height(formNames.MEDICAL_CHECK),
  },
)(GroupRegistrationMedicalCheck);

const styles = StyleSheet.create({ advice: { ...appTheme.baseStyle.formalOriginal, marginTop: size(3) } });

import { StyleSheet, Text } from 'react-native';
import { createSimpleRequiredValidation } from '@/forms/rules/createSimpleRequiredValidation';
import * as rules from '@/forms/rules/registrationValidationRules';
import { height } from '@/forms/rules/validationRules';
import { formShouldValidate } from '@/forms/state/enhancedFormActionTypes';
import { enhancedFormBinder } from '@/forms/state/enhancedFormBinder';
import { measurementFields, medicalFields, userDetailFields } from '@/forms/tables/formFieldNames';
import { formNames } from '@/forms/tables/formNames';
import { getMessage } from '@/messages/catalogue';
import { useAppDispatch } from '@/store/hooks';
import { LocaleText } from '@/ui/controls/LocaleText';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { ConsentField } from '../controls/ConsentField';
import { Heading } from '../controls/Heading';
import { HelpRow } from '../controls/HelpRow';
import { LegalLink } from '../controls/LegalLink';
import { QuestionGroup } from '../controls/QuestionGroup';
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

const { baseStyle, colors, fonts } = appTheme;
const texts = 'onlineRegistrationMedicalCheck';

const MedicalConditions = () => {
  const { hasMedicalConditions, hasMedicalTermsError } = useMedicalFlags();
  return (
    <>
      <YesNoQuestion name={medicalFields.HAS_MEDICAL_CONDITIONS}>
        <LocaleText id={`${texts}.medicalConditions.description`} style={styles.apart} />
        {(['cancer', 'liver', 'kidney'] as const).map((condition) => (
          <LocaleText
            key={condition}
            id={`${texts}.${condition}Bullet`}
            style={registrationStyles.paragraph}
          />
        ))}
      </YesNoQuestion>
      {hasMedicalConditions && (
        <QuestionGroup validationFields={[]}>
          <LocaleText id={`${texts}.medicalConditions.additionalInfo`} style={styles.apart} />
          <ConsentField
            name={medicalFields.MEDICAL_CONDITIONS_TERMS}
            label={getMessage(`${texts}.medicalConditions.checkBox`)}
            testID={testIds.MEDICAL_CONDITIONS_CHECK_BOX}
            textStyle={[baseStyle.body, hasMedicalTermsError && styles.missed]}
          />
        </QuestionGroup>
      )}
    </>
  );
};

const Measures = () => {
  const dispatch = useAppDispatch();
  const { hasLowBMI, hasHealthyBMI } = useMedicalFlags();
  // Correcting a mistyped height must be able to lift the refusal that it caused.
  const judgeAgain = () => {
    if (hasLowBMI || hasHealthyBMI) {
      dispatch(formShouldValidate(formNames.MEDICAL_CHECK, [measurementFields.INITIAL_WEIGHT]));
    }
  };
  return (
    <>
      <WeightMeasurementUnit texts={texts} />
      <HelpRow text={`${texts}.bmiText`} />
      <HeightMeasurementUnit texts={texts} onChange={judgeAgain} />
      <ButtonValidation hasLowBMI={hasLowBMI} hasHealthyBMI={hasHealthyBMI} />
      <HelpRow text={`${texts}.bmiText`} />
    </>
  );
};

/** Decides whether online membership can be offered. Nothing leaves the phone here. */
const OnlineRegistrationMedicalCheck = (step: StepProps) => {
  const { isFemale, isPregnant, isBreastfeeding, hasEatingDisorder, isUnder18, hasLowBMI, hasHealthyBMI } =
    useMedicalFlags();
  return (
    <StepPage
      step={step}
      testID={testIds.ONLINE_REGISTRATION_SCROLL_VIEW}
      next={{
        text: `${texts}.next`,
        hint: `${texts}.nextA11y`,
        testID: testIds.ONLINE_REGISTRATION_NEXT_BUTTON,
        disabled: isUnder18 || isPregnant || hasEatingDisorder || hasLowBMI || hasHealthyBMI,
      }}
    >
      <AboutYou texts={texts} isMaleDisabled={isPregnant || isBreastfeeding} />
      {isFemale && <YesNoQuestion name={userDetailFields.IS_PREGNANT} />}
      {isFemale && !isPregnant && <YesNoQuestion name={userDetailFields.IS_BREASTFEEDING} />}
      <ButtonValidation isPregnant={isPregnant} isBreastfeeding={isBreastfeeding && !isPregnant} />
      {!isPregnant && (
        <>
          <YesNoQuestion name={medicalFields.ACTIVE_EATING_DISORDER}>
            <Heading id={`${texts}.medicalInfo`} />
            <LocaleText id={`${texts}.eatingDisorders.question`} style={registrationStyles.paragraph} />
          </YesNoQuestion>
          <ButtonValidation hasEatingDisorder={hasEatingDisorder} />
          {!hasEatingDisorder && <MedicalConditions />}
          {!hasEatingDisorder && <Measures />}
        </>
      )}
      <Text style={registrationStyles.lastWords}>
        {getMessage(`${texts}.privacy`).trimEnd()}{' '}
        <LegalLink page="privacy" text={`${texts}.privacyButton`} />
      </Text>
    </StepPage>
  );
};

export const OnlineRegistrationMedicalCheckContainer = enhancedFormBinder(
  { form: formNames.MEDICAL_CHECK, destroyOnUnmount: false, initialValues: initialUnits },
  {
    ...createSimpleRequiredValidation(userDetailFields.FIRST_NAME),
    ...createSimpleRequiredValidation(userDetailFields.LAST_NAME),
    ...rules.dateOfBirthVal(),
    ...createSimpleRequiredValidation(userDetailFields.GENDER),
    ...rules.simplePregnancy,
    ...rules.simpleBreastfeeding,
    ...rules.simpleEatingDisorder,
    ...rules.simpleMedical,
    ...rules.medicalTermsAndConditions,
    ...rules.initialWeightValidation,
    ...height(formNames.MEDICAL_CHECK),
  },
)(OnlineRegistrationMedicalCheck);

const styles = StyleSheet.create({
  apart: { ...registrationStyles.paragraph, marginTop: size(6) },
  missed: { color: colors.brandRed, fontFamily: fonts.SANS_SERIF_BOLD },
});

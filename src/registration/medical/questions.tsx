// What both medical checks ask, each in its own words.
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { UnitSystem } from '@/config/unitSystem';
import { EnhancedField } from '@/forms/fields/EnhancedField';
import { useFormValues } from '@/forms/fields/FormValueProvider';
import { HeightUnitInputField } from '@/forms/measures/HeightUnitInputField';
import { UnitToggleField } from '@/forms/measures/UnitToggleSwitch';
import { WeightUnitInputField } from '@/forms/measures/WeightUnitInputField';
import { useMending } from '@/forms/state/useMending';
import {
  formBooleans,
  measurementFields,
  medicalFields,
  userDetailFields,
} from '@/forms/tables/formFieldNames';
import { getMessage, type PlainMessageKey } from '@/messages/catalogue';
import { LocaleText } from '@/ui/controls/LocaleText';
import { iconNames } from '@/ui/icons/iconNames';
import { testIds } from '@/ui/testIds';
import { DateFieldGroup } from '../controls/DateFieldGroup';
import { EntryField, FieldError } from '../controls/EntryField';
import { genderStrings } from '../controls/genderConstants';
import { Heading } from '../controls/Heading';
import { HelpRow } from '../controls/HelpRow';
import { QuestionGroup } from '../controls/QuestionGroup';
import { RadioButton, RadioButtonGroup } from '../controls/RadioButtonGroup';
import { registrationStyles } from '../controls/registrationStyles';

const { INITIAL_WEIGHT, WEIGHT_UNIT, HEIGHT, HEIGHT_UNIT } = measurementFields;
const { GENDER } = userDetailFields;

type Worded = { texts: 'onlineRegistrationMedicalCheck' | 'groupRegistrationMedicalCheck' };

export const initialUnits = { [WEIGHT_UNIT]: UnitSystem.IMPERIAL, [HEIGHT_UNIT]: UnitSystem.IMPERIAL };

type AboutYouProps = Worded & { isMaleDisabled: boolean; onMalePress?: () => void };

/** The title, then name, date of birth and sex. */
export const AboutYou = ({ texts, isMaleDisabled, onMalePress }: AboutYouProps) => {
  const mend = useMending();
  return (
    <>
      <Heading look="title" id={`${texts}.title`} />
      <LocaleText id={`${texts}.subtitle`} style={registrationStyles.text} />
      <Heading id={`${texts}.nameTitle`} />
      <EntryField
        name={userDetailFields.FIRST_NAME}
        nextField={userDetailFields.LAST_NAME}
        label={`${texts}.firstName`}
        autoComplete="given-name"
        autoCapitalize="words"
        testID={testIds.FIRST_NAME_FIELD}
        containerStyle={registrationStyles.upper}
      />
      <EntryField
        name={userDetailFields.LAST_NAME}
        label={`${texts}.surname`}
        autoComplete="family-name"
        autoCapitalize="words"
        testID={testIds.LAST_NAME_FIELD}
        containerStyle={registrationStyles.lower}
      />
      <Heading id={`${texts}.birthdayTitle`} />
      <DateFieldGroup name={userDetailFields.DATE_OF_BIRTH} label={getMessage(`${texts}.dateOfBirth`)} />
      <QuestionGroup validationFields={[GENDER]}>
        <Heading id={`${texts}.gender`} />
        <EnhancedField
          name={GENDER}
          component={RadioButtonGroup}
          label={getMessage(`${texts}.gender`)}
          onChange={() => mend(GENDER)}
        >
          <RadioButton
            value={genderStrings.FEMALE}
            label={getMessage('updatePersonal.options.gender.female')}
            icon={iconNames.FEMALE}
            testID={testIds.FEMALE_BUTTON}
          />
          <RadioButton
            value={genderStrings.MALE}
            label={getMessage('updatePersonal.options.gender.male')}
            icon={iconNames.MALE}
            testID={testIds.MALE_BUTTON}
            disabled={isMaleDisabled}
            onPress={onMalePress}
          />
        </EnhancedField>
        <FieldError field={GENDER} />
      </QuestionGroup>
      <HelpRow text={`${texts}.genderText`} />
    </>
  );
};

const yesOrNo = {
  [userDetailFields.IS_PREGNANT]: {
    question: 'onlineRegistrationMedicalCheck.isPregnant',
    yes: testIds.PREGNANCY_YES_BUTTON,
    no: testIds.PREGNANCY_NO_BUTTON,
  },
  [userDetailFields.IS_BREASTFEEDING]: {
    question: 'onlineRegistrationMedicalCheck.isBreastfeeding',
    yes: testIds.BREASTFEEDING_YES_BUTTON,
    no: testIds.BREASTFEEDING_NO_BUTTON,
  },
  [medicalFields.ACTIVE_EATING_DISORDER]: {
    question: 'onlineRegistrationMedicalCheck.eatingDisorders.question',
    yes: testIds.EATING_DISORDERS_YES_BUTTON,
    no: testIds.EATING_DISORDERS_NO_BUTTON,
  },
  [medicalFields.HAS_MEDICAL_CONDITIONS]: {
    question: 'onlineRegistrationMedicalCheck.medicalConditions.description',
    yes: testIds.MEDICAL_CONDITIONS_YES_BUTTON,
    no: testIds.MEDICAL_CONDITIONS_NO_BUTTON,
  },
} satisfies Record<string, { question: PlainMessageKey; yes: string; no: string }>;

/** `children` stand in place of the question as a heading. */
export const YesNoQuestion = ({ name, children }: { name: keyof typeof yesOrNo; children?: ReactNode }) => {
  const { question, yes, no } = yesOrNo[name];
  return (
    <QuestionGroup validationFields={[name]}>
      {children ?? <Heading id={question} />}
      <EnhancedField name={name} component={RadioButtonGroup} label={getMessage(question)}>
        <RadioButton
          value={formBooleans.YES}
          label={getMessage('onlineRegistrationMedicalCheck.yes')}
          testID={yes}
        />
        <RadioButton
          value={formBooleans.NO}
          label={getMessage('onlineRegistrationMedicalCheck.no')}
          testID={no}
        />
      </EnhancedField>
      <FieldError field={name} />
    </QuestionGroup>
  );
};

const measures = {
  weight: { unit: WEIGHT_UNIT, switchText: 'onlineRegistrationMedicalCheck.switchWeightA11y' },
  height: { unit: HEIGHT_UNIT, switchText: 'onlineRegistrationMedicalCheck.switchHeightA11y' },
} as const;

const UnitSwitchField = ({ texts, measure }: Worded & { measure: keyof typeof measures }) => (
  <EnhancedField
    name={measures[measure].unit}
    component={UnitToggleField}
    leftLabel={getMessage(`${texts}.${measure}.imperialUnit`)}
    rightLabel={getMessage(`${texts}.${measure}.metricUnit`)}
    switchText={getMessage(measures[measure].switchText)}
    containerStyle={styles.unitSwitch}
  />
);

const useUnit = (field: string) => useFormValues([field])[field] as UnitSystem;

/** Stores kilograms, whichever unit it shows. */
export const WeightMeasurementUnit = ({ texts }: Worded) => (
  <QuestionGroup validationFields={[INITIAL_WEIGHT]}>
    <Heading id={`${texts}.weight.title`} />
    <UnitSwitchField texts={texts} measure="weight" />
    <EnhancedField
      name={INITIAL_WEIGHT}
      component={WeightUnitInputField}
      weightUnit={useUnit(WEIGHT_UNIT)}
      containerStyle={styles.box}
    />
    <FieldError field={INITIAL_WEIGHT} />
  </QuestionGroup>
);

/** Stores centimetres, whichever unit it shows. */
export const HeightMeasurementUnit = ({ texts, onChange }: Worded & { onChange?: () => void }) => (
  <QuestionGroup validationFields={[HEIGHT]}>
    <Heading id={`${texts}.height.title`} />
    <UnitSwitchField texts={texts} measure="height" />
    <EnhancedField
      name={HEIGHT}
      component={HeightUnitInputField}
      heightUnit={useUnit(HEIGHT_UNIT)}
      containerStyle={styles.box}
      onChange={onChange}
    />
    <FieldError field={HEIGHT} />
  </QuestionGroup>
);

const styles = StyleSheet.create({ unitSwitch: { marginVertical: 0 }, box: { width: '100%' } });

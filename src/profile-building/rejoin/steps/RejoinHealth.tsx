import { StyleSheet, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { ChoiceButtonRow } from '@/ui/buttons/ChoiceButtonRow';
import { LocaleText } from '@/ui/controls/LocaleText';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { useMetrics } from '@/ui/theme/useMetrics';
import { rejoinFields as fields, type HealthField, type StepProps, YES } from '../values';
import { RejoinButtonValidation } from './RejoinButtonValidation';
import { Bullet, ContinueButton, FieldError, RejoinStep, stepStyles } from './RejoinStep';

const { baseStyle, colors } = appTheme;

const YesOrNo = ({ formState, field }: StepProps & { field: HealthField }) => {
  const width = Math.min(useMetrics().screenWidth / 2.4, size(60));
  return (
    <>
      <ChoiceButtonRow
        maskInfo
        labels={[
          getMessage('rejoiningMember.health.radioOptionYes'),
          getMessage('rejoiningMember.health.radioOptionNo'),
        ]}
        selectedItem={formState.values[field]}
        onChildSelected={(answer) => void formState.setFieldValue(field, answer)}
        testTag={field}
        style={styles.row}
        unselectedStyle={[styles.answer, { width }]}
        selectedStyle={[styles.answer, { width }, styles.chosen]}
        unselectedTextStyle={styles.answerText}
      />
      <FieldError formState={formState} field={field} />
    </>
  );
};

export const RejoinHealth = ({ formState, isFemale }: StepProps & { isFemale: boolean }) => {
  const { values, errors, setFieldValue } = formState;
  const hasEatingDisorder = values.healthEatingDisorder === YES;
  const isPregnant = values.healthPregnant === YES;
  return (
    <RejoinStep subject="health">
      <View ref={maskSensitiveView} collapsable={false} style={styles.questions}>
        <LocaleText
          id="rejoiningMember.health.subHeading"
          accessibilityRole="header"
          style={stepStyles.label}
        />
        <LocaleText id="rejoiningMember.health.eatingDisorder" style={baseStyle.primaryOriginal} />
        <YesOrNo formState={formState} field={fields.HEALTH_EATING_DISORDER} />
        <RejoinButtonValidation hasEatingDisorder={hasEatingDisorder} />

        <LocaleText id="rejoiningMember.health.medicalDiagnosis" style={baseStyle.primaryOriginal} />
        <View>
          <Bullet>{getMessage('rejoiningMember.health.medicalCondition1')}</Bullet>
          <Bullet>{getMessage('rejoiningMember.health.medicalCondition2')}</Bullet>
        </View>
        <YesOrNo formState={formState} field={fields.HEALTH_MEDICAL_DIAGNOSIS} />
        <RejoinButtonValidation
          hasMedicalDiagnosis={values.healthMedicalDiagnosis === YES}
          hasConfirmedMedicalDiagnosisMsg={values.healthMedicalDiagnosisCheckbox}
          confirmMedicalDiagnosisMsg={(isConfirmed) =>
            void setFieldValue(fields.HEALTH_MEDICAL_DIAGNOSIS_CHECKBOX, isConfirmed)
          }
          formErrors={errors}
        />

        {isFemale && (
          <>
            <LocaleText id="rejoiningMember.health.pregnant" style={stepStyles.label} />
            <YesOrNo formState={formState} field={fields.HEALTH_PREGNANT} />
            <RejoinButtonValidation isPregnant={isPregnant} />
          </>
        )}
      </View>
      <ContinueButton formState={formState} disabled={hasEatingDisorder || isPregnant} />
    </RejoinStep>
  );
};

const styles = StyleSheet.create({
  questions: { gap: size(3) },
  row: { justifyContent: 'space-between' },
  answer: {
    minHeight: size(16),
    justifyContent: 'center',
    margin: 0,
    borderRadius: size(1),
    borderColor: colors.red600,
  },
  chosen: { backgroundColor: colors.red600 },
  answerText: { color: colors.red600 },
});

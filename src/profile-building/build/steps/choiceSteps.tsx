import { type ReactNode, useState } from 'react';
import { CustomTextInput } from '@/forms/fields/CustomTextInput';
import { getMessage } from '@/messages/catalogue';
import { ChoiceButtonRow } from '@/ui/buttons/ChoiceButtonRow';
import { testIds } from '@/ui/testIds';
import {
  activityLevelType,
  type Choice,
  cookingAbilityType,
  joiningMotivationType,
  OTHER_MOTIVATION,
  previousMemberType,
} from '../choices';
import type { BuildProfileValues, ChoiceField, StepProps } from '../values';
import { FieldError, NextButton, Question, stepStyles } from './Question';

type ChoiceStepProps = StepProps & {
  field: ChoiceField;
  subject: 'haveWeMet' | 'cookingAbility' | 'activity' | 'joiningMotivation';
  options: readonly Choice[];
  testTag: string;
  errorField?: keyof BuildProfileValues;
  onNext?: () => void;
  children?: ReactNode;
};

const ChoiceStep = ({
  formState,
  field,
  subject,
  options,
  testTag,
  errorField,
  onNext,
  children,
}: ChoiceStepProps) => (
  <Question
    title={getMessage(`buildProfile.${subject}.title`)}
    description={getMessage(`buildProfile.${subject}.description`)}
  >
    <ChoiceButtonRow
      labels={options.map(({ text }) => getMessage(text))}
      selectedItem={formState.values[field] ?? undefined}
      onChildSelected={(position) => void formState.setFieldValue(field, position)}
      testTag={testTag}
      style={stepStyles.list}
    />
    {children}
    <FieldError formState={formState} field={errorField ?? field} />
    <NextButton
      onPress={() => {
        onNext?.();
        void formState.handleSubmit();
      }}
    />
  </Question>
);

export const BuildProfilePreviousMember = ({ formState }: StepProps) => (
  <ChoiceStep
    formState={formState}
    field="previousMember"
    subject="haveWeMet"
    options={previousMemberType}
    testTag={testIds.PREVIOUS_MEMBER_OPTIONS}
  />
);

export const BuildProfileCookingAbility = ({ formState }: StepProps) => (
  <ChoiceStep
    formState={formState}
    field="cookingAbility"
    subject="cookingAbility"
    options={cookingAbilityType}
    testTag={testIds.COOKING_ABILITY_OPTIONS}
  />
);

export const BuildProfileActivity = ({ formState }: StepProps) => (
  <ChoiceStep
    formState={formState}
    field="activityLevel"
    subject="activity"
    options={activityLevelType}
    testTag={testIds.ACTIVITY_OPTIONS}
  />
);

export const BuildProfileMotivation = ({ formState }: StepProps) => {
  const isOther = formState.values.joiningMotivation === OTHER_MOTIVATION;
  // An empty box is no fault until the member tries to go on.
  const [hasTriedOther, setHasTriedOther] = useState(false);
  return (
    <ChoiceStep
      formState={formState}
      field="joiningMotivation"
      subject="joiningMotivation"
      options={joiningMotivationType}
      testTag={testIds.MOTIVATION_OPTIONS}
      errorField={isOther && hasTriedOther ? 'joiningMotivationOther' : undefined}
      onNext={isOther ? () => setHasTriedOther(true) : undefined}
    >
      {isOther && (
        <CustomTextInput
          multiline
          showCounter
          value={formState.values.joiningMotivationOther ?? ''}
          onChangeText={(text) => void formState.setFieldValue('joiningMotivationOther', text)}
          placeholder={getMessage('buildProfile.joiningMotivation.tellUsMore')}
          testID={testIds.MOTIVATION_OTHER_TEXT}
        />
      )}
    </ChoiceStep>
  );
};

import { useEffect, useEffectEvent } from 'react';
import { Text, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { MultiChoiceButtonRow } from '@/ui/buttons/MultiChoiceButtonRow';
import { testIds } from '@/ui/testIds';
import { medicalConditionOptions, noMedicalConditionSelected, readMedical, updateMedical } from '../medical';
import type { StepProps } from '../values';
import { FooterMessage } from './FooterMessage';
import { NextButton, Question, stepStyles } from './Question';

export const BuildProfileHealth = ({ formState }: StepProps) => {
  const ticked = readMedical(formState.values.medical);
  const tick = (positions: number[]) => void formState.setFieldValue('medical', updateMedical(positions));

  const spellOutSaved = useEffectEvent(() => {
    if (formState.values.medical) tick(ticked);
  });
  useEffect(() => spellOutSaved(), []);

  return (
    <Question
      title={getMessage('buildProfile.healthCheck.title')}
      description={getMessage('buildProfile.healthCheck.subtitle')}
    >
      <View ref={maskSensitiveView} collapsable={false}>
        <MultiChoiceButtonRow
          maskInfo
          labels={medicalConditionOptions.map(({ text }) => getMessage(text))}
          selectedItems={ticked}
          onChildSelected={tick}
          testTag={testIds.HEALTH_OPTIONS}
          style={stepStyles.cloud}
        />
      </View>
      <FooterMessage id="buildProfile.healthCheck.note" />
      <NextButton
        // An element leaves no breadcrumb; the words would tell a crash report what was answered.
        text={
          <Text>
            {getMessage(
              noMedicalConditionSelected(formState)
                ? 'buildProfile.healthCheck.noConditions'
                : 'buildProfile.nextButton',
            )}
          </Text>
        }
        onPress={() => void formState.handleSubmit()}
      />
    </Question>
  );
};

import { useEffect, useEffectEvent, useState } from 'react';
import { getMessage } from '@/messages/catalogue';
import { ChoiceButtonRow, NO_CHOICE } from '@/ui/buttons/ChoiceButtonRow';
import { MultiChoiceButtonRow } from '@/ui/buttons/MultiChoiceButtonRow';
import { LocaleText } from '@/ui/controls/LocaleText';
import { testIds } from '@/ui/testIds';
import {
  areDietaryPreference,
  type DietSelection,
  DietType,
  readDiet,
  updateDiet,
  withDietType,
  withExclusions,
} from '../diet';
import type { StepProps } from '../values';
import { NextButton, Question, stepStyles } from './Question';

export const BuildProfileDietaryPreferences = ({ formState }: StepProps) => {
  const selection = readDiet(formState.values.diet);
  const [isFirstPick, setIsFirstPick] = useState(true);
  const select = (next: DietSelection) => void formState.setFieldValue('diet', updateDiet(next));

  const spellOutSaved = useEffectEvent(() => {
    if (formState.values.diet) select(selection);
  });
  useEffect(() => spellOutSaved(), []);

  return (
    <Question
      title={getMessage('buildProfile.dietCheck.title')}
      description={getMessage('buildProfile.dietCheck.subtitle')}
    >
      <ChoiceButtonRow
        unselectable
        labels={DietType.map(({ text }) => getMessage(text))}
        selectedItem={selection.dietType}
        onChildSelected={(dietType) => {
          select(withDietType(selection, dietType, isFirstPick));
          if (dietType !== NO_CHOICE) setIsFirstPick(false);
        }}
        testTag={testIds.DIET_OPTIONS}
        style={stepStyles.cloud}
      />
      <LocaleText id="buildProfile.dietCheck.listTitle" style={stepStyles.prompt} />
      <MultiChoiceButtonRow
        labels={areDietaryPreference.map(({ text }) => getMessage(text))}
        selectedItems={selection.dietaryPreferences}
        onChildSelected={(positions) => select(withExclusions(selection, positions))}
        testTag={testIds.DIET_EXCLUDE_OPTIONS}
        style={stepStyles.cloud}
      />
      <LocaleText id="buildProfile.dietCheck.note" style={stepStyles.text} />
      <NextButton onPress={() => void formState.handleSubmit()} />
    </Question>
  );
};

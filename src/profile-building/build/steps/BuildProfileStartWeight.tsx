import { updateAccount } from '@/auth/account/accountActions';
import { weightUnitSelector } from '@/auth/account/accountSelectors';
import { userProfileSelector } from '@/auth/profile/profileSelectors';
import { UnitSystem } from '@/config/unitSystem';
import { UnitToggleSwitch } from '@/forms/measures/UnitToggleSwitch';
import { WeighInInput } from '@/forms/measures/WeighInInput';
import { getMessage } from '@/messages/catalogue';
import { useAppSelector } from '@/store/hooks';
import { useWrite } from '@/ui/loading/useWrite';
import { testIds } from '@/ui/testIds';
import { givenWeight } from '../values';
import { FinishButton, type LastStepProps } from './FinishButton';
import { FieldError, NextButton, Question, SaveFailure } from './Question';

/** Without a start weight there is no target to set, and the profile is finished here. */
export const BuildProfileStartWeight = ({ formState, finish }: LastStepProps) => {
  const currentWeight = useAppSelector((state) => userProfileSelector(state)?.currentWeight);
  const savedUnit = useAppSelector(weightUnitSelector);
  const saveUnit = useWrite((weightUnit: UnitSystem) => updateAccount({ weightUnit }), {
    failure: 'shownByScreen',
  });
  const weightUnit = saveUnit.pendingWith?.[0] ?? savedUnit;
  const isMetric = weightUnit === UnitSystem.METRIC;
  const startWeight = givenWeight(formState.values.startWeight);

  return (
    <Question
      title={getMessage('buildProfile.startWeight.title')}
      description={getMessage('buildProfile.startWeight.description')}
    >
      {!currentWeight && (
        <UnitToggleSwitch
          leftLabel={getMessage('buildProfile.startWeight.stones')}
          rightLabel={getMessage('buildProfile.startWeight.kilograms')}
          isActive={isMetric}
          onPress={() => saveUnit.run(isMetric ? UnitSystem.IMPERIAL : UnitSystem.METRIC)}
        />
      )}
      {saveUnit.status === 'failed' && <SaveFailure />}
      <WeighInInput
        weightUnit={weightUnit}
        previousWeight={currentWeight}
        formikValue={startWeight}
        onChange={(weight) => void formState.setFieldValue('startWeight', givenWeight(weight))}
        buttonTitleId="buildProfile.startWeight.enterWeight"
        titleId="buildProfile.startWeight.startWeight"
      />
      <FieldError formState={formState} field="startWeight" />
      {startWeight ? (
        <NextButton onPress={() => void formState.handleSubmit()} />
      ) : (
        <FinishButton
          finish={finish}
          // A target left from the step ahead may have been refused there.
          onPress={() => finish.run({ ...formState.values, targetWeight: null })}
          testID={testIds.BUILD_PROFILE_NEXT_BUTTON}
        />
      )}
    </Question>
  );
};

import { type ComponentType, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  BuildProfileGroupScreenNames,
  BuildProfileOnlineScreenNames,
} from '@/analytics/recordingScreenNames';
import { FormStep } from '@/forms/stepper/FormStep';
import { FormStepper } from '@/forms/stepper/FormStepper';
import { appTheme } from '@/ui/theme/appTheme';
import { getBuildProfileGroupValidationSchema, getBuildProfileOnlineValidationSchema } from './schemas';
import { buildProfileScreens, getStepProgress, progressAfter, type StepName } from './stepLists';
import { BuildProfileDietaryPreferences } from './steps/BuildProfileDietaryPreferences';
import { BuildProfileGroupDetails } from './steps/BuildProfileGroupDetails';
import { BuildProfileHealth } from './steps/BuildProfileHealth';
import { BuildProfileStartWeight } from './steps/BuildProfileStartWeight';
import { BuildProfileTargetWeight } from './steps/BuildProfileTargetWeight';
import { BuildProfileUsername } from './steps/BuildProfileUsername';
import {
  BuildProfileActivity,
  BuildProfileCookingAbility,
  BuildProfileMotivation,
  BuildProfilePreviousMember,
} from './steps/choiceSteps';
import type { Finish, LastStepProps } from './steps/FinishButton';
import type { BuildProfileValues, StepProps } from './values';

const steps: Record<StepName, ComponentType<LastStepProps>> = {
  previousMember: BuildProfilePreviousMember,
  weighInDay: BuildProfileGroupDetails,
  diet: BuildProfileDietaryPreferences,
  cookingAbility: BuildProfileCookingAbility,
  medical: BuildProfileHealth,
  activityLevel: BuildProfileActivity,
  userName: BuildProfileUsername,
  joiningMotivation: BuildProfileMotivation,
  startWeight: BuildProfileStartWeight,
  targetWeight: BuildProfileTargetWeight,
};

type BuildProfileProps = {
  /** Read once. */
  profileProgressData: BuildProfileValues;
  isGroupMember: boolean;
  height?: number;
  updateProfileProgress: (values: BuildProfileValues) => void;
  finish: Finish;
};

/** One question after the other. It doesn't close itself: the status check beneath does, once the profile stands. */
export const BuildProfile = ({
  profileProgressData,
  isGroupMember,
  height,
  updateProfileProgress,
  finish,
}: BuildProfileProps) => {
  const [index, setIndex] = useState(() => getStepProgress(profileProgressData, isGroupMember) ?? 0);
  const saved = useRef(profileProgressData);
  return (
    <View style={styles.page}>
      <FormStepper
        index={index}
        setCurrentIndex={setIndex}
        initialValues={profileProgressData}
        updateProgress={(values, _actions, isLast) => {
          saved.current = progressAfter(index, values, isGroupMember, saved.current);
          updateProfileProgress(saved.current);
          if (isLast) finish.run(values);
        }}
        schema={isGroupMember ? getBuildProfileGroupValidationSchema : getBuildProfileOnlineValidationSchema}
        height={height}
        routes={isGroupMember ? BuildProfileGroupScreenNames : BuildProfileOnlineScreenNames}
        // The answers are on their way, and a change would no longer count.
        onLeftButtonPress={finish.mustWait ? () => {} : undefined}
      >
        {buildProfileScreens(isGroupMember).map((name) => {
          const Step = steps[name];
          return (
            <FormStep key={name}>
              {({ schemaFormProps }) => (
                <Step
                  formState={schemaFormProps as unknown as StepProps['formState']}
                  isGroupMember={isGroupMember}
                  finish={finish}
                />
              )}
            </FormStep>
          );
        })}
      </FormStepper>
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: appTheme.colors.primaryLight } });

import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { weightUnitSelector } from '@/auth/account/accountSelectors';
import { userProfileSelector } from '@/auth/profile/profileSelectors';
import { WeighInInput } from '@/forms/measures/WeighInInput';
import { getMessage } from '@/messages/catalogue';
import { useAppSelector } from '@/store/hooks';
import { LocaleText } from '@/ui/controls/LocaleText';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { BmiHelpLink } from '../../bmi/BmiHelpLink';
import { givenWeight } from '../values';
import { FinishButton, type LastStepProps } from './FinishButton';
import { FieldError, Question } from './Question';

export const BuildProfileTargetWeight = ({ formState, isGroupMember, finish }: LastStepProps) => {
  const currentWeight = useAppSelector((state) => userProfileSelector(state)?.currentWeight);
  const weightUnit = useAppSelector(weightUnitSelector);
  const [areErrorsVisible, setAreErrorsVisible] = useState(false);

  // A target is picked afresh each time. Emptied, it brings a member who leaves now back to this step.
  const forgetTarget = useEffectEvent(() => void formState.setFieldValue('targetWeight', null));
  useLayoutEffect(() => forgetTarget(), []);

  return (
    <Question
      title={getMessage('buildProfile.targetWeight.title')}
      description={getMessage(
        isGroupMember ? 'buildProfile.targetWeight.groupSubtitle' : 'buildProfile.targetWeight.subtitle',
      )}
    >
      <WeighInInput
        weightUnit={weightUnit}
        previousWeight={currentWeight}
        formikValue={givenWeight(formState.values.targetWeight)}
        onChange={(weight) => {
          formState.setFieldTouched('targetWeight');
          void formState.setFieldValue('targetWeight', weight);
          setAreErrorsVisible(true);
        }}
        buttonTitleId="buildProfile.targetWeight.enterWeight"
        titleId="firstWeighIn.targetWeight.targetWeight"
      />
      {isGroupMember ? (
        <LocaleText id="buildProfile.targetWeight.note" style={styles.note} />
      ) : (
        <BmiHelpLink text={getMessage('buildProfile.targetWeight.help')} />
      )}
      {areErrorsVisible && <FieldError formState={formState} field="targetWeight" />}
      <FinishButton
        finish={finish}
        onPress={() => {
          setAreErrorsVisible(true);
          void formState.handleSubmit();
        }}
        testID={testIds.BUILD_PROFILE_FINISH_BUTTON}
      />
    </Question>
  );
};

const styles = StyleSheet.create({
  note: { ...appTheme.baseStyle.primaryFootnoteLight, textAlign: 'center' },
});

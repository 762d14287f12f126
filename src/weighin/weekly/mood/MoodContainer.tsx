import { View } from 'react-native';
import { getProfile } from '@/auth/profile/profileActions';
import { weighInFields } from '@/auth/profile/weighInFields';
import { EnhancedField } from '@/forms/fields/EnhancedField';
import { createRequiredRule } from '@/forms/rules/createSimpleRequiredValidation';
import { enhancedFormBinder } from '@/forms/state/enhancedFormBinder';
import { formNames } from '@/forms/tables/formNames';
import { doneOrOverdue } from '@/platform/patience';
import { LocaleText } from '@/ui/controls/LocaleText';
import { getUserWeighIns, saveMood } from '../../weighInActions';
import type { Emotion } from '../../weighInEmotions';
import { generalErrorMessage, StepFailure } from '../StepFailure';
import { stepStyles } from '../stepStyles';
import { usePageRendered } from '../usePageRendered';
import { WeighInEmotion } from './WeighInEmotion';

const Mood = () => {
  usePageRendered();
  return (
    <View style={stepStyles.step}>
      <LocaleText id="mood.subTitle" accessibilityRole="header" style={stepStyles.question} />
      <EnhancedField name={weighInFields.MOOD} component={WeighInEmotion} />
      <StepFailure />
    </View>
  );
};

export const MoodContainer = enhancedFormBinder<{ mood: Emotion }>(
  {
    form: formNames.WI_MOOD,
    generalErrorMessage,
    onSubmit: async ({ mood }, dispatch) => {
      await dispatch(saveMood(mood.id));
      // The mood stays saved, whatever becomes of these readings.
      await doneOrOverdue(dispatch(getUserWeighIns()).then(() => dispatch(getProfile(true))));
    },
  },
  {
    [weighInFields.MOOD]: {
      validators: [
        {
          ...createRequiredRule(weighInFields.MOOD),
          message: { locale: 'createPost.form.input.title.error.minLength' },
        },
      ],
      onlyValidateIfMounted: false,
    },
  },
)(Mood);

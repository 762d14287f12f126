import { weightUnitSelector } from '@/auth/account/accountSelectors';
import { accountStandingSelector } from '@/auth/account/accountStateProvider';
import { getMessage } from '@/messages/catalogue';
import { useAppSelector } from '@/store/hooks';
import { TextButton } from '@/ui/buttons/TextButton';
import { LocaleText } from '@/ui/controls/LocaleText';
import { testIds } from '@/ui/testIds';
import { WeightPicker } from './MeasurePickers';
import { NextButton, RestartPage, restartStyles as styles } from './RestartPage';
import { type RestartStepProps, restartJourneyFields } from './restartForm';
import { targetWeightProblem } from './restartRules';

const TEXTS = 'settings.restartJourney.targetWeight';

export const TargetWeight = ({ form }: RestartStepProps) => {
  const weightUnit = useAppSelector(weightUnitSelector);
  const { isGroupMember } = useAppSelector(accountStandingSelector);
  const { targetWeight } = form.values;
  const error = targetWeightProblem(form.values);
  const setTarget = (weight: number | null) =>
    void form.setFieldValue(restartJourneyFields.TARGET_WEIGHT, weight);
  const skip = () => {
    setTarget(null);
    void form.handleSubmit();
  };

  return (
    <RestartPage
      foot={
        <>
          <NextButton
            text={`${TEXTS}.button`}
            onPress={form.handleSubmit}
            disabled={!targetWeight || Boolean(error)}
          />
          {isGroupMember && (
            <TextButton
              text={getMessage(`${TEXTS}.skipButton`)}
              textStyle={[styles.bold, styles.red, styles.centred]}
              testID={testIds.RESTART_JOURNEY_SKIP_TARGET_WEIGHT_BUTTON}
              onPress={skip}
            />
          )}
        </>
      }
    >
      <LocaleText id={`${TEXTS}.pageTitle`} accessibilityRole="header" style={styles.title} />
      <LocaleText id={`${TEXTS}.subtitle`} style={styles.text} />
      <WeightPicker
        weightUnit={weightUnit}
        value={targetWeight}
        onChange={setTarget}
        error={error && getMessage(error)}
      />
    </RestartPage>
  );
};

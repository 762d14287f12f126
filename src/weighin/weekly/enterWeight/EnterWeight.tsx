/*
 * Lays out the weight step: the input, the message on the change since the previous weight,
 * failures, the retry for a late verdict and, if asked for, the panel of slimmer awards. It holds
 * no state: the weight comes in as a prop, and picks and retries go out through callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { weighInFields } from '@/auth/profile/weighInFields';
import type { UnitSystem } from '@/config/unitSystem';
import { EnhancedField } from '@/forms/fields/EnhancedField';
import { WeighInInput } from '@/forms/measures/WeighInInput';
import { LocaleText } from '@/ui/controls/LocaleText';
import { size } from '@/ui/theme/size';
import { OverdueCheck } from '../../OverdueCheck';
import { WeightLossMessage } from '../../WeightLossMessage';
import { StepFailure } from '../StepFailure';
import { stepStyles } from '../stepStyles';
import { SlimmerAwards } from './SlimmerAwards';

type EnterWeightProps = {
  weightUnit: UnitSystem;
  /**
   * The message on the change needs both weights. If either is missing or 0 it is left out.
   */
  previousWeight?: number;
  selectedWeight?: number;
  bmiErrorMessage?: string;
  hasSlimmerAwards: boolean;
  /**
   * Says only that a weight was picked, not which one; the container reads the value from the
   * form.
   */
  onPick: () => void;
  /**
   * Asks anew for the verdict on the weight already selected, so the member needn't pick it again.
   */
  onCheckAgain: () => void;
};

export const EnterWeight = ({
  weightUnit,
  previousWeight,
  selectedWeight,
  bmiErrorMessage,
  hasSlimmerAwards,
  onPick,
  onCheckAgain,
}: EnterWeightProps) => (
  <>
    <View style={stepStyles.step}>
      <LocaleText id="enterWeight.body" style={[stepStyles.text, styles.body]} />
      <EnhancedField
        name={weighInFields.CURRENT_WEIGHT}
        component={WeighInInput}
        buttonTitleId="enterWeight.weightButton"
        weightUnit={weightUnit}
        previousWeight={previousWeight}
        onChange={onPick}
      />
      {selectedWeight && previousWeight ? (
        <WeightLossMessage
          currentWeight={selectedWeight}
          previousWeight={previousWeight}
          weightUnit={weightUnit}
        />
      ) : null}
      <StepFailure otherwise={bmiErrorMessage} />
      <OverdueCheck onRetry={onCheckAgain} />
    </View>
    {hasSlimmerAwards && <SlimmerAwards />}
  </>
);

const styles = StyleSheet.create({ body: { marginBottom: size(6) } });

import { StyleSheet, View } from 'react-native';
import { weighInFields } from '@/auth/profile/weighInFields';
import type { UnitSystem } from '@/config/unitSystem';
import { EnhancedField } from '@/forms/fields/EnhancedField';
import { useStartButtonStyle } from '@/forms/measures/figureStyles';
import { WeighInInput } from '@/forms/measures/WeighInInput';
import { getMessage } from '@/messages/catalogue';
import { TextButton } from '@/ui/buttons/TextButton';
import { LocaleText } from '@/ui/controls/LocaleText';
import { size } from '@/ui/theme/size';
import { StepFailure } from '../StepFailure';
import { stepStyles } from '../stepStyles';

type GoalsProps = {
  weightUnit: UnitSystem;
  goalCount: number;
  onPick: () => void;
  onAddGoals: () => void;
};

export const Goals = ({ weightUnit, goalCount, onPick, onAddGoals }: GoalsProps) => {
  const startButton = useStartButtonStyle();
  return (
    <View style={stepStyles.step}>
      <LocaleText id="goals.title" accessibilityRole="header" style={[stepStyles.question, styles.title]} />
      <EnhancedField
        name={weighInFields.COMMITMENT}
        component={WeighInInput}
        buttonTitleId="goals.howMuchButton"
        titleId="goals.picker.title"
        weightUnit={weightUnit}
        maintainWeight
        poundsOnly
        onChange={onPick}
      />
      <StepFailure />
      <LocaleText id="goals.description" style={[stepStyles.text, styles.description]} />
      <TextButton
        type="secondary"
        text={getMessage('goals.addItem', { AMOUNT: goalCount })}
        accessibilityHint={getMessage('goals.accessibility.goalButtonHint')}
        onPress={onAddGoals}
        style={startButton}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  title: { marginBottom: size(5) },
  description: { marginTop: size(8), marginBottom: size(4) },
});

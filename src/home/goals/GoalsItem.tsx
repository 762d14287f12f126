import { StyleSheet, Text, View } from 'react-native';
import type { GoalItem } from '@/common/goals/goalSelectors';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { Button } from '@/ui/buttons/Button';
import { CheckBox } from '@/ui/controls/CheckBox';
import { IconButton } from '@/ui/icons/IconButton';
import { iconNames } from '@/ui/icons/iconNames';
import type { Work } from '@/ui/loading/useAttempt';
import { useWrite } from '@/ui/loading/useWrite';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors, metrics } = appTheme;

export type GoalChange = (id: GoalItem['id']) => Work<void>;
type GoalsItemProps = GoalItem & { onChange: GoalChange; onRemove: GoalChange };

export const GoalsItem = ({ id, value, isFinished, onChange, onRemove }: GoalsItemProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const toggle = useWrite(() => onChange(id), { reportAs: 'Error toggling todo' });
  const remove = useWrite(() => onRemove(id), { reportAs: 'Error deleting goals @GoalList' });
  const ISFINISHED = getMessage(isFinished ? 'goalList.completed' : 'goalList.notCompleted');
  return (
    <View style={[styles.row, remove.isPending && styles.faint]}>
      <Button
        isRepeatable
        accessibilityLabel={getMessage('goalList.goalAccessibility', { VALUE: value, ISFINISHED })}
        disabled={remove.isPending}
        onPress={toggle.run}
        style={styles.wording}
      >
        <Text ref={maskSensitiveView} style={[baseStyle.body, isFinished && styles.finished]}>
          {value}
        </Text>
      </Button>
      {isFinished && (
        <IconButton
          icon={iconNames.TRASH}
          iconSize={metrics.iconSize}
          iconColor={colors.darkTone56}
          accessibilityLabel={getMessage('goalList.deleteGoal')}
          disabled={toggle.isPending || remove.isPending}
          onPress={remove.run}
        />
      )}
      <CheckBox
        isChecked={isFinished}
        isLoading={toggle.isPending}
        isDisabled={remove.isPending}
        iconColor={colors.success}
        filterTextAccessibilityLabel={value}
        checkboxStyle={styles.box}
        onChange={() => toggle.run()}
      />
    </View>
  );
};

/** Shows a member without goals what one looks like. */
export const ExampleItem = () => {
  const { getMessage } = useLocaleAndNavigation();
  const example = getMessage('weighInTodoList.form.input.item.placeholder');
  return (
    <View style={styles.row}>
      <View style={styles.wording}>
        <Text style={styles.example}>{example}</Text>
      </View>
      <View aria-hidden style={styles.faint}>
        <CheckBox isDisabled onChange={() => {}} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(5),
    paddingRight: size(3),
    borderRadius: size(3),
    backgroundColor: colors.warmTone,
  },
  wording: {
    flex: 1,
    minHeight: size(14),
    justifyContent: 'center',
    paddingVertical: size(3),
    paddingLeft: size(3),
  },
  finished: { textDecorationLine: 'line-through', color: colors.darkTone56 },
  example: { ...baseStyle.body, color: colors.darkTone56 },
  box: { backgroundColor: colors.white },
  faint: { opacity: 0.6 },
});

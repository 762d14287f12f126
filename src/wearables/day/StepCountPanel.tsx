import { StyleSheet, Text, View } from 'react-native';
import type { PlannedActivity } from '@/common/diary/records';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

type StepCountPanelProps = {
  hasSteps: boolean;
  daySteps: PlannedActivity | undefined;
  isBeforeCurrentDay: boolean;
};

export const StepCountPanel = ({ hasSteps, daySteps, isBeforeCurrentDay }: StepCountPanelProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const steps = hasSteps && (daySteps?.steps ?? daySteps?.activityMetadata?.steps);
  const message = isBeforeCurrentDay ? 'stepCountPanel.pastDay' : 'stepCountPanel.today';
  return (
    <View accessible style={styles.panel}>
      <Icon name={iconNames.ACTIVITY} size={size(4)} color={colors.green500} />
      <Text style={styles.text}>
        {steps ? getMessage(message, { STEPS: steps.toLocaleString() }) : getMessage('stepCountPanel.noData')}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(2),
    padding: size(3),
    borderRadius: size(3),
    backgroundColor: colors.green100,
  },
  text: { ...baseStyle.formal, flexShrink: 1, color: colors.green500 },
});

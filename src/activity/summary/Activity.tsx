import { StyleSheet, Text, View } from 'react-native';
import { formatTimeDuration } from '@/common/diary/durations';
import { ActivitySource, type PlannedActivity, PlannedActivityStatus } from '@/common/diary/records';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useToday } from '@/platform/clock';
import { CheckBox } from '@/ui/controls/CheckBox';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { activityNameOf } from '../activities/records';
import { isPastOrCurrentDate } from '../calendarDateUtils';
import { ActivityMarks } from '../row/ActivityMarks';

const { baseStyle, colors } = appTheme;
const { ACHIEVED, COMMITTED } = PlannedActivityStatus;

type ActivityProps = {
  item: PlannedActivity;
  /** Of the star on an activity that counts. */
  awardColor: string | null;
  isSaving: boolean;
  onToggleComplete: (newStatus: number) => void;
};

export const Activity = ({ item, awardColor, isSaving, onToggleComplete }: ActivityProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const today = useToday();
  const TITLE = activityNameOf(item);
  const name =
    item.activitySource === ActivitySource.VIDEO
      ? getMessage('activity.activityVideoTitle', { TITLE })
      : TITLE;
  const { hours = 0, minutes = 0 } = formatTimeDuration(item.duration);
  const duration = [
    Number(hours) > 0 && getMessage('activity.hours', { HOURS: Number(hours) }),
    Number(minutes) > 0 && getMessage('activity.minutes', { MINUTES: Number(minutes) }),
  ];

  return (
    <View style={styles.row}>
      {isPastOrCurrentDate(item.plannedDate, today) && (
        <CheckBox
          isChecked={item.status === ACHIEVED}
          isLoading={isSaving}
          iconColor={colors.green500}
          filterTextAccessibilityLabel={name}
          onChange={() => onToggleComplete(item.status === COMMITTED ? ACHIEVED : COMMITTED)}
        />
      )}
      <Text style={styles.name}>{name}</Text>
      <View style={styles.end}>
        <Text style={baseStyle.primaryFootnote}>{duration.filter(Boolean).join(' ')}</Text>
        <ActivityMarks item={item} awardColor={awardColor} isStrengthFirst />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(4),
    minHeight: size(16),
    paddingHorizontal: size(4),
    paddingVertical: size(2),
    borderBottomWidth: 1,
    borderBottomColor: colors.lightTone,
    backgroundColor: colors.primaryLight,
  },
  name: { ...baseStyle.formalOriginal, flex: 1, minWidth: 0 },
  end: { alignItems: 'flex-end', gap: size(1) },
});

import { useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { formatTimeDuration } from '@/common/diary/durations';
import {
  type PlannedActivity as Activity,
  ActivitySource,
  PlannedActivityStatus,
} from '@/common/diary/records';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { CheckBox } from '@/ui/controls/CheckBox';
import { SlidingActionRow, type SlidingActionRowHandle } from '@/ui/controls/SlidingActionRow';
import { removeAlertOptions, renderAlert } from '@/ui/dialogs/renderAlert';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { activityNameOf, isFromWearable } from '../activities/records';
import { ActivityMarks } from './ActivityMarks';

const { baseStyle, colors } = appTheme;

type PlannedActivityProps = {
  item: Activity;
  awardColor?: string | null;
  /** It lies in the future, or its award has been won. */
  isDisabled: boolean;
  updatingToggle: boolean;
  onToggleComplete: () => void;
  onPress: () => void;
  /** Runs once the confirmed row has left; the row comes back if it is still planned afterwards. */
  buttonAction: () => unknown;
};

/** One activity of the day: a tick completes it, a tap opens it, a slide removes it. */
export const PlannedActivity = ({
  item,
  awardColor,
  isDisabled,
  updatingToggle,
  onToggleComplete,
  onPress,
  buttonAction,
}: PlannedActivityProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const slider = useRef<SlidingActionRowHandle>(null);
  const [isPressed, setIsPressed] = useState(false);
  const pressing = { onPress, onPressIn: () => setIsPressed(true), onPressOut: () => setIsPressed(false) };

  const splitDuration = formatTimeDuration(item.duration);
  const HOURS = Number(splitDuration.hours ?? 0);
  const MINUTES = Number(splitDuration.minutes ?? 0);
  const name =
    item.activitySource === ActivitySource.VIDEO
      ? getMessage('plannedActivity.activityVideoTitle', { TITLE: activityNameOf(item) })
      : (item.activityTypeTitle ?? '');

  const row = (
    <View style={[styles.row, isPressed && styles.pressed]}>
      <CheckBox
        isChecked={item.status === PlannedActivityStatus.ACHIEVED}
        onChange={onToggleComplete}
        isDisabled={isDisabled}
        isLoading={updatingToggle}
        iconColor={colors.green500}
        filterTextAccessibilityLabel={getMessage('dailyOverview.activityCellAccessibility', {
          TITLE: name,
          HOURS: HOURS > 0 ? getMessage('dailyOverview.activityHours', { HOURS }) : '',
          MINUTES: MINUTES > 0 ? getMessage('dailyOverview.activityMinutes', { MINUTES }) : '',
        })}
      />
      <Pressable
        {...pressing}
        accessibilityRole="button"
        aria-label={getMessage('dailyOverview.editActivity', { ACTIVITY: name })}
        style={styles.name}
      >
        <Text style={baseStyle.formalOriginal}>{name}</Text>
      </Pressable>
      <Pressable {...pressing} accessible={false} focusable={false} tabIndex={-1} style={styles.facts}>
        <View aria-hidden style={styles.time}>
          {HOURS > 0 && <Text style={styles.timeText}>{getMessage('activity.hours', { HOURS })}</Text>}
          {MINUTES > 0 && <Text style={styles.timeText}>{getMessage('activity.minutes', { MINUTES })}</Text>}
        </View>
        <ActivityMarks item={item} awardColor={awardColor} />
      </Pressable>
    </View>
  );
  if (isDisabled || isFromWearable(item)) return row;

  const confirm = () =>
    renderAlert(removeAlertOptions(getMessage, item.activityTypeTitle), () =>
      slider.current?.triggerRemoval(),
    );
  return (
    <SlidingActionRow ref={slider} requiresConfirmation onRemove={confirm} onAnimationComplete={buttonAction}>
      {row}
    </SlidingActionRow>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    minHeight: size(16),
    paddingHorizontal: size(4),
    borderBottomWidth: 1,
    borderBottomColor: colors.lightTone,
    backgroundColor: colors.primaryLight,
  },
  pressed: { backgroundColor: colors.midTone },
  name: { flex: 1, justifyContent: 'center', marginLeft: size(2), padding: size(2) },
  facts: { alignItems: 'flex-end', justifyContent: 'center', gap: size(1) },
  time: { flexDirection: 'row', gap: size(1) },
  timeText: baseStyle.primaryFootnote,
});

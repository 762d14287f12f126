/*
 * Draws the form for one activity and decides when it may be sent, which messages show and which
 * controls are locked. The entry itself is kept by useActivityEntry; this component adds only
 * whether a submit was tried and whether the habit question was on show at that moment. A press of
 * the button records both, then passes the entry to onSubmit unless a duration is lacking. The
 * parent does the writing and answers through isSaving and failure.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlannedActivityStatus } from '@/common/diary/records';
import { PlannerDatePicker } from '@/food/picker/PlannerDatePicker';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { ActionButton } from '@/ui/buttons/ActionButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { CheckBox } from '@/ui/controls/CheckBox';
import { removeAlertOptions, renderAlert } from '@/ui/dialogs/renderAlert';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import type { ActivityGoal } from '../goals/records';
import { AwardQualification } from './AwardQualification';
import { DurationPicker } from './DurationPicker';
import { MovessaMover } from './MovessaMover';
import type { PickerItem } from './pickerItem';
import { type ActivityEntry, useActivityEntry } from './useActivityEntry';

const { colors } = appTheme;

type ActivityDetailPickerProps = {
  itemToDisplay: PickerItem;
  activeDay: string;
  /**
   * Locks the date, lets the stored duration stand and turns the adding button into an updating
   * one.
   */
  isEdit: boolean;
  /**
   * Null means not known yet. The habit question needs a definite false here, so it stays away
   * until the answer is in.
   */
  hasStridonAward: boolean | null;
  hasSavedCompletedActivities: boolean | null;
  /**
   * Without a goal the box about the award is left out.
   */
  currentActivityGoal?: ActivityGoal;
  /**
   * Besides marking the button as running, it disables the removal and holds the habit question as
   * it was at the press.
   */
  isSaving: boolean;
  /** Why the last try failed. */
  failure?: string;
  /** Adds the entry, or saves it in edit mode. */
  onSubmit: (entry: ActivityEntry) => void;
  /** Takes a planned activity off its day, or deletes one of the member's own types. */
  onRemove?: () => void;
};

/** The day, the duration and the tick of one activity, and the buttons that keep or remove it. */
export const ActivityDetailPicker = ({
  itemToDisplay: item,
  activeDay,
  isEdit,
  hasStridonAward,
  hasSavedCompletedActivities,
  currentActivityGoal,
  isSaving,
  failure,
  onSubmit,
  onRemove,
}: ActivityDetailPickerProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const form = useActivityEntry(item, activeDay);
  const { entry, changedDuration } = form;
  // Keeps a fresh form free of errors: a missing duration is pointed out after the first press.
  const [hasTried, setHasTried] = useState(false);
  // Nobody is promised an award that she may hold already.
  const asksForHabit = hasStridonAward === false && hasSavedCompletedActivities === true;
  // As it was when the button was pressed: an add changes the flags while the screen is still to be seen.
  const [didAsk, setDidAsk] = useState(asksForHabit);
  // Suppose the question was hidden at the press and the saved activity then makes asksForHabit
  // true. didAsk is still false, so the panel does not jump in while the screen leaves.
  const isPanelShown = isSaving ? didAsk : asksForHabit;

  // An add needs a chosen duration. An edit may go without one as long as the picker was left
  // alone, since the stored duration stands; once something was picked, that choice has to count
  // as a duration too.
  const lacksDuration = !form.hasChosenDuration && (!isEdit || changedDuration !== undefined);
  // A picked value that does not count is reported at once. An untouched picker is reported only
  // after a press.
  const hasDurationError = lacksDuration && (hasTried || changedDuration !== undefined);
  // A read-only item keeps its status, and an activity on a future day can't be ticked as done
  // yet.
  const isTickLocked = Boolean(item.isReadOnly) || form.isFuture;
  const submit = () => {
    // Set before the check, so that a press that sends nothing still brings up the duration error.
    setHasTried(true);
    // Has to be taken before onSubmit, because the write is what may change the flags behind
    // asksForHabit.
    setDidAsk(asksForHabit);
    if (!lacksDuration) onSubmit(entry);
  };

  // The duration error and the failure of the write share one place under the picker, and the
  // duration error goes first. In edit mode a read-only item has its date, duration and tick
  // locked, so the main button appears only if the habit question leaves something to save.
  return (
    <View>
      <View style={styles.date}>
        <PlannerDatePicker date={entry.date} onChange={form.changeDate} isDisabled={isEdit} />
      </View>
      <DurationPicker
        title={getMessage('activityDetail.picker.title')}
        placeholder={getMessage('activityDetail.picker.placeholder')}
        activityDuration={item.duration ?? ''}
        changedDuration={changedDuration}
        setChangedDuration={form.setChangedDuration}
        isReadOnly={item.isReadOnly}
        errorMessage={hasDurationError ? getMessage('activityDetail.picker.durationError') : failure}
      />
      {currentActivityGoal && <AwardQualification goal={currentActivityGoal} duration={entry.duration} />}
      <CheckBox
        isChecked={entry.status === PlannedActivityStatus.ACHIEVED}
        onChange={form.setIsTicked}
        isDisabled={isTickLocked}
        label={getMessage('activityDetail.completed')}
        labelStyle={isTickLocked && styles.lockedLabel}
        isLeftAlign
        iconColor={colors.green500}
        filterTextAccessibilityLabel={getMessage('activityDetail.completeCheckbox')}
        containerStyle={styles.completion}
        testID={testIds.ACTIVITY_COMPLETE_CHECKBOX}
      />
      {isPanelShown && (
        <MovessaMover stridonStatus={entry.stridonStatus} setStridonStatus={form.setStridonStatus} />
      )}
      <View style={styles.buttons}>
        {(!isEdit || !item.isReadOnly || isPanelShown) && (
          <ActionButton
            type="primary"
            text={getMessage(isEdit ? 'activityDetail.update' : 'activityDetail.add')}
            testID={isEdit ? undefined : testIds.ADD_TO_PLANNER_BUTTON}
            isRunning={isSaving}
            onPress={submit}
          />
        )}
        {onRemove && (
          <TextButton
            type="ghost"
            text={getMessage('activityDetail.removeItem')}
            textStyle={styles.removeText}
            disabled={isSaving}
            onPress={() =>
              renderAlert(removeAlertOptions(getMessage, item.title || item.activityTypeTitle), onRemove)
            }
          />
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  date: { marginHorizontal: size(4), marginBottom: size(4) },
  completion: { marginHorizontal: size(4), marginBottom: size(6) },
  lockedLabel: { color: colors.midTone },
  buttons: { gap: size(2), marginHorizontal: size(4) },
  removeText: { color: colors.brandRed },
});

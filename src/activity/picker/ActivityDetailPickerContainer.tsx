/*
 * Links the picker to the store and the navigation: it chooses the write that fits the item and
 * turns its state into props. Adding, saving and removing each have their own useWrite, and the
 * screen shows the state of either the add or the save. After an add the caller's handleNavigation
 * moves on, after a save the planner is returned to, and a removal leaves at once. The award flag
 * is fetched here if nobody has done so yet.
 */
import { useEffect, useState } from 'react';
import { checkIfStridonAwardAwarded } from '@/common/awards/awardActions';
import { screenIds } from '@/config/screenIds';
import { useItemDay } from '@/food/picker/useItemDay';
import { refusalOf } from '@/gateway/GatewayError';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { useWrite } from '@/ui/loading/useWrite';
import { createActivityPoster, deleteActivity } from '../activities/appActivityActions';
import type { GoalCheck } from '../activities/records';
import { activeAwardSelector } from '../goals/activitySelectors';
import { deleteCustomActivity } from '../types/activityTypeActions';
import { ActivityDetailPicker } from './ActivityDetailPicker';
import { addEntry, saveEntry } from './entryActions';
import { isPlanned, type PickerItem } from './pickerItem';
import type { ActivityEntry } from './useActivityEntry';

export type ActivityDetailPickerContainerProps = {
  itemToDisplay: PickerItem;
  isEdit?: boolean;
  /**
   * Plays a part only for an item that is not a planned one: it offers to delete the type itself.
   */
  isCustomActivity?: boolean;
  /**
   * Goes to addEntry, where it decides which field of the item holds the type id.
   */
  isVideo?: boolean;
  /** Moves on after an add. What the add has earned is flagged already. */
  handleNavigation: (result: GoalCheck, showStridon: boolean) => void;
};

export const ActivityDetailPickerContainer = ({
  itemToDisplay: item,
  isEdit = false,
  isCustomActivity = false,
  isVideo = false,
  handleNavigation,
}: ActivityDetailPickerContainerProps) => {
  const { getMessage, goBack, popTo } = useLocaleAndNavigation();
  const dispatch = useAppDispatch();
  const activeDay = useItemDay(isEdit);
  const hasStridonAward = useAppSelector(({ plannerNative }) => plannerNative.hasStridonAward);
  // The planner asks, but a video is also reached past it.
  const isStridonUnknown = hasStridonAward === null;
  // Runs while the flag is null and not again once it is true or false. If a check leaves it at
  // null, a new render does not repeat it, as the dependencies are unchanged.
  useEffect(() => {
    if (isStridonUnknown) dispatch(checkIfStridonAwardAwarded());
  }, [dispatch, isStridonUnknown]);
  // Being set is what selects saving over adding and unplanning over deleting a type. It also
  // narrows the item for the calls that need a planned activity.
  const planned = isEdit && isPlanned(item) ? item : undefined;

  // Made once for each opening, so that a second press after a failure goes through the same
  // poster as the first.
  const [postOnce] = useState(createActivityPoster);
  const add = useWrite((entry: ActivityEntry) => addEntry(item, entry, isVideo, postOnce), {
    failure: 'shownByScreen',
    onDone: ({ result, showStridon }) => handleNavigation(result, showStridon),
  });
  const save = useWrite(saveEntry, { failure: 'shownByScreen', onDone: () => popTo(screenIds.PLANNER) });
  // Takes the thunk as its argument, so one hook serves both kinds of removal. Unlike the other
  // two it does not claim to show its failure here, as the screen is left by then.
  const removal = useWrite((remove: AppThunk<Promise<boolean>>) => remove);
  // Starts the removal and goes back without waiting for its outcome.
  const leaveAfter = (remove: AppThunk<Promise<boolean>>) => () => {
    removal.run(remove);
    goBack();
  };
  // Undefined hides the button. A planned activity can be taken off its day unless it is
  // read-only, and outside of that an own type with an id can be deleted.
  const removalOf = () => {
    if (planned) return planned.isReadOnly ? undefined : leaveAfter(deleteActivity(planned, activeDay));
    return isCustomActivity && item.id !== undefined ? leaveAfter(deleteCustomActivity(item.id)) : undefined;
  };

  const { status, error } = planned ? save : add;
  // Prefers the first field message of the refusal. The || also passes over an empty message,
  // which ?? would let through as a blank error.
  const reason = refusalOf(error)?.fields?.[0]?.message || getMessage('general.forms.generalErrorMessage');
  return (
    <ActivityDetailPicker
      itemToDisplay={item}
      activeDay={activeDay}
      isEdit={isEdit}
      hasStridonAward={hasStridonAward}
      hasSavedCompletedActivities={useAppSelector(
        ({ plannerNative }) => plannerNative.hasAnySavedCompletedActivities,
      )}
      currentActivityGoal={useAppSelector(activeAwardSelector)}
      // Saved, the screen is still to be seen while it leaves.
      isSaving={status === 'pending' || status === 'done'}
      failure={status === 'failed' ? reason : undefined}
      onSubmit={planned ? (entry) => save.run(planned, entry) : add.run}
      onRemove={removalOf()}
    />
  );
};

/*
 * Turns a filled-in entry into a write, either a new activity or a change to a planned one, and
 * flags the award it has earned. Both ways first work out from the store what the entry would mean
 * for the member, then write, then flag. That order matters, because the write changes the flags
 * that were asked.
 */
import { ActivitySource, type PlannedActivity, PlannedActivityStatus } from '@/common/diary/records';
import type { AppThunk, RootState } from '@/store/types';
import { addActivity, type createActivityPoster, updateActivity } from '../activities/appActivityActions';
import { flagEarnedAward } from '../activities/flagEarnedAward';
import { activityNameOf, type GoalCheck } from '../activities/records';
import { type PickerItem, videoCopyOf } from './pickerItem';
import type { ActivityEntry } from './useActivityEntry';

/** Asked before the write, which changes the flags. What isn't known yet counts as a first activity. */
const standingOf = ({ plannerNative }: RootState, { status, stridonStatus }: ActivityEntry) => {
  // A member with completed activities and no tick gets false; the tick alone is enough to make it
  // true.
  const newActivity = Boolean(stridonStatus) || !plannerNative.hasAnySavedCompletedActivities;
  const isDone = status === PlannedActivityStatus.ACHIEVED;
  // Takes a finished entry, a new activity and an award not held yet. A planned but unfinished
  // entry gives false whatever the other two are.
  return { newActivity, showStridon: isDone && newActivity && !plannerNative.hasStridonAward };
};

export const addEntry =
  (
    item: PickerItem,
    entry: ActivityEntry,
    isVideo: boolean,
    post: ReturnType<typeof createActivityPoster>,
  ): AppThunk<Promise<{ result: GoalCheck; showStridon: boolean }>> =>
  async (dispatch, getState) => {
    const { newActivity, showStridon } = standingOf(getState(), entry);
    // A rejection is passed on to the caller and skips the flagging below. For a video the type id
    // comes from activityType, as the item's own id is that of the video.
    const result = await dispatch(
      addActivity(
        {
          ...videoCopyOf(item),
          activityTypeId: isVideo ? item.activityType : item.id,
          duration: entry.duration,
          activityComplete: entry.status,
          date: entry.date,
          newActivity,
          isVideo,
          videoId: item.id,
        },
        post,
      ),
    );
    dispatch(flagEarnedAward(result, showStridon));
    return { result, showStridon };
  };

/** Resolves with whether the change was saved. */
export const saveEntry =
  (item: PlannedActivity, entry: ActivityEntry): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { duration, status, stridonStatus } = entry;
    const { showStridon } = standingOf(getState(), entry);
    const isImported = item.activitySource === ActivitySource.WEARABLE;
    const result = await dispatch(
      updateActivity(item.id, duration, status, activityNameOf(item), stridonStatus, isImported),
    );
    // An undefined result means that nothing was saved: no award is flagged and the caller gets
    // false.
    if (result) dispatch(flagEarnedAward(result, showStridon));
    return result !== undefined;
  };

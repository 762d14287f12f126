import { type PlannedActivity, PlannedActivityStatus } from '@/common/diary/records';
import type { AppThunk } from '@/store/types';
import { tellFailure } from '@/ui/banner/bannerActions';
import { deleteActivity, updateActivity } from '../activities/appActivityActions';
import { flagEarnedAward } from '../activities/flagEarnedAward';
import { activityNameOf } from '../activities/records';
import { isGoalComplete } from '../goals/plannerActivityAwardsActions';

const { ACHIEVED, COMMITTED } = PlannedActivityStatus;

/** What has won an award stays as it is. Reads the goal, unless it is stored. */
export const checkIfSettled =
  ({ activityGoalId }: PlannedActivity): AppThunk<Promise<{ isSettled: boolean }>> =>
  async (dispatch) => ({
    isSettled: activityGoalId !== undefined && (await dispatch(isGoalComplete(activityGoalId))),
  });

/** Resolves with false when the change wasn't saved. */
export const toggleActivity =
  (item: PlannedActivity): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    if ((await dispatch(checkIfSettled(item))).isSettled) return true;
    const { id, duration, isNewActivity } = item;
    const status = item.status === COMMITTED ? ACHIEVED : COMMITTED;
    const isFirst =
      Boolean(isNewActivity) && status === ACHIEVED && !getState().plannerNative.hasStridonAward;
    const result = await dispatch(updateActivity(id, duration, status, activityNameOf(item), isNewActivity));
    if (result) dispatch(flagEarnedAward(result, isFirst));
    return result !== undefined;
  };

export const removeActivity =
  (item: PlannedActivity, day: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (!(await dispatch(deleteActivity(item, day)))) dispatch(tellFailure());
  };

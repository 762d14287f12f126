import { ActivityAwardKinds } from '@/common/diary/plannerNativeSlice';
import type { AppThunk } from '@/store/types';
import { setIfTheMemberHasAnyCompletedAwards as setCompletedAward } from './appActivityActions';
import type { GoalCheck } from './records';

const { MOVESSA_AWARD, MOVESSA_MOVER_AWARD } = ActivityAwardKinds;

/** Leaves word for the day screen, wherever the member is by now. An achieved goal outranks the entry award. */
export const flagEarnedAward =
  ({ completed }: GoalCheck, earnsEntryAward: boolean): AppThunk =>
  (dispatch, getState) => {
    if (completed) dispatch(setCompletedAward(MOVESSA_AWARD));
    else if (earnsEntryAward && getState().plannerNative.hasAnyCompletedActivityAwards !== MOVESSA_AWARD) {
      dispatch(setCompletedAward(MOVESSA_MOVER_AWARD));
    }
  };

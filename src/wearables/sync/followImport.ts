import {
  checkGoalStatus,
  setIfTheMemberHasAnyCompletedAwards,
  setIfTheMemberHasCompletedWearableAward,
} from '@/activity/activities/appActivityActions';
import { setActivityImportId } from '@/activity/activityImports';
import { requireOwnId } from '@/auth/account/requireOwnId';
import { today } from '@/common/diary/dates';
import { getPlannerDayActivity } from '@/common/diary/plannerActivityActions';
import { ActivityAwardKinds } from '@/common/diary/plannerNativeSlice';
import { doneOrOverdue } from '@/platform/patience';
import { debugLog } from '@/platform/reporting/debugLog';
import { messageOf } from '@/platform/reporting/messageOf';
import type { AppThunk } from '@/store/types';
import { showBanner, tellFailure } from '@/ui/banner/bannerActions';
import { getWearableDeviceForProfile } from '../wearableDeviceActions';
import { type ImportEnd, listenToImport } from './listenToImport';
import { confirmReading } from './syncWindow';

const { MOVESSA_AWARD, MOVESSA_MOVER_AWARD, NO_AWARD_GIVEN } = ActivityAwardKinds;
const log = debugLog('WearableSync');

type Step = AppThunk<unknown>;

const handOnAward =
  (kind: typeof MOVESSA_AWARD | typeof MOVESSA_MOVER_AWARD): Step =>
  (dispatch) => {
    dispatch(setIfTheMemberHasAnyCompletedAwards(kind));
    dispatch(setIfTheMemberHasCompletedWearableAward(NO_AWARD_GIVEN));
  };

const handOnGoal: Step = async (dispatch) => {
  if ((await dispatch(checkGoalStatus()))?.completed) dispatch(handOnAward(MOVESSA_AWARD));
};

const handOnAwards: Step = (dispatch, getState) => {
  const wearablesAwardGiven = getState().plannerNative.hasCompletedWearablesAward;
  if (wearablesAwardGiven === MOVESSA_MOVER_AWARD) {
    dispatch(handOnAward(MOVESSA_MOVER_AWARD));
  }
  return dispatch(handOnGoal);
};

/** Left standing, it would be celebrated again after an activity logged by hand has earned it. */
const dropEntryAward: Step = (dispatch) => dispatch(setIfTheMemberHasCompletedWearableAward(NO_AWARD_GIVEN));

const confirm: Step = (_dispatch, getState) => confirmReading(requireOwnId(getState));
const tellDone: Step = (dispatch) =>
  dispatch(showBanner({ showBanner: true, localeId: 'plannerBanner.syncComplete' }));
const tellFailed: Step = (dispatch) => dispatch(tellFailure('plannerBanner.syncFailed'));
const readDevice = getWearableDeviceForProfile();
const readToday: Step = (dispatch) => dispatch(getPlannerDayActivity(today(), true));

const stepsAfter: Record<ImportEnd, Step[]> = {
  succeeded: [confirm, tellDone, handOnAwards, readDevice, readToday],
  failed: [tellFailed, dropEntryAward],
  succeededEarlier: [confirm, tellDone, readDevice, readToday, handOnAwards],
  failedEarlier: [tellFailed, readDevice, readToday, handOnAwards],
  unexplained: [dropEntryAward],
  // It may well have worked: the day shows what came, and a win isn't missed.
  lost: [readToday, handOnGoal],
  unheard: [tellFailed, readToday, handOnGoal],
};

/** Follows an import to its end, tells the member and frees the sync. Gives the function that leaves off. */
export const followImport =
  (importId: string): AppThunk<() => void> =>
  (dispatch, getState) => {
    const { authentication, network } = getState();
    let isFollowed = true;

    const take = async (step: Step) => {
      try {
        if (isFollowed) await dispatch(step);
      } catch (error) {
        log(messageOf(error));
      }
    };
    const finish = async (steps: Step[]) => {
      for (const step of steps) await doneOrOverdue(take(step));
      if (isFollowed) dispatch(setActivityImportId(null));
    };

    let stopListening = () => {};
    if (!network.isConnected) void finish([]);
    else if (authentication.accessToken) {
      stopListening = listenToImport(
        importId,
        authentication.accessToken,
        (end) => void finish(stepsAfter[end]),
      );
    }
    return () => {
      isFollowed = false;
      stopListening();
    };
  };

import { setIfTheMemberHasCompletedWearableAward } from '@/activity/activities/appActivityActions';
import { addIsNewActivity } from '@/activity/activities/records';
import { IMPORT_LOADING, setActivityImportId } from '@/activity/activityImports';
import { requireOwnId } from '@/auth/account/requireOwnId';
import { getPlannerDayActivity } from '@/common/diary/plannerActivityActions';
import { ActivityAwardKinds } from '@/common/diary/plannerNativeSlice';
import { gatewayIds } from '@/gateway/gatewayIds';
import { accepting, apiPost } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { instantOf } from '@/platform/dates';
import { debugLog } from '@/platform/reporting/debugLog';
import { messageOf } from '@/platform/reporting/messageOf';
import { withTimeLimit } from '@/platform/withTimeLimit';
import { dedupeAsyncThunk } from '@/store/dedupeAsyncThunk';
import { recordsOf } from '@/store/entities/entitiesReducer';
import { signedInMemberOf } from '@/store/member';
import type { AppThunk } from '@/store/types';
import { tellFailure } from '@/ui/banner/bannerActions';
import { disconnectWearable } from '../disconnectWearable';
import { loadManager } from '../loadManager';
import { READING_TIMEOUT, UNAUTHORIZED } from '../managers/wearableManager';
import type { ImportedActivity, ImportedWorkout } from '../records';
import { hasWearablesBetaAccess } from '../wearableSelectors';
import { isSameWorkout } from './sameWorkout';
import { beginReading, mayReadAgain, stepsSince, takeBackReading } from './syncWindow';

const ACTIVITY_IMPORT = 'appActivityActions/ACTIVITY_IMPORT';
const log = debugLog('appActivityActions');

/** Resolves with the id action that it dispatched last: its payload is null when the import was not taken. */
export const importActivities =
  (entries: ImportedActivity[]): AppThunk<Promise<ReturnType<typeof setActivityImportId>>> =>
  async (dispatch, getState) => {
    dispatch(setActivityImportId(IMPORT_LOADING));
    try {
      const profileId = requireOwnId(getState);
      const activities = entries.map((entry) => ({ ...entry, profileId }));
      const { data } = await withTimeLimit(READING_TIMEOUT, (signal) =>
        dispatch(
          apiPost(
            ACTIVITY_IMPORT,
            gatewayIds.GATEWAY_ACTIVITY_V2_AUTH,
            'activity-imports',
            { requiresImmediateResponse: false, activities },
            { ...accepting(202, s.wrapped(s.record({ id: s.id }))), signal },
          ),
        ),
      );
      return dispatch(setActivityImportId(String(data.id)));
    } catch (error) {
      dispatch(tellFailure('plannerBanner.syncFailed'));
      log('Error importing activities : ', messageOf(error));
      return dispatch(setActivityImportId(null));
    }
  };

/** Rejects when one can't be read: sent unseen, its workouts might stand there twice. */
const readDaysOf =
  (workouts: ImportedWorkout[]): AppThunk<Promise<void>> =>
  async (dispatch) => {
    for (const date of new Set(workouts.map(({ plannedDate }) => plannedDate))) {
      const isRead = await withTimeLimit(READING_TIMEOUT, () => dispatch(getPlannerDayActivity(date, true)));
      if (!isRead) throw new Error(`The activities of ${date} could not be read`);
    }
  };

const withoutHeld =
  (workouts: ImportedWorkout[]): AppThunk<ImportedWorkout[]> =>
  (_dispatch, getState) => {
    const held = recordsOf(getState().entities.plannerActivity ?? {});
    return workouts.filter(
      (workout) =>
        !held.some(({ activityMetadata = {} }) => isSameWorkout(activityMetadata, workout.activityMetadata)),
    );
  };

/** A member's first activity earns the entry award. */
const markFirstActivity =
  (workouts: ImportedWorkout[]): AppThunk<ImportedWorkout[]> =>
  (dispatch, getState) => {
    const { hasStridonAward, hasAnySavedCompletedActivities } = getState().plannerNative;
    if (hasStridonAward || hasAnySavedCompletedActivities || workouts.length === 0) return workouts;
    dispatch(setIfTheMemberHasCompletedWearableAward(ActivityAwardKinds.MOVESSA_MOVER_AWARD));
    return addIsNewActivity(workouts, false);
  };

/**
 * Hands what the tracker has recorded since the last sync to the service; null when no import was sent.
 * Whoever asks while one is under way joins it. Rejects only when a lost connection can't be removed.
 */
export const syncActivities = dedupeAsyncThunk(
  () => async (dispatch, getState) => {
    const state = getState();
    const userId = signedInMemberOf(state);
    const { deviceName, lastSyncedDateUTC: lastSynced } = state.wearables.connectedDevice ?? {};
    const { activityImportId } = state.activityImports;
    let since: string | undefined;
    const giveUp = () => {
      log(
        `Not able to complete sync - lastSyncedDateUTC: ${since} deviceName: ${deviceName} activityImportId: ${activityImportId}`,
      );
      return null;
    };
    if (!userId || !deviceName || activityImportId || !hasWearablesBetaAccess(state)) return giveUp();

    const hasMemberGone = () => signedInMemberOf(getState()) !== userId;

    try {
      const manager = await dispatch(loadManager(deviceName));
      if (!manager) return giveUp();
      const lastSyncedDateUTC = lastSynced && new Date(instantOf(lastSynced)).toISOString();
      const isAgain = await mayReadAgain(userId, lastSyncedDateUTC);
      since = await beginReading(userId, lastSyncedDateUTC);
      const workouts = await manager.getData({ lastSyncedDateUTC: since, userId });
      const steps = await manager.fetchSteps({ lastSyncedDateUTC: stepsSince(since, lastSyncedDateUTC) });
      if (isAgain) await dispatch(readDaysOf(workouts));
      if (hasMemberGone()) return giveUp();

      const marked = dispatch(markFirstActivity(dispatch(withoutHeld(workouts))));
      const outcome = await dispatch(importActivities([...steps, ...marked]));
      if (outcome.payload === null) {
        dispatch(setIfTheMemberHasCompletedWearableAward(ActivityAwardKinds.NO_AWARD_GIVEN));
        await takeBackReading(userId);
      }
      return outcome;
    } catch (error) {
      if (messageOf(error) === UNAUTHORIZED && !hasMemberGone())
        await withTimeLimit(READING_TIMEOUT, () => dispatch(disconnectWearable(deviceName)));
      return giveUp();
    }
  },
  false,
  Number.POSITIVE_INFINITY,
);

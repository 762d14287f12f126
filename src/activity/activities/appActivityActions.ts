import { requireOwnId } from '@/auth/account/requireOwnId';
import { getPlannerDayActivity } from '@/common/diary/plannerActivityActions';
import { ActivityAwardKinds, plannerNativeTypes } from '@/common/diary/plannerNativeSlice';
import {
  ActivitySource,
  type PlannedActivity,
  PlannedActivityStatus,
  plannedActivitySchema,
} from '@/common/diary/records';
import { apiGetCollection, GET_NEXT } from '@/gateway/apiGetCollection';
import { statusOf } from '@/gateway/GatewayError';
import { gatewayIds } from '@/gateway/gatewayIds';
import { accepting, apiDelete, apiGet, apiHead, apiPatch, apiPost } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { isSince, sendOnce } from '@/gateway/sendOnce';
import { doneOrOverdue } from '@/platform/patience';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { creatorOf } from '@/store/actions';
import { collectionRemoveRefs } from '@/store/collections/collectionActions';
import { activitiesCollectionId, awardActivitiesCollectionId } from '@/store/collections/collectionIds';
import { collectionViewIds } from '@/store/collections/collectionViewIds';
import { recordsOf } from '@/store/entities/entitiesReducer';
import { type EntityId, type EntityMap, removeEntities, setEntity } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';
import { tellSuccess } from '@/ui/banner/bannerActions';
import { activeAwardSelector, selectAllAwards } from '../goals/activitySelectors';
import { type ActivityGoal, ActivityGoalStatuses, ActivityGoalTypes, goalAnswer } from '../goals/records';
import { setLatestAchievedAward } from './plannerManageActivityActions';
import { type ActivityToAdd, activityNameOf, type GoalCheck, log } from './records';

export const POST_ACTIVITY = 'appActivityActions/POST_ACTIVITY';
export const CHECK_GOAL_STATUS = 'appActivityActions/CHECK_GOAL_STATUS';
export const DELETE_ACTIVITY = 'appActivityActions/DELETE_ACTIVITY';
export const UPDATE_ACTIVITY = 'appActivityActions/UPDATE_ACTIVITY';
export const GET_AWARD_ACTIVITY = 'appActivityActions/GET_AWARD_ACTIVITY';
const CHECK_COMPLETED = 'plannerManageActivityActions/ACTIVITY_CHECK_EXISTING_COMPLETED_ACTIVITIES';

/** The answer may write these two in words, as the request does the source. */
const created = s.wrapped(
  s.record({ ...plannedActivitySchema.entries, status: s.anything, activitySource: s.anything }),
);

declare module '@/store/actions' {
  interface Payloads {
    [POST_ACTIVITY]: Promise<s.Infer<typeof created>>;
  }
}

const { GATEWAY_ACTIVITY_AUTH: ACTIVITY, GATEWAY_ACTIVITY_V2_AUTH: ACTIVITY_V2 } = gatewayIds;
const { PLANNER_ACTIVITY, PLANNER_ACTIVITY_GOAL } = entityTypes;
const { ACHIEVED, COMMITTED } = PlannedActivityStatus;

const NOT_COMPLETED: GoalCheck = { completed: false };

const setHasCompletedActivities = creatorOf(plannerNativeTypes.SET_HAS_ANY_SAVED_COMPLETED_ACTIVITIES);
export const setIfTheMemberHasAnyCompletedAwards = creatorOf(
  plannerNativeTypes.SET_ANY_COMPLETED_ACTIVITY_AWARDS,
);
export const setIfTheMemberHasCompletedWearableAward = creatorOf(
  plannerNativeTypes.SET_WEARABLE_AWARD_COMPLETE,
);

/** Asked while the stored goals still show the new one as committed. */
export const isEligibleForPlatinum = (goals?: EntityMap<'plannerActivityGoal'>, goal?: ActivityGoal) => {
  if (!goals || goal?.activityGoalType !== ActivityGoalTypes.goldAward) return false;
  const golds = recordsOf(goals).filter(
    ({ status, activityGoalType }) =>
      status === ActivityGoalStatuses.achieved && activityGoalType === ActivityGoalTypes.goldAward,
  );
  return golds.length === 1;
};

/** Has the goal in progress just been achieved? Tells so once. No value after a failure. */
export const checkGoalStatus = (): AppThunk<Promise<GoalCheck | undefined>> => async (dispatch, getState) => {
  const id = activeAwardSelector(getState())?.id;
  if (id === undefined) return NOT_COMPLETED;
  try {
    const { data: fresh } = await dispatch(
      apiGet(CHECK_GOAL_STATUS, ACTIVITY, `/activity-goals/${id}`, null, { answer: goalAnswer }),
    );
    if (fresh.status !== ActivityGoalStatuses.achieved) return NOT_COMPLETED;
    const goals = selectAllAwards(getState());
    const isPlatinum = isEligibleForPlatinum(goals, fresh);
    // Of two checks that overlap, the first has told it.
    const isTold = goals?.[id]?.status === fresh.status && getState().planner.latestCompletedAward === id;
    if (isTold) return NOT_COMPLETED;
    dispatch(setLatestAchievedAward(id));
    dispatch(setEntity(PLANNER_ACTIVITY_GOAL, id, fresh, true));
    return {
      completed: true,
      activityGoalType: isPlatinum ? ActivityGoalTypes.platinumAward : fresh.activityGoalType,
    };
  } catch (error) {
    log('Error checking the activity goal', error);
    return undefined;
  }
};

/** For after a write, which an answer that stays away mustn't hold up; an award that it tells late is flagged here. */
const checkGoalInTime = (): AppThunk<Promise<GoalCheck>> => async (dispatch) => {
  let result: GoalCheck | undefined;
  let isLate = false;
  const check = dispatch(checkGoalStatus()).then((outcome) => {
    result = outcome;
    if (isLate && outcome?.completed) {
      dispatch(setIfTheMemberHasAnyCompletedAwards(ActivityAwardKinds.MOVESSA_AWARD));
    }
  });
  await doneOrOverdue(check);
  isLate = true;
  return result ?? NOT_COMPLETED;
};

const creationBody = (activity: ActivityToAdd, profileId: EntityId, isFirst: boolean) => {
  const { activityTypeId, duration, activityComplete, date, newActivity, isVideo, videoId, ...video } =
    activity;
  return {
    activityTypeId: activityTypeId?.toString(),
    duration,
    status: activityComplete ? ACHIEVED : COMMITTED,
    plannedDate: date,
    profileId,
    isNewActivity: isFirst || newActivity,
    activitySource: isVideo ? 'ActivityVideo' : 'StandardActivity',
    videoId,
    activityMetadata: isVideo ? { ...video, accountId: profileId } : {},
  };
};

const create =
  (body: ReturnType<typeof creationBody>): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { data } = await dispatch(
      apiPost(POST_ACTIVITY, ACTIVITY_V2, '/activities', body, accepting(201, created)),
    );
    const activitySource = body.activitySource === 'ActivityVideo' ? ActivitySource.VIDEO : undefined;
    dispatch(setEntity(PLANNER_ACTIVITY, data.id, { ...data, status: body.status, activitySource }));
  };

/** For one opening of a screen: logs an activity once, also when an answer is lost between two tries. */
export const createActivityPoster = () =>
  sendOnce<ReturnType<typeof creationBody>, PlannedActivity, void>({
    create,
    read:
      ({ plannedDate }) =>
      async (dispatch, getState) => {
        const isRead = await dispatch(getPlannerDayActivity(plannedDate, true));
        if (!isRead) throw new Error('The day could not be read');
        return recordsOf(getState().entities.plannerActivity ?? {});
      },
    isFrom: (activity, attempt) => {
      const { draft, before } = attempt;
      return (
        !before.entities.plannerActivity?.[activity.id] &&
        isSince(activity.createdDateUTC, attempt) &&
        activity.plannedDate.startsWith(draft.plannedDate) &&
        String(activity.activityTypeId) === draft.activityTypeId &&
        activity.duration === draft.duration &&
        activity.status === draft.status
      );
    },
    adopt: (activity, draft) => async (dispatch) => {
      const path = `/activities/${activity.id}`;
      const { duration, status, plannedDate } = draft;
      if (!activity.plannedDate.startsWith(plannedDate)) {
        await dispatch(apiDelete(DELETE_ACTIVITY, ACTIVITY, path, null, accepting(204)));
        dispatch(removeEntities(activity.id, PLANNER_ACTIVITY));
        return dispatch(create(draft));
      }
      if (activity.duration === duration && activity.status === status) return;
      await dispatch(apiPatch(UPDATE_ACTIVITY, ACTIVITY, path, { duration, status }, accepting(204)));
      dispatch(setEntity(PLANNER_ACTIVITY, activity.id, { duration, status }, true));
    },
  });

/** Rejects when the activity wasn't added; a goal check that fails undoes nothing. */
export const addActivity =
  (activity: ActivityToAdd, post = createActivityPoster()): AppThunk<Promise<GoalCheck>> =>
  async (dispatch, getState) => {
    const isFirst = getState().plannerNative.hasAnySavedCompletedActivities === false;
    await dispatch(post(creationBody(activity, requireOwnId(getState), isFirst)));
    const result = await dispatch(checkGoalInTime());
    void dispatch(getPlannerDayActivity(activity.date, true));
    dispatch(tellSuccess('plannerBanner.itemAdded', activity.title));
    if (isFirst && activity.activityComplete) dispatch(setHasCompletedActivities(true));
    return result;
  };

/** No value when the change wasn't saved. An award is the caller's to flag, from the result. */
export const updateActivity =
  (
    id: EntityId,
    duration: string,
    status: number,
    itemName: string | undefined,
    isNewActivity?: boolean,
    onlyNewActivityFlag = false,
  ): AppThunk<Promise<GoalCheck | undefined>> =>
  async (dispatch) => {
    const mark = isNewActivity === undefined ? {} : { isNewActivity };
    const change = { duration, status, ...mark };
    try {
      const body = onlyNewActivityFlag ? mark : change;
      await dispatch(apiPatch(UPDATE_ACTIVITY, ACTIVITY, `/activities/${id}`, body, accepting(204)));
    } catch (errorObject) {
      const errorMessage = `Failed to update activity, ${(errorObject as Error).message}`;
      captureErrorReport({ errorMessage, errorObject });
      return undefined;
    }
    dispatch(setEntity(PLANNER_ACTIVITY, id, change, true));
    dispatch(tellSuccess('plannerBanner.itemEdited', itemName));
    return dispatch(checkGoalInTime());
  };

/** Resolves with whether it has gone. */
export const deleteActivity =
  (activity: PlannedActivity, date: string): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { id } = activity;
    try {
      await dispatch(apiDelete(DELETE_ACTIVITY, ACTIVITY, `/activities/${id}`, null, accepting(204)));
      const collectionId = activitiesCollectionId({ userId: requireOwnId(getState) });
      dispatch(collectionRemoveRefs(collectionId, [{ id, type: PLANNER_ACTIVITY }]));
      dispatch(removeEntities(id, PLANNER_ACTIVITY));
      await doneOrOverdue(dispatch(getPlannerDayActivity(date, true)));
      dispatch(tellSuccess('plannerBanner.itemRemoved', activityNameOf(activity)));
      return true;
    } catch (error) {
      log('Error removing an activity', error);
      return false;
    }
  };

/** Reads page after page. Resolves with whether all have come. */
export const getActivitiesForActivityGoal =
  (activityGoalId: EntityId, nextPage = false): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    try {
      const profileId = requireOwnId(getState);
      const { result } = await dispatch(
        apiGetCollection(
          GET_AWARD_ACTIVITY,
          ACTIVITY,
          '/activities',
          awardActivitiesCollectionId({ userId: profileId }),
          { limit: 100, offset: nextPage ? GET_NEXT : 0 },
          {
            requestData: { profileId, activityGoalId },
            answer: s.page(s.list(plannedActivitySchema)),
            entityType: PLANNER_ACTIVITY,
            caching: false,
            updatePaginationView: { target: collectionViewIds.PLANNER_ACTIVITIES, extend: true },
          },
        ),
      );
      const { limit = 0, offset = 0, total } = result.pagination ?? {};
      const hasMore = result.data.length > 0 && limit + offset < (total ?? 0);
      return !hasMore || (await dispatch(getActivitiesForActivityGoal(activityGoalId, true)));
    } catch (error) {
      log(`Error getting activities for activity goal: ${error}`);
      return false;
    }
  };

/** Sets `hasAnySavedCompletedActivities`, but only on a clear yes or no. Never rejects. */
export const checkAnyExistingCompletedActivities =
  (): AppThunk<Promise<void>> => async (dispatch, getState) => {
    try {
      const query = { profileId: requireOwnId(getState) };
      await dispatch(apiHead(CHECK_COMPLETED, ACTIVITY, '/activities', query, accepting(204)));
      dispatch(setHasCompletedActivities(true));
    } catch (error) {
      if (statusOf(error) === 404) dispatch(setHasCompletedActivities(false));
    }
  };

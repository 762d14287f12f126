import { requireOwnId } from '@/auth/account/requireOwnId';
import { ActivityAwardKinds } from '@/common/diary/plannerNativeSlice';
import { plannerTypes } from '@/common/diary/plannerSlice';
import { debug } from '@/common/diary/records';
import { dateFormats } from '@/config/dateFormats';
import { apiGetCollection } from '@/gateway/apiGetCollection';
import { apiGetEntity } from '@/gateway/apiGetEntity';
import { gatewayIds } from '@/gateway/gatewayIds';
import { accepting, apiPost, apiPut } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { sendThenLook } from '@/gateway/sendOnce';
import { dayjs } from '@/platform/dates';
import { creatorOf } from '@/store/actions';
import { collectionUnshift } from '@/store/collections/collectionActions';
import { activityGoalCollectionId } from '@/store/collections/collectionIds';
import { getEntity } from '@/store/entities/entitiesReducer';
import { type EntityId, setEntity } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';
import { setIfTheMemberHasAnyCompletedAwards } from '../activities/appActivityActions';
import { setLatestAchievedAward } from '../activities/plannerManageActivityActions';
import { activeAwardSelector } from './activitySelectors';
import {
  type ActivityGoal,
  ActivityGoalStatuses,
  activityGoalShape,
  goalAnswer,
  isAchieved,
  isCommitted,
} from './records';

export const GET_ACTIVITY_GOALS = 'plannerActivityAwardsActions/GET_ACTIVITY_GOALS';
export const GET_ACTIVITY_GOAL = 'plannerActivityAwardsActions/GET_ACTIVITY_GOAL';
export const POST_ACTIVITY_GOAL = 'plannerActivityAwardsActions/POST_ACTIVITY_GOAL';
export const CANCEL_ACTIVITY_GOAL = 'plannerActivityAwardsActions/CANCEL_ACTIVITY_GOAL';

declare module '@/store/actions' {
  interface Payloads {
    [POST_ACTIVITY_GOAL]: Promise<{ data: ActivityGoal }>;
    [CANCEL_ACTIVITY_GOAL]: Promise<unknown>;
  }
}

const ACTIVITY = gatewayIds.GATEWAY_ACTIVITY_AUTH;
const GOAL = entityTypes.PLANNER_ACTIVITY_GOAL;
const PATH = '/activity-goals';

export const updateAwardProgressActiveWeek = creatorOf(plannerTypes.UPDATE_AWARD_PROGRESS_ACTIVE_WEEK);
export const setAwardProgressLoading = creatorOf(plannerTypes.SET_AWARD_PROGRESS_LOADING);
export const updateAwardExpiredModal = creatorOf(plannerTypes.UPDATE_AWARD_EXPIRED_MODAL);
export const updateCriteriaWarningModal = creatorOf(plannerTypes.UPDATE_CRITERIA_WARNING_MODAL);

const timeText = () => dayjs().format(dateFormats.MOMENT_DATE_FORMAT);
export const setAwardExpiredModalDisplayed = () => updateAwardExpiredModal(timeText());
export const setCriteriaWarningModalDisplayed = () => updateCriteriaWarningModal(timeText());

const runningWeekOf = ({ startDateUTC, endDateUTC, goalDetails }: ActivityGoal) =>
  dayjs().isAfter(endDateUTC)
    ? (goalDetails.measures.goalLengthInWeeks ?? 1)
    : Math.max(0, dayjs().diff(startDateUTC, 'week')) + 1;

/** A goal check may have failed, or the goal been achieved elsewhere. Where the check has told of it, this doesn't. */
const tellWin =
  (goalId: EntityId): AppThunk =>
  (dispatch, getState) => {
    if (getState().planner.latestCompletedAward === goalId) return;
    dispatch(setLatestAchievedAward(goalId));
    dispatch(setIfTheMemberHasAnyCompletedAwards(ActivityAwardKinds.MOVESSA_AWARD));
  };

/** Never rejects. Gives the attempt under way, if the list came and holds one. */
export const getActivityGoals =
  (
    startDate?: string,
    status: number | '' = '',
    isForced = false,
  ): AppThunk<Promise<{ activeGoal: ActivityGoal; activeWeek: number } | undefined>> =>
  async (dispatch, getState) => {
    try {
      const profileId = requireOwnId(getState);
      const wasActive = activeAwardSelector(getState())?.id;
      const { result } = await dispatch(
        apiGetCollection(
          GET_ACTIVITY_GOALS,
          ACTIVITY,
          PATH,
          activityGoalCollectionId({ profileId }),
          { limit: 30, offset: 0 },
          {
            requestData: { profileId, startDate, status },
            answer: s.page(s.feed(activityGoalShape)),
            entityType: GOAL,
            caching: isForced ? false : undefined,
          },
        ),
      );
      // As they are stored: one may have been won since the list was asked for.
      const goals = result.data.flatMap(({ id }) => getEntity(getState().entities, GOAL, id) ?? []);
      const isWon = goals.some((goal) => goal.id === wasActive && isAchieved(goal));
      if (wasActive !== undefined && isWon) dispatch(tellWin(wasActive));
      const activeGoal = goals.find(isCommitted);
      if (!activeGoal) return undefined;
      const activeWeek = runningWeekOf(activeGoal);
      dispatch(updateAwardProgressActiveWeek(activeWeek));
      return { activeGoal, activeWeek };
    } catch (error) {
      debug((error as Error).message || 'Error requesting activity goals');
      return undefined;
    }
  };

export const checkActivitiesInProgress = () => getActivityGoals(undefined, '', true);

/** A stored goal answers for itself, however old it is. */
export const isGoalComplete =
  (goalId: EntityId): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const { entity } = await dispatch(
      apiGetEntity(GET_ACTIVITY_GOAL, ACTIVITY, `${PATH}/${goalId}`, GOAL, goalId, { answer: goalAnswer }),
    );
    return isAchieved(entity);
  };

const forfeit = (goalId: EntityId) =>
  setEntity(GOAL, goalId, { status: ActivityGoalStatuses.forfeited }, true);

export type GoalStart = {
  activityGoalType: number;
  /** "YYYY-MM-DD": the day that the member chose, whatever the name says. */
  startDateUTC: string;
  /** The goal that this one replaces. */
  restartGoalId?: EntityId;
};

const createGoal =
  (start: GoalStart): AppThunk<Promise<ActivityGoal>> =>
  async (dispatch, getState) => {
    const { data: goal } = await dispatch(
      apiPost(POST_ACTIVITY_GOAL, ACTIVITY, PATH, start, accepting(201, s.wrapped(activityGoalShape))),
    );
    const profileId = goal.profileId ?? requireOwnId(getState);
    dispatch(setEntity(GOAL, goal.id, goal, true));
    dispatch(collectionUnshift(activityGoalCollectionId({ profileId }), { id: goal.id, type: GOAL }));
    return goal;
  };

/** Resolves only when the goal is under way; after a lost answer the list of goals tells. */
export const postActivityGoal =
  (start: GoalStart): AppThunk<Promise<ActivityGoal>> =>
  async (dispatch, getState) => {
    const before = getState().entities.plannerActivityGoal;
    const goal = await dispatch(
      sendThenLook(createGoal(start), async (dispatch) => {
        const running = (await dispatch(checkActivitiesInProgress()))?.activeGoal;
        const isIt = running?.activityGoalType === start.activityGoalType && !before?.[running.id];
        return isIt ? running : undefined;
      }),
    );
    if (start.restartGoalId !== undefined) dispatch(forfeit(start.restartGoalId));
    return goal;
  };

/** Never rejects; false when the goal still stands. */
export const cancelActivityGoal =
  (goalId: EntityId): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    try {
      const path = `${PATH}/${goalId}/status`;
      const { forfeited } = ActivityGoalStatuses;
      await dispatch(
        sendThenLook(
          apiPut(CANCEL_ACTIVITY_GOAL, ACTIVITY, path, forfeited, accepting(204)),
          async (dispatch, getState) => {
            await dispatch(checkActivitiesInProgress());
            return getState().entities.plannerActivityGoal?.[goalId]?.status === forfeited || undefined;
          },
        ),
      );
      dispatch(forfeit(goalId));
      // Another may have taken its place, by a restart whose answer was lost.
      void dispatch(checkActivitiesInProgress());
      return true;
    } catch (error) {
      debug(error);
      return false;
    }
  };

import { requireOwnId, resolveId } from '@/auth/account/requireOwnId';
import { apiGetCollection } from '@/gateway/apiGetCollection';
import { gatewayIds } from '@/gateway/gatewayIds';
import { accepting, apiDelete, apiPatch, apiPost } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import {
  COLLECTION_SET_TOTAL,
  collectionAction,
  collectionRemoveRefs,
  collectionUnshift,
} from '@/store/collections/collectionActions';
import { goalsCollectionId } from '@/store/collections/collectionIds';
import { removeEntities, setEntity } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';
import { type Goal, goalSchema } from './records';

export const GET_GOALS = 'goalActions/GET_GOALS';
export const SAVE_GOAL = 'goalActions/SAVE_GOAL';
export const DELETE_GOAL = 'goalActions/DELETE_GOAL';
export const UPDATE_GOAL_ACHIEVED = 'goalActions/UPDATE_GOAL_ACHIEVED';

const changedGoalSchema = s.record({}, { achieved: s.flag });

declare module '@/store/actions' {
  interface Payloads {
    [SAVE_GOAL]: Promise<{ data: Goal[] }>;
    [UPDATE_GOAL_ACHIEVED]: Promise<{ data: s.Infer<typeof changedGoalSchema> }>;
  }
}

const { GOAL } = entityTypes;
const COMMUNITY = gatewayIds.GATEWAY_COMMUNITY_AUTH;
const OWN_GOALS = '/profiles/me/goals';

export const getGoals =
  (forceRefresh = false, userId = 'me', count = 0): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) =>
    dispatch(
      apiGetCollection(
        GET_GOALS,
        COMMUNITY,
        `/profiles/${userId}/goals`,
        goalsCollectionId({ userId: resolveId(getState, userId) }),
        {},
        {
          answer: s.page(s.feed(goalSchema)),
          entityType: GOAL,
          requestData: count > 0 ? { count } : null,
          caching: forceRefresh ? false : undefined,
        },
      ),
    );

/** Some were saved elsewhere: the next reading asks, and home makes one when it comes into view. */
export const outdateGoals = (): AppThunk => (dispatch, getState) => {
  const collectionId = goalsCollectionId({ userId: requireOwnId(getState) });
  dispatch(collectionAction(COLLECTION_SET_TOTAL, collectionId, { total: null }));
};

/** Gives the new goals, which now lead the member's list. */
export const saveGoal =
  (texts: string | string[]): AppThunk<Promise<Goal[]>> =>
  async (dispatch, getState) => {
    const collectionId = goalsCollectionId({ userId: requireOwnId(getState) });
    const goals = [texts].flat().map((text) => ({ text }));
    const { data } = await dispatch(
      apiPost(SAVE_GOAL, COMMUNITY, OWN_GOALS, { goals }, accepting(200, s.wrapped(s.list(goalSchema)))),
    );
    for (const goal of data) dispatch(setEntity(GOAL, goal.id, goal, true));
    dispatch(
      collectionUnshift(
        collectionId,
        data.map(({ id }) => ({ type: GOAL, id })),
      ),
    );
    return data;
  };

export const deleteGoal =
  (id: Goal['id']): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const collectionId = goalsCollectionId({ userId: requireOwnId(getState) });
    await dispatch(apiDelete(DELETE_GOAL, COMMUNITY, `${OWN_GOALS}/${id}`));
    dispatch(collectionRemoveRefs(collectionId, [{ type: GOAL, id }]));
    dispatch(removeEntities(id, GOAL));
  };

/** Flips the tick at once, and back again should the service not take it. */
export const updateGoalAchieved =
  (id: Goal['id']): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const stored = () => getState().entities.goal?.[id];
    const achieved = !stored()?.achieved;
    dispatch(setEntity(GOAL, id, { achieved }, true));
    try {
      const { data } = await dispatch(
        apiPatch(
          UPDATE_GOAL_ACHIEVED,
          COMMUNITY,
          `${OWN_GOALS}/${id}`,
          { achieved },
          accepting(200, s.wrapped(changedGoalSchema)),
        ),
      );
      if (stored()) dispatch(setEntity(GOAL, id, { ...data, achieved: data.achieved ?? achieved }, true));
    } catch (error) {
      if (stored()) dispatch(setEntity(GOAL, id, { achieved: !achieved }, true));
      throw error;
    }
  };

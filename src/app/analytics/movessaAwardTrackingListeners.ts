/*
 * Turns resolved award requests into data layer events of the Movessa category: a start or restart
 * when a goal is posted, a cancel when one is given up. Both listeners go through one helper,
 * which uses the event's key twice, as the property that holds the award's name and as the name of
 * the event itself.
 */
import { activeAwardSelector } from '@/activity/goals/activitySelectors';
import {
  CANCEL_ACTIVITY_GOAL,
  type GoalStart,
  POST_ACTIVITY_GOAL,
} from '@/activity/goals/plannerActivityAwardsActions';
import { dataLayerCustomEvent } from '@/analytics/dataLayer';
import { Category, DataLayerKeys } from '@/analytics/dataLayerConstants';
import type { ListenerModule } from '@/analytics/listenerModule';
import type { RootState } from '@/store/types';

const report = (event: string, name: string | undefined, state: RootState) =>
  dataLayerCustomEvent({ category: Category.MOVESSA, [event]: name }, state, event);

export const movessaAwardTrackingListeners: ListenerModule = (addListener) => {
  addListener(
    { actionType: POST_ACTIVITY_GOAL, phase: 'resolved', failure: 'Error tracking starting an award' },
    ({ payload, meta }, getState) => {
      const { name } = payload.data.goalDetails;
      // What was sent tells a restart from a start: with restartGoalId in the request the event is
      // RESTART_AWARD, without it START_AWARD. The empty object keeps the destructuring from
      // throwing when the action carries no request data.
      const { restartGoalId } = (meta?.api?.data ?? {}) as Partial<GoalStart>;
      if (name)
        report(restartGoalId ? DataLayerKeys.RESTART_AWARD : DataLayerKeys.START_AWARD, name, getState());
    },
  );

  // The goal is still the committed one: it is marked after this action.
  addListener(
    { actionType: CANCEL_ACTIVITY_GOAL, phase: 'resolved', failure: 'Error tracking canceling an award' },
    (_action, getState) =>
      report(DataLayerKeys.CANCEL_AWARD, activeAwardSelector(getState())?.goalDetails.name, getState()),
  );
};

import { createSelector } from 'reselect';
import { recordsOf } from '@/store/entities/entitiesReducer';
import type { RootState } from '@/store/types';
import { type ActivityGoal, type GoalsById, isCommitted } from './records';

export const selectAllAwards = (state: RootState): GoalsById | undefined =>
  state.entities.plannerActivityGoal;

/** The attempt under way. */
export const activeAwardSelector = createSelector([selectAllAwards], (goals): ActivityGoal | undefined =>
  recordsOf(goals).find(isCommitted),
);

export const latestCompletedAward = (state: RootState) => state.planner.latestCompletedAward;

/** The goal that was found achieved last, once it is stored. */
export const achievedAwardSelector = createSelector(
  [selectAllAwards, latestCompletedAward],
  (goals, id): ActivityGoal | undefined => recordsOf(goals).find((goal) => goal.id === id),
);

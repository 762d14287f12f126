import { createSelector } from 'reselect';
import { userIdSelector } from '@/auth/account/accountSelectors';
import { activityGoalCollectionId } from '@/store/collections/collectionIds';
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

/** The award that the summary shows: the one under way, else the one just won. */
export const shownAwardSelector = (state: RootState) =>
  activeAwardSelector(state) ?? achievedAwardSelector(state);

/** Until their list has come, finding no goal doesn't mean that there is none. */
export const areGoalsKnownSelector = (state: RootState): boolean =>
  typeof state.collections[activityGoalCollectionId({ profileId: userIdSelector(state) })]?.pagination
    .total === 'number';

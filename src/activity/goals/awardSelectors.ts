import { createSelector } from 'reselect';
import { userIdSelector } from '@/auth/account/accountSelectors';
import { ActivitySource, type PlannedActivity } from '@/common/diary/records';
import { awardActivitiesCollectionId } from '@/store/collections/collectionIds';
import { makeCollectionSelector } from '@/store/collections/collectionSelector';
import { entityTypes } from '@/store/entities/entityTypes';
import type { RootState } from '@/store/types';
import { activeAwardSelector, shownAwardSelector } from './activitySelectors';
import { isActivityQualifying } from './awardProgress';
import { getAwardColor } from './goalColors';
import { type ActivityGoal, ActivityGoalTypes } from './records';

const none: PlannedActivity[] = [];

/** One list holds the activities of all goals, some of them twice. */
export const getActivitiesForActiveAward = (
  activities: (PlannedActivity | null)[],
  goal?: ActivityGoal,
): PlannedActivity[] => {
  if (!goal || activities.length === 0) return none;
  const ofGoal = activities.filter(
    (each): each is PlannedActivity =>
      each?.activityGoalId === goal.id && each.activitySource !== ActivitySource.STEPS,
  );
  return ofGoal.filter(({ id }, index) => ofGoal.findIndex((each) => each.id === id) === index);
};

const collectionSelector = makeCollectionSelector(entityTypes.PLANNER_ACTIVITY);
const fetchedActivities = (state: RootState) =>
  collectionSelector(state, { collectionId: awardActivitiesCollectionId({ userId: userIdSelector(state) }) })
    .entities;

export const awardActivitiesSelector = createSelector(
  [fetchedActivities, shownAwardSelector],
  getActivitiesForActiveAward,
);

const { bronzeAward, silverAward, goldAward } = ActivityGoalTypes;
const starredTypes: number[] = [bronzeAward, silverAward, goldAward];

/** The colour of the star on an activity that counts towards the award under way. */
export const awardStarColorSelector = createSelector(
  [activeAwardSelector, (_state: RootState, { item }: { item?: PlannedActivity }) => item],
  (goal, item): string | null =>
    goal && starredTypes.includes(goal.activityGoalType) && isActivityQualifying(item, goal)
      ? getAwardColor(goal.activityGoalType)
      : null,
);

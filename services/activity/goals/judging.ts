/*
 * Decides when a member's activities have won an award. judgeGoal takes the committed goal, has
 * claimActivities mark the activities of its days, and passes these to isEarned, which adds them
 * up by week and day. If every week is full, the goal becomes achieved and the award goes to the
 * profile.
 */
import { AwardMap } from '@/common/awards/awardCatalogue';
import { convertDurationToMinutes } from '@/common/diary/durations';
import { grantAward } from '../../community/awards/grant';
import type { Store } from '../../state';
import { dayMs } from '../../time';
import { activitiesOf, isDone } from '../activities/keep';
import type { Activity } from '../activities/records';
import { type ActivityGoal, awardsByGoalType, goalStatuses, goalTypes } from './records';

export const goalsOf = (store: Store, memberId: string) =>
  store.state.activity.activityGoals.filter(({ profileId }) => profileId === memberId);

export const committedGoalOf = (store: Store, memberId: string) =>
  goalsOf(store, memberId).find(({ status }) => status === goalStatuses.committed);

const achievedGoalsOf = (store: Store, memberId: string) =>
  goalsOf(store, memberId).filter(({ status }) => status === goalStatuses.achieved);

/** Marks the activities of a goal's days as its own and gives them. What has won one award wins no other. */
export function claimActivities(store: Store, goal: ActivityGoal) {
  // Only achieved goals hold on to their activities. Those of a goal that was given up can be
  // claimed by a later one whose days include them.
  const won = achievedGoalsOf(store, goal.profileId);
  // The end is noon after the last day, so its date is the first that no longer counts. A goal
  // from 2026-01-05 ends on 2026-02-02 and takes activities up to 2026-02-01.
  const claimed = activitiesOf(store, goal.profileId).filter(
    ({ plannedDate, activityGoalId }) =>
      plannedDate >= goal.startDate &&
      plannedDate < goal.endDateUTC.slice(0, 10) &&
      !won.some(({ id }) => id === activityGoalId),
  );
  for (const activity of claimed) activity.activityGoalId = goal.id;
  return claimed;
}

/** Every week reaches its target, with no day giving more than its share. */
function isEarned({ startDate, goalDetails: { measures } }: ActivityGoal, activities: Activity[]) {
  const target = Number(measures.weeklyActivityTarget);
  // Bronze gives 45 / 3 = 15 minutes a day, gold 150 / 5 = 30.
  const share = target / Number(measures.minimumDaysPerWeek);
  const weeks = Array.from({ length: Number(measures.goalLengthInWeeks) }, () => Array<number>(7).fill(0));
  for (const { plannedDate, duration } of activities.filter(isDone)) {
    const minutes = convertDurationToMinutes(duration ?? '');
    // Both dates are read as midnight UTC, so the difference is a whole number of days. Day 23
    // falls in the fourth week, at index 2.
    const day = (Date.parse(plannedDate) - Date.parse(startDate)) / dayMs;
    const week = weeks[Math.floor(day / 7)];
    // The shortest session applies to each activity by itself: two of 4 minutes don't make up one
    // of 5.
    if (week && minutes >= Number(measures.minimumSessionTime))
      week[day % 7] = (week[day % 7] ?? 0) + minutes;
  }
  return weeks.every((days) => days.reduce((sum, minutes) => sum + Math.min(minutes, share), 0) >= target);
}

/** After any change of a member's activities. A second gold is platinum on the profile. */
export function judgeGoal(store: Store, memberId: string) {
  const goal = committedGoalOf(store, memberId);
  if (!goal || !isEarned(goal, claimActivities(store, goal))) return;
  const isGold = ({ activityGoalType }: ActivityGoal) => activityGoalType === goalTypes.gold;
  // This must be worked out before the status changes. Afterwards the goal would find itself among
  // the achieved ones, and a first gold would count as platinum.
  const isPlatinum = isGold(goal) && achievedGoalsOf(store, memberId).some(isGold);
  goal.status = goalStatuses.achieved;
  const { awardTypeId } = awardsByGoalType[goal.activityGoalType];
  grantAward(store, memberId, isPlatinum ? AwardMap.PLATINUM : awardTypeId);
}

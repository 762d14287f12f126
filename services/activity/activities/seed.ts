/*
 * Turns short lists of habits into the activities that the club starts with. Days are counted back
 * from the given time, so the activities are equally old whenever the club is opened. Each list
 * runs from newest to oldest, and the ids depend on that order.
 */
import { daysBefore } from '../../time';
import { abandonedBronze, awardHabits } from '../goals/seed';
import { activityTypeCalled } from '../types/seed';
import { fieldsOfType } from './keep';
import type { Activity } from './records';

export type Habit = [daysAgo: number, type: string, duration: string, status?: 0 | 1, goalId?: string];
/**
 * A member named both in awardHabits and below would keep only the list below, as the later key
 * replaces the earlier.
 */
const habits: Record<string, Habit[]> = {
  ...awardHabits,
  '10001': [
    [0, 'Walking', 'PT30M'],
    [0, 'Yoga', 'PT20M', 0],
    [1, 'Walking', 'PT45M'],
    [3, 'Swimming', 'PT40M'],
    [4, 'Walking', 'PT30M'],
    [6, 'Gardening', 'PT1H30M'],
  ],
  '10002': [
    [0, 'Cycling', 'PT25M', 0],
    [2, 'Running', 'PT20M'],
    [5, 'Cycling', 'PT1H'],
    [abandonedBronze.daysAgo - 2, 'Walking', 'PT20M', 1, abandonedBronze.id],
    [abandonedBronze.daysAgo, 'Walking', 'PT15M', 1, abandonedBronze.id],
  ],
};

export function seedActivities(now: Date) {
  const activities = Object.entries(habits).flatMap(([profileId, list]) =>
    list.map(([daysAgo, title, duration, status = 1, activityGoalId], index): Activity => {
      const type = activityTypeCalled(title);
      const date = daysBefore(now, daysAgo);
      // Ids count down along the list, so the newest gets the highest: the six habits of 10001 run
      // from 10001006 to 10001001. The zeros keep them equally long.
      return {
        id: `${profileId}${String(list.length - index).padStart(3, '0')}`,
        profileId,
        activityGoalId,
        ...fieldsOfType(type),
        duration,
        status,
        plannedDate: date.slice(0, 10),
        plannedDateUTC: `${date.slice(0, 10)}T00:00:00Z`,
        isNewActivity: false,
        activitySource: 0,
        activityMetadata: {},
        isReadOnly: false,
        createdDateUTC: date,
      };
    }),
  );
  // The first addition becomes 50000001, above seeded ids such as 10001006, and so sorts as newer.
  return { activities, lastActivityId: 50_000_000 };
}

import { daysBefore } from '../../time';
import { type ActivityGoal, goalStatuses, goalTypes } from './records';

/** A bronze award that the online member began some months ago and gave up. */
export const abandonedBronze = { id: '7001', profileId: '10002', daysAgo: 120 };

export function seedActivityGoals(now: Date) {
  const { id, profileId, daysAgo } = abandonedBronze;
  const start = daysBefore(now, daysAgo, 0, 0);
  const activityGoals: ActivityGoal[] = [
    {
      id,
      profileId,
      journeyId: `${profileId}1`,
      activityGoalType: goalTypes.bronze,
      status: goalStatuses.forfeited,
      startDate: start.slice(0, 10),
      startDateUTC: start,
      endDateUTC: daysBefore(now, daysAgo - 27, 0, 0),
      createdDateUTC: start,
      goalDetails: {
        name: 'Bronze',
        description: '45 minutes a week, over three days or more, for four weeks',
        measures: {
          goalLengthInWeeks: '4',
          minimumSessionTime: '5',
          weeklyActivityTarget: '45',
          minimumDaysPerWeek: '3',
        },
      },
    },
  ];
  return { activityGoals };
}

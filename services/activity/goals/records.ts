import { AwardMap } from '@/common/awards/awardCatalogue';
import { dayMs, weekMs } from '../../time';

export const goalTypes = { bronze: 2, silver: 3, gold: 4 } as const;
export const goalStatuses = { committed: 0, achieved: 1, forfeited: 2 } as const;

type Measure = 'goalLengthInWeeks' | 'minimumSessionTime' | 'weeklyActivityTarget' | 'minimumDaysPerWeek';

/** One attempt at an award. */
export type ActivityGoal = {
  id: string;
  profileId: string;
  journeyId: string;
  activityGoalType: (typeof goalTypes)[keyof typeof goalTypes];
  status: (typeof goalStatuses)[keyof typeof goalStatuses];
  startDate: string;
  startDateUTC: string;
  endDateUTC: string;
  createdDateUTC: string;
  /** The measures are numbers, which the service sends as texts. */
  goalDetails: { name: string; description: string; measures: Record<Measure, string> };
};

const award = (name: string, awardTypeId: number, target: number, days: number, shortest: number) => ({
  /** The award on the member's profile. */
  awardTypeId,
  goalDetails: {
    name: `${name} award`,
    description: `${target} minutes a week, over ${days} days or more, for four weeks`,
    measures: {
      goalLengthInWeeks: '4',
      minimumSessionTime: String(shortest),
      weeklyActivityTarget: String(target),
      minimumDaysPerWeek: String(days),
    },
  },
});

export const awardsByGoalType = {
  [goalTypes.bronze]: award('Bronze', AwardMap.BRONZE, 45, 3, 5),
  [goalTypes.silver]: award('Silver', AwardMap.SILVER, 90, 3, 10),
  [goalTypes.gold]: award('Gold', AwardMap.GOLD, 150, 5, 10),
};

/**
 * Days are told as in UTC, like those of activities, so that they compare alike wherever the member is. The end is the
 * next day's noon, when the last day is over everywhere: the app counts an award as expired from a day before it.
 */
export function newGoal(
  fields: Pick<ActivityGoal, 'id' | 'profileId' | 'activityGoalType' | 'startDate' | 'createdDateUTC'>,
): ActivityGoal {
  const { goalDetails } = awardsByGoalType[fields.activityGoalType];
  const end =
    Date.parse(fields.startDate) + Number(goalDetails.measures.goalLengthInWeeks) * weekMs + dayMs / 2;
  return {
    ...fields,
    journeyId: `${fields.profileId}1`,
    status: goalStatuses.committed,
    startDateUTC: `${fields.startDate}T00:00:00Z`,
    endDateUTC: new Date(end).toISOString(),
    goalDetails,
  };
}

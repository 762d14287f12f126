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

import { writtenDay } from '@/common/diary/records';
import * as s from '@/gateway/schema';

/** Platinum is never chosen: it is the name under which a second gold is announced. */
export const ActivityGoalTypes = {
  daily: 1,
  bronzeAward: 2,
  silverAward: 3,
  goldAward: 4,
  platinumAward: 5,
} as const;

/** A member has at most one committed goal. A forfeited one was cancelled or restarted. */
export const ActivityGoalStatuses = { committed: 0, achieved: 1, forfeited: 2 } as const;

export const ActivityGoalTypeStrings: Partial<Record<number, 'Bronze' | 'Silver' | 'Gold' | 'Platinum'>> = {
  [ActivityGoalTypes.bronzeAward]: 'Bronze',
  [ActivityGoalTypes.silverAward]: 'Silver',
  [ActivityGoalTypes.goldAward]: 'Gold',
  [ActivityGoalTypes.platinumAward]: 'Platinum',
};

const measure = s.vital(s.number);

const measuresSchema = s.record(
  {},
  {
    goalLengthInWeeks: measure,
    minimumSessionTime: measure,
    weeklyActivityTarget: measure,
    minimumDaysPerWeek: measure,
  },
);

/** One attempt at an award. */
export const activityGoalShape = s.record(
  {
    id: s.id,
    activityGoalType: s.number,
    status: s.number,
    startDateUTC: s.text,
    endDateUTC: s.text,
    goalDetails: s.record({ name: s.orElse(s.text, ''), measures: s.vital(s.orElse(measuresSchema, {})) }),
  },
  {
    profileId: s.id,
    /** The day from which its weeks are counted. */
    startDate: writtenDay,
    createdDateUTC: s.text,
  },
);
export type ActivityGoal = s.Infer<typeof activityGoalShape>;

/** One goal comes under `data`, or bare. */
export const goalAnswer = s.either(s.wrapped(activityGoalShape), s.bare(activityGoalShape));

/** Null where a record has been emptied. */
export type GoalsById = Record<string, ActivityGoal | null>;

export const isAchieved = ({ status }: Pick<ActivityGoal, 'status'>) =>
  status === ActivityGoalStatuses.achieved;
export const isCommitted = ({ status }: Pick<ActivityGoal, 'status'>) =>
  status === ActivityGoalStatuses.committed;

declare module '@/store/entities/entityTypes' {
  interface Entities {
    plannerActivityGoal: ActivityGoal;
  }
}

import { dayjs } from '@/platform/dates';
import { recordsOf } from '@/store/entities/entitiesReducer';
import { type ActivityGoal, ActivityGoalTypes, type GoalsById, isAchieved } from './records';

const { bronzeAward, goldAward, platinumAward } = ActivityGoalTypes;

const achievedTypes = (goals?: GoalsById) =>
  recordsOf(goals)
    .filter(isAchieved)
    .map(({ activityGoalType }) => activityGoalType);

export const getPreviousCompletedAwardEndDate = (goals: ActivityGoal[]): string | undefined =>
  goals
    .filter(isAchieved)
    .map(({ endDateUTC }) => endDateUTC)
    .sort((a, b) => dayjs(b).diff(a))[0];

export const getPreviousCompletedAwardHighest = (goals?: GoalsById): number | null =>
  achievedTypes(goals).sort((a, b) => b - a)[0] ?? null;

/** Bronze, silver, gold: the card after the highest award achieved. */
export const getNextAwardCardIndex = (goals?: GoalsById): number => {
  const highest = getPreviousCompletedAwardHighest(goals);
  if (highest === null) return 0;
  return highest === bronzeAward ? 1 : 2;
};

/** A start may lie back, but not within the latest achieved award; while that still runs, it lies ahead. */
export const calculateDatepickerMinDate = (
  activityGoalType: number,
  goals: GoalsById | undefined,
  now: number,
): Date => {
  const lookBack = activityGoalType === goldAward ? 56 : 28;
  const end = getPreviousCompletedAwardEndDate(recordsOf(goals));
  const days = end ? Math.min(dayjs(now).diff(end, 'day'), lookBack) : lookBack;
  return dayjs(now)
    .subtract(days === 0 ? 0 : days - 1, 'day')
    .startOf('day')
    .toDate();
};

/** The second gold is announced as platinum; its record stays gold. */
export const announcedTypeOf = ({ activityGoalType }: ActivityGoal, goals?: GoalsById): number =>
  activityGoalType === goldAward && achievedTypes(goals).filter((type) => type === goldAward).length === 2
    ? platinumAward
    : activityGoalType;

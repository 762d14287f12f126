import { type DateInput, type Dayjs, dayjs, instantOf } from '@/platform/dates';
import { type ActivityGoal, isCommitted } from './records';

export const DAYS_IN_WEEK = 7;
const LONGEST_AWARD_IN_WEEKS = 8;

export const getAwardLengthInDays = (weeks = 0): number => weeks * DAYS_IN_WEEK;

/** An award's weeks begin on its first day, whichever weekday that is. */
export const getActiveWeekStartDate = (week: number, start: DateInput): Dayjs =>
  dayjs(start)
    .add(Math.max(0, week - 1), 'week')
    .startOf('day');

export const getWeekEndDate = (weekStart: Dayjs): Dayjs => weekStart.add(DAYS_IN_WEEK - 1, 'day');

/** Where a week begins in a list of the award's days. */
export const getWeekStartPosition = (week: number): number =>
  (Math.min(Math.max(week, 1), LONGEST_AWARD_IN_WEEKS) - 1) * DAYS_IN_WEEK;

export const changeActiveWeek = (goNext: boolean, week: number, weeks?: number): number => {
  if (!weeks) return week;
  return goNext ? Math.min(week + 1, weeks) : Math.max(week - 1, 1);
};

/** By calendar days, of which the first may have had no midnight. Goes on after the award's end. */
export const getCurrentWeekNumber = (start: Dayjs, now: number): number =>
  Math.floor(Math.max(0, dayjs(now).endOf('day').diff(start, 'day')) / DAYS_IN_WEEK) + 1;

/** From a day before its end, but never on the day that it was created. */
export const isAwardExpired = (goal: ActivityGoal, now: number): boolean =>
  isCommitted(goal) &&
  dayjs(goal.endDateUTC).isBefore(dayjs(now).add(1, 'day')) &&
  dayjs(now).isAfter(instantOf(goal.createdDateUTC), 'day');

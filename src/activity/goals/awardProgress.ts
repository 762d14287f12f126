// How far an attempt has come. Whether it is achieved is for the activity service alone to say.
import type { PlannedActivity } from '@/common/diary/records';
import { dayjs } from '@/platform/dates';
import { createDate } from '../calendarDateUtils';
import {
  capDurationsByMaxTime,
  createDurationsByDate,
  type DateMap,
  getCompletedActivities,
  groupActivitiesByDate,
  isCompleted,
  minutesOf,
  sum,
  sumOfDurations,
} from './activitiesByDate';
import { DAYS_IN_WEEK, getActiveWeekStartDate, getAwardLengthInDays, getWeekEndDate } from './awardWeeks';
import type { ActivityGoal } from './records';

export type WeeklyTotal = { awardTarget: number; progressTotal: number; remainingTotal: number };

export type ChartPoint = {
  /** The day of the award's week, from 0. */
  x: number;
  /** Planned and completed minutes, up to the daily maximum. */
  y: number;
  label: string;
  /** 1 once the day holds a completed session. */
  status: 0 | 1;
};

const times = <T>(length: number, make: (index: number) => T) =>
  Array.from({ length }, (_, index) => make(index));

const weekStartsOf = ({ startDate, goalDetails }: ActivityGoal) =>
  times(goalDetails.measures.goalLengthInWeeks ?? 0, (index) => getActiveWeekStartDate(index + 1, startDate));

/** No day adds more than its share, so a week's target can't be met on fewer days than the award asks for. */
export const dailyActivityMaximum = (goal?: ActivityGoal): number => {
  const { weeklyActivityTarget = 0, minimumDaysPerWeek } = goal?.goalDetails.measures ?? {};
  return minimumDaysPerWeek ? weeklyActivityTarget / minimumDaysPerWeek : 0;
};

/** A planned activity qualifies as well as a completed one. */
export const isActivityQualifying = (activity?: PlannedActivity, goal?: ActivityGoal): boolean => {
  if (!activity || !goal || activity.activityGoalId !== goal.id) return false;
  const { minimumSessionTime = Number.POSITIVE_INFINITY } = goal.goalDetails.measures;
  const day = createDate(activity.plannedDateUTC ?? activity.plannedDate);
  return (
    minutesOf(activity) >= minimumSessionTime &&
    day >= createDate(goal.startDateUTC) &&
    day <= createDate(goal.endDateUTC)
  );
};

export const getQualifyingActivities = (activities: PlannedActivity[], goal: ActivityGoal) =>
  activities.filter((activity) => isActivityQualifying(activity, goal));

export const processWeeklyTotals = (activities: PlannedActivity[], goal: ActivityGoal): WeeklyTotal[] => {
  const awardTarget = goal.goalDetails.measures.weeklyActivityTarget ?? 0;
  const qualifying = getQualifyingActivities(activities, goal);
  return weekStartsOf(goal).map((from) => {
    const completed = getCompletedActivities(qualifying, from, getWeekEndDate(from));
    const days = sumOfDurations(createDurationsByDate(completed));
    const progressTotal = Math.min(sum(capDurationsByMaxTime(days, dailyActivityMaximum(goal))), awardTarget);
    return { awardTarget, progressTotal, remainingTotal: awardTarget - progressTotal };
  });
};

/** In per cent of the whole award, rounded up, so that the first minute shows. */
export const calculateProgressBarWidth = (totals: WeeklyTotal[]): number =>
  Math.ceil(
    (100 * sum(totals.map((week) => week.progressTotal))) / sum(totals.map((week) => week.awardTarget)),
  ) || 0;

/** Seven points for each week. Days are matched by their date, which no clock change moves. */
export const processAllWeeksChartData = (activities: PlannedActivity[], goal: ActivityGoal) => {
  const byDate = groupActivitiesByDate(getQualifyingActivities(activities, goal));
  return weekStartsOf(goal).map((from) =>
    times(DAYS_IN_WEEK, (x): ChartPoint => {
      const day = from.add(x, 'day');
      const sessions = byDate[createDate(day)] ?? [];
      return {
        x,
        y: Math.min(sum(sessions.map(minutesOf)), dailyActivityMaximum(goal)),
        label: day.format('dd').charAt(0),
        status: sessions.some(isCompleted) ? 1 : 0,
      };
    }),
  );
};

type DaySplit = Record<string, [completed: number, planned: number]>;

/** Every day of the award, and any other that the map holds. A day that is full shows nothing as planned. */
export const durationsByDateAndStatus = (goal: ActivityGoal, byDate: DateMap<PlannedActivity>): DaySplit => {
  const maximum = dailyActivityMaximum(goal);
  const capped = (activities: PlannedActivity[]) => Math.min(sum(activities.map(minutesOf)), maximum);
  const days = times(getAwardLengthInDays(goal.goalDetails.measures.goalLengthInWeeks), (index) =>
    createDate(dayjs(goal.startDate).add(index, 'day')),
  );
  const split: DaySplit = {};
  for (const date of [...days, ...Object.keys(byDate)]) {
    const activities = byDate[date] ?? [];
    const completed = capped(activities.filter(isCompleted));
    const planned = capped(activities.filter((activity) => !isCompleted(activity)));
    split[date] = [completed, completed === maximum ? 0 : planned];
  }
  return split;
};

import { convertDurationToMinutes } from '@/common/diary/durations';
import { type PlannedActivity, PlannedActivityStatus } from '@/common/diary/records';
import { type Dayjs, dayjs } from '@/platform/dates';
import { createDate } from '../calendarDateUtils';

/** By local day, "YYYY-MM-DD", in order of first appearance. */
export type DateMap<Item> = Record<string, Item[]>;
export type DatedGroup = { date: string; data: PlannedActivity[] };

export const minutesOf = ({ duration }: PlannedActivity) => convertDurationToMinutes(duration ?? '');
export const isCompleted = ({ status }: PlannedActivity) => status === PlannedActivityStatus.ACHIEVED;
const isPlanned = ({ status }: PlannedActivity) => status === PlannedActivityStatus.COMMITTED;
export const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

/** Both days are included. */
export const calculateWeekActivities = (activities: PlannedActivity[], from: Dayjs, to: Dayjs) =>
  activities.filter(({ plannedDate }) => {
    const day = dayjs(plannedDate);
    return !day.isBefore(from, 'day') && !day.isAfter(to, 'day');
  });

export const getCompletedActivities = (activities: PlannedActivity[], from: Dayjs, to: Dayjs) =>
  calculateWeekActivities(activities.filter(isCompleted), from, to);

export const getPlannedAndCompletedActivities = (activities: PlannedActivity[], from: Dayjs, to: Dayjs) =>
  calculateWeekActivities(activities, from, to).filter((each) => isCompleted(each) || isPlanned(each));

const byDate = <Item>(activities: PlannedActivity[], itemOf: (activity: PlannedActivity) => Item) => {
  const map: DateMap<Item> = {};
  for (const activity of activities) {
    const date = createDate(activity.plannedDate);
    map[date] = [...(map[date] ?? []), itemOf(activity)];
  }
  return map;
};

export const createDurationsByDate = (activities: PlannedActivity[]) => byDate(activities, minutesOf);

export const groupActivitiesByDate = (activities: PlannedActivity[]) => byDate(activities, (each) => each);

export const sortActivitiesByDate = (map: DateMap<PlannedActivity>): DatedGroup[] =>
  Object.entries(map)
    .map(([date, data]) => ({ date, data }))
    .sort((a, b) => a.date.localeCompare(b.date));

export const sumOfDurations = (map: DateMap<number>): number[] => Object.values(map).map(sum);

/** Without a maximum nothing counts. */
export const capDurationsByMaxTime = (minutes: number[], maximum: number): number[] =>
  maximum ? minutes.map((value) => Math.min(value, maximum)) : [];

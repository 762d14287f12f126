import { dateFormats } from '@/config/dateFormats';
import { dayjs } from '@/platform/dates';
import type { ImportedSteps, ImportedWorkout } from '../records';

export const MINUTE_MS = 60_000;

/** Twelve hours or more is a recording that was left running. */
export const isOfSaneLength = (lengthMs: number) => lengthMs < 720 * MINUTE_MS;

export const endsWithin = (end: number, since: string, now: number) => end > Date.parse(since) && end < now;

export const toISO = (moment: string | number) => dayjs(moment).toISOString();

const localDate = (moment: string | number) => dayjs(moment).format(dateFormats.YYYYMMDD);

export const workoutEntry = (
  start: string | number,
  duration: string,
  activityMetadata: ImportedWorkout['activityMetadata'],
): ImportedWorkout => ({ plannedDate: localDate(start), duration, activitySource: 2, activityMetadata });

export const stepsEntry = (day: string | number, steps: number | undefined): ImportedSteps => ({
  plannedDate: localDate(day),
  activitySource: 3,
  activityMetadata: { steps },
});

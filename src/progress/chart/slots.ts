import type { Journey } from '@/auth/profile/records';
import { instantOf } from '@/platform/dates';
import type { EntityId } from '@/store/entities/entityActions';

export const PointTypes = { START: 0, NORMAL: 1, DEKLA: 2, TARGET: 3, PREDICTION: 4, END: 5 } as const;
type PointType = (typeof PointTypes)[keyof typeof PointTypes];

/** One column of the chart: the journey's start, a week, a predicted week, or an empty one at either end. */
export type Slot = {
  id?: EntityId | null;
  startOfUserWeekUtc: string;
  /** Exclusive. */
  endOfUserWeekUtc?: string;
  weighingDateUTC?: string | null;
  weekNumber: number;
  weight: number | null;
  type?: PointType;
  isCurrentWeek: boolean;
  isEditable?: boolean;
  /** The week may be given a weight, or another one. */
  canAdd?: boolean;
  /** Marks the journey's start. */
  firstWeighIn?: boolean;
};

export const DEFAULT_OBJECT: Readonly<Slot> = {
  id: null,
  startOfUserWeekUtc: '',
  endOfUserWeekUtc: '',
  weighingDateUTC: '',
  weekNumber: -1,
  isEditable: false,
  isCurrentWeek: false,
  weight: null,
};

export const HOUR_MS = 3_600_000;
export const DAY_MS = 24 * HOUR_MS;
export const WEEK_MS = 7 * DAY_MS;

export const later = (date: string, byMs: number) => new Date(instantOf(date) + byMs).toISOString();

/** The beginning of the week's Monday, in UTC. */
export const mondayOf = (time: number) => {
  const date = new Date(time);
  return date.setUTCHours(0, 0, 0, 0) - ((date.getUTCDay() + 6) % 7) * DAY_MS;
};

const localHourOf = (date?: string | null) => {
  const time = new Date(instantOf(date));
  // Not `setMinutes`, which takes the hour that a clock change repeats for its first round.
  return time.getTime() - (time.getMinutes() * 60 + time.getSeconds()) * 1000 - time.getMilliseconds();
};

/** The journey's start, then every week that has begun, with the weight that was taken in it. */
export const formatWeighIns = (
  journey: Journey | undefined,
  rows: Slot[] | null,
  now = Date.now(),
): Slot[] | null => {
  if (!rows) return null;
  const weighings = [...new Map(rows.map((row) => [row.weighingDateUTC, row])).values()].map((row) => ({
    ...row,
    hour: localHourOf(row.weighingDateUTC),
  }));

  const weeks = rows.flatMap((row, weekNumber): Slot[] => {
    if (!(instantOf(row.startOfUserWeekUtc) < now)) return [];
    const [from, until] = [localHourOf(row.startOfUserWeekUtc), localHourOf(row.endOfUserWeekUtc)];
    const { id, weight } = weighings.find(({ hour }) => hour >= from && hour < until) ?? {
      ...row,
      weight: null,
    };
    return [
      { ...row, id, weight, weekNumber, canAdd: true, isCurrentWeek: now < instantOf(row.endOfUserWeekUtc) },
    ];
  });
  if (!journey) return weeks;

  const sinceStart = now - instantOf(journey.startDateUTC);
  const start: Slot = {
    startOfUserWeekUtc: journey.startDateUTC,
    weight: journey.startWeight ?? null,
    weekNumber: 0,
    canAdd: false,
    isCurrentWeek: sinceStart > 0 && sinceStart < WEEK_MS,
    firstWeighIn: true,
  };
  return [start, ...weeks];
};

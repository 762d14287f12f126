import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import calendar from 'dayjs/plugin/calendar';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import relativeTime from 'dayjs/plugin/relativeTime';

dayjs.extend(advancedFormat);
dayjs.extend(customParseFormat);
dayjs.extend(calendar);
dayjs.extend(localizedFormat);
dayjs.extend(relativeTime);

/** Dates in the phone's time zone, with the patterns and calendar texts that the app uses. */
export { dayjs };
export type Dayjs = dayjs.Dayjs;
export type DateInput = dayjs.ConfigType;

/**
 * The services' times are UTC, also those that don't say so. NaN for one that isn't there, so that it is neither
 * before nor after any other.
 */
export const instantOf = (time?: string | null): number =>
  Date.parse(time && /T[\d:.]+$/.test(time) ? `${time}Z` : (time ?? ''));

/** The calendar day that it is here, as midnight UTC: the same day wherever it is read. */
export const getDateOnlyFromLocal = (date: Date): Date =>
  new Date(Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()));

import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { marketConfig } from '@/config/marketConfig';

dayjs.extend(customParseFormat);

export type DateValue = string | number | Date;

/** True for a date after today, both compared only as far as the format tells them apart. */
export const isBeforeOrAfter = (date: DateValue, format: string = marketConfig.dateFormat) => {
  const asWritten = (value: DateValue) => dayjs(dayjs(value).format(format), format);
  return asWritten(date).isAfter(asWritten(new Date()));
};

/** Picked days are held as midnight UTC; this is the same calendar day here. */
export const localDay = (date: DateValue) => {
  const day = new Date(date);
  return dayjs(new Date(day.getUTCFullYear(), day.getUTCMonth(), day.getUTCDate()));
};

/** Whole years from the date to today. */
export const ageInYears = (date: DateValue) => dayjs().diff(localDay(date), 'year');

export const isInPast = (date: DateValue) => dayjs().isAfter(localDay(date), 'day');

const FIRST_JOURNEY_DAY = '2000-01-03';
const YOUNGEST_AGE = 16;

/** No journey starts before the club's records do, or before the member's sixteenth birthday. */
export const earliestJourneyStart = (dateOfBirth?: string): Date => {
  const first = dayjs(FIRST_JOURNEY_DAY);
  // A birthday is a calendar day, whatever time and zone are written behind it.
  const oldEnough = dateOfBirth ? dayjs(dateOfBirth.slice(0, 10)).add(YOUNGEST_AGE, 'year') : first;
  return (oldEnough.isAfter(first) ? oldEnough : first).toDate();
};

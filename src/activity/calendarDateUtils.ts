import { dateFormats } from '@/config/dateFormats';
import { type DateInput, dayjs } from '@/platform/dates';

/** The calendar day as "YYYY-MM-DD"; today's without a date. */
export const createDate = (date?: DateInput): string => dayjs(date || undefined).format(dateFormats.YYYYMMDD);

export const isPastOrCurrentDate = (day: string, today: string): boolean => createDate(day) <= today;

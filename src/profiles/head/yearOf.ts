import { dateFormats } from '@/config/dateFormats';
import { dayjs } from '@/platform/dates';

/** Nothing for an unknown date, rather than this year. */
export const yearOf = (date: string | null | undefined): string | undefined =>
  date && dayjs(date).isValid() ? dayjs(date).format(dateFormats.YYYY) : undefined;

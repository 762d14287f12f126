import { FORMAT_DATE } from '@/common/diary/records';
import { MARKET } from '@/config/buildConfig';
import { dayjs } from '@/platform/dates';

const firstWeekday = MARKET === 'us' ? 0 : 1;

/** Short names of the days, in the order of the calendar's columns. */
export const weekdayNames = (): string[] =>
  Array.from({ length: 7 }, (_, index) =>
    dayjs()
      .day((firstWeekday + index) % 7)
      .format('ddd'),
  );

/** The month's dates in weeks; other months' days are left out. */
export const weeksOf = (month: string): (string | undefined)[][] => {
  const first = dayjs(month).startOf('month');
  const lead = (first.day() - firstWeekday + 7) % 7;
  const count = Math.ceil((lead + first.daysInMonth()) / 7);
  return Array.from({ length: count }, (_week, week) =>
    Array.from({ length: 7 }, (_day, day) => {
      const date = week * 7 + day - lead + 1;
      return date >= 1 && date <= first.daysInMonth() ? first.date(date).format(FORMAT_DATE) : undefined;
    }),
  );
};

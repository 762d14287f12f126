import { nextDay, previousDay } from '@/common/diary/dates';
import { weeksOf } from './month';

test.each([
  ['2027-02-10', 4, '2027-02-01', '2027-02-28'],
  ['2026-11-30', 6, '2026-11-01', '2026-11-30'],
  ['2024-02-29', 5, '2024-02-01', '2024-02-29'],
])('the month of %s has %p weeks, from %s to %s', (date, count, first, last) => {
  const weeks = weeksOf(date);
  const dates = weeks.flat().filter(Boolean);
  expect([weeks.length, dates[0], dates.at(-1)]).toEqual([count, first, last]);
  expect(weeks.every((week) => week.length === 7)).toBe(true);
});

test.each([
  ['2024-02-29', '2024-03-01'],
  ['2023-12-31', '2024-01-01'],
  // Clocks change in the night between these.
  ['2024-03-31', '2024-04-01'],
  ['2024-10-27', '2024-10-28'],
])('%s is followed by %s', (day, next) => {
  expect([nextDay(day), previousDay(next)]).toEqual([next, day]);
});

import type { PlannedActivity } from '@/common/diary/records';
import { dayjs } from '@/platform/dates';
import { newGoal } from '../../../services/activity/goals/records';
import { createDate } from '../calendarDateUtils';
import { getPlannedAndCompletedActivities, groupActivitiesByDate } from './activitiesByDate';
import {
  calculateProgressBarWidth,
  durationsByDateAndStatus,
  processAllWeeksChartData,
  processWeeklyTotals,
} from './awardProgress';
import { getActivitiesForActiveAward } from './awardSelectors';
import { getCurrentWeekNumber, getWeekStartPosition, isAwardExpired } from './awardWeeks';
import { announcedTypeOf, calculateDatepickerMinDate, getNextAwardCardIndex } from './pastAwards';
import type { ActivityGoal } from './records';

const measures = {
  goalLengthInWeeks: 4,
  minimumSessionTime: 5,
  weeklyActivityTarget: 45,
  minimumDaysPerWeek: 3,
};
const bronzeFrom = (startDate: string): ActivityGoal => ({
  ...newGoal({ id: '1', profileId: '1', activityGoalType: 2, startDate, createdDateUTC: startDate }),
  goalDetails: { name: 'Bronze award', measures },
});
// A Wednesday; the clocks change in America in its first week, and in Europe in its third.
const START = '2027-03-10';
const bronze = bronzeFrom(START);

const on = (day: number, minutes: number, more: Partial<PlannedActivity> = {}, start = START) => {
  const plannedDate = createDate(dayjs(start).add(day, 'day'));
  const dates = { plannedDate, plannedDateUTC: `${plannedDate}T00:00:00Z` };
  const fields = { id: `${day}-${minutes}`, status: 1, duration: `PT${minutes}M`, activityGoalId: '1' };
  return { ...fields, ...dates, ...more } as PlannedActivity;
};
const planned = { status: 0 };
const setNow = (time: string) => jest.useFakeTimers({ now: new Date(time) });

test.each([
  ['a day gives at most its share', [on(0, 60), on(1, 10)], [25, 0, 0, 0]],
  ['a day’s sessions are capped together', [on(0, 10), on(0, 11)], [15, 0, 0, 0]],
  ['the shortest session counts, a shorter one doesn’t', [on(0, 5), on(1, 4)], [5, 0, 0, 0]],
  ['a week gives at most its target', [0, 1, 2, 3].map((day) => on(day, 20)), [45, 0, 0, 0]],
  [
    'what is planned, or another goal’s, is not counted',
    [on(0, 9, planned), on(1, 9, { activityGoalId: '2' })],
    [0, 0, 0, 0],
  ],
  [
    'weeks end on their seventh day',
    [on(-1, 9), on(6, 5), on(7, 6), on(20, 7), on(21, 8), on(27, 5), on(28, 9)],
    [5, 6, 7, 13],
  ],
])('%s', (_, activities, progress) => {
  expect(processWeeklyTotals(activities, bronze).map((week) => week.progressTotal)).toEqual(progress);
});

test('the bar is filled to the next whole per cent', () => {
  const activities = [0, 1, 2, 7].map((day) => on(day, 15)).concat(on(8, 5));
  expect([
    calculateProgressBarWidth(processWeeklyTotals(activities, bronze)),
    calculateProgressBarWidth([]),
  ]).toEqual([37, 0]);
});

// The last begins on a day that has no midnight in Chile.
test.each([START, '2027-10-20', '2027-09-05'])('from %s every day keeps its place in the chart', (start) => {
  const activities = Array.from({ length: 28 }, (_, day) => on(day, 5 + (day % 10), {}, start));
  const points = processAllWeeksChartData(activities, bronzeFrom(start)).flat();
  expect(points.map(({ y }) => y)).toEqual(activities.map((_, day) => 5 + (day % 10)));
});

test('the chart and the split of days hold planned minutes, too', () => {
  const activities = [on(0, 10, planned), on(1, 10, planned), on(1, 8), on(2, 20), on(2, 9, planned)];
  const [week = []] = processAllWeeksChartData(activities, bronze);
  expect(week.map(({ label, y, status }) => `${label}${y}/${status}`).join(' ')).toBe(
    'W10/0 T15/1 F15/1 S0/0 S0/0 M0/0 T0/0',
  );

  const days = getPlannedAndCompletedActivities(
    [...activities, on(3, 9, { status: 2 })],
    dayjs(START),
    dayjs('2027-03-16'),
  );
  const split = Object.values(durationsByDateAndStatus(bronze, groupActivitiesByDate(days)));
  expect(split).toEqual([[0, 10], [8, 10], [15, 0], ...Array(25).fill([0, 0])]);
});

test('an award’s activities are its own, each once, without steps', () => {
  const list = [on(0, 9), null, on(0, 9), on(1, 9, { activitySource: 3 }), on(2, 9, { activityGoalId: '2' })];
  expect(getActivitiesForActiveAward(list, bronze)).toEqual([on(0, 9)]);
});

test.each([
  ['2027-03-01T12:00', 1, 0],
  ['2027-03-16T23:59', 1, 0],
  ['2027-03-17T00:00', 2, 7],
  ['2027-03-31T00:10', 4, 21],
  ['2027-06-30T12:00', 17, 49],
])('at %s it is week %i', (now, week, position) => {
  setNow(now);
  expect([getCurrentWeekNumber(dayjs(START), Date.now()), getWeekStartPosition(week)]).toEqual([
    week,
    position,
  ]);
});

test.each([
  ['within a day of its end', { endDateUTC: '2027-04-07T09:00' }, true],
  ['a whole day before it', { endDateUTC: '2027-04-07T10:00' }, false],
  ['on the day it was created', { endDateUTC: '2027-04-01', createdDateUTC: '2027-04-06T00:00' }, false],
  ['once it is won', { endDateUTC: '2027-04-01', status: 1 }, false],
])('expired %s', (_, fields, isExpired) => {
  setNow('2027-04-06T10:00');
  expect(isAwardExpired({ ...bronze, ...fields }, Date.now())).toBe(isExpired);
});

test('no award expires before its last day has begun, however far west the member is', () => {
  setNow('2027-04-06T11:59Z');
  expect(isAwardExpired(bronze, Date.now())).toBe(false);
});

test.each([
  ['nothing won', 2, { status: 2, endDateUTC: '2027-06-29' }, '2027-06-03'],
  ['nothing won, for gold', 4, { status: 0, endDateUTC: '2027-06-29' }, '2027-05-06'],
  ['one that ended 10 days ago', 2, { endDateUTC: '2027-06-20' }, '2027-06-21'],
  ['one that ended 20 hours ago', 2, { endDateUTC: '2027-06-29T16:00' }, '2027-06-30'],
  ['one that ended 30 days ago, for gold', 4, { endDateUTC: '2027-05-31' }, '2027-06-01'],
  ['one that ends in three days and a half', 2, { endDateUTC: '2027-07-04' }, '2027-07-04'],
])('the earliest start after %s', (_, type, latest, day) => {
  setNow('2027-06-30T12:00');
  const goals = { 1: { ...bronze, status: 1 }, 2: { ...bronze, status: 1, ...latest } };
  expect(calculateDatepickerMinDate(type, goals, Date.now())).toEqual(dayjs(day).toDate());
});

test.each([
  [[], 0, 4],
  [[2, 2], 1, 4],
  [[3, 2], 2, 4],
  [[4], 2, 4],
  [[4, 4], 2, 5],
  [[4, 4, 4], 2, 4],
])('with the types %j won, card %i is next and gold is announced as %i', (types, card, announced) => {
  const gold = { ...bronze, activityGoalType: 4 };
  const goals = types.map((activityGoalType) => ({ ...bronze, status: 1, activityGoalType }));
  const all = { ...Object.fromEntries(Object.entries(goals)), underWay: gold };
  expect([getNextAwardCardIndex(all), announcedTypeOf(gold, all)]).toEqual([card, announced]);
});

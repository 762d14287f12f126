import type { MemberProfile, WeighInHistoryRow } from '@/auth/profile/records';
import { marketConfig } from '@/config/marketConfig';
import { addPredictedWeighIns } from './predictions';
import { seriesOf, totalWeighInWeeks } from './series';
import { DEFAULT_OBJECT, formatWeighIns, HOUR_MS, later, PointTypes, WEEK_MS } from './slots';
import { setTopBarState } from './topBar/topBarState';

const startDateUTC = '2024-03-06T00:00:00Z';
const currentJourney = { id: 1, startDateUTC, startWeight: 90, currentWeight: 86.2, targetWeight: 87 };
const profile: MemberProfile = { currentJourney, weighInDay: 3, weighInWeek: 4 };
const now = Date.parse('2024-04-04T12:00:00Z');

type Weighings = Record<number, [weight: number, date: string]>;

const history = (weighings: Weighings) =>
  [0, 1, 2, 3, 4, 5].map(
    (week): WeighInHistoryRow => ({
      id: 100 + week,
      weekNumber: week,
      startOfUserWeekUtc: later(startDateUTC, week * WEEK_MS),
      endOfUserWeekUtc: later(startDateUTC, (week + 1) * WEEK_MS),
      weight: weighings[week]?.[0] ?? null,
      weighingDateUTC: weighings[week] ? `2024-${weighings[week][1]}:00:00Z` : null,
    }),
  );

const slotsOf = (rows: WeighInHistoryRow[]) =>
  formatWeighIns(currentJourney, seriesOf(rows, profile, 5), now) ?? [];

test.each([
  ['2024-03-06', 3, 1],
  ['2024-04-02', 3, 4],
  ['2024-04-04', 3, 5],
  ['2024-04-06', 0, 4],
  ['2024-04-07', 0, 5],
])('on %s, with weigh-in day %i, %i weeks have begun', (day, weighInDay, weeks) => {
  expect(totalWeighInWeeks({ ...profile, weighInDay }, Date.parse(day))).toBe(weeks);
});

test('the start and every begun week get a slot, and the top bar offers what fits it', () => {
  const slots = slotsOf(history({ 1: [88.5, '03-13T10'], 3: [86.9, '03-27T10'] }));
  expect(slots.map((slot) => [slot.weight, slot.type, setTopBarState(slot, false)])).toEqual([
    [90, undefined, 'NOT_EDITABLE'],
    [null, PointTypes.START, 'MISSED_WEEK_WEIGH_IN'],
    [88.5, PointTypes.NORMAL, 'EDITABLE_WEIGH_IN'],
    [null, PointTypes.NORMAL, 'MISSED_WEEK_WEIGH_IN'],
    [86.9, PointTypes.TARGET, 'EDITABLE_WEIGH_IN'],
    [null, PointTypes.NORMAL, 'CURRENT_WEEK_WEIGH_IN'],
  ]);
});

test.each<[string, Weighings, number, number, number]>([
  ['an hour early: its own week', { 3: [87, '03-26T23'] }, 3, 103, 87],
  ['two hours early: the week before', { 3: [87, '03-26T22'] }, 2, 103, 87],
  ['at the week’s start: that week', { 3: [87, '03-27T00'] }, 3, 103, 87],
  ['in a row that hasn’t begun: the week of its date', { 5: [86, '04-03T09'] }, 4, 105, 86],
  ['twice: the later row counts', { 1: [89, '03-14T09'], 2: [88, '03-14T09'] }, 1, 102, 88],
])('a weighing dated %s', (_, weighings, weekNumber, id, weight) => {
  expect(slotsOf(history(weighings)).filter((slot) => slot.canAdd && slot.weight)).toMatchObject([
    { weekNumber, id, weight },
  ]);
});

test('the short week in which the clocks go forward isn’t taken for the start', () => {
  const rows = history({}).map((row, week) => ({
    ...row,
    startOfUserWeekUtc: later(row.startOfUserWeekUtc, week > 0 ? -HOUR_MS : 0),
  }));
  expect(seriesOf(rows, profile, 5)?.map(({ weekNumber }) => weekNumber)).toEqual([0, 1, 2, 3, 4, 5]);
});

test.each([
  ['outside the numbered weeks is counted from the journey’s start', null, [90, 90, null, null, 87, null]],
  ['whose rows don’t tell their numbers keeps its rows', undefined, [90, null, null, null, 87, null]],
])('a history %s', (_, weekNumber, weights) => {
  const rows = history({ 3: [87, '03-27T10'] }).map((row) => ({ ...row, weekNumber }));
  expect(slotsOf(rows).map(({ weight }) => weight)).toEqual(weights);
});

test.each<[string, (number | null)[], number[]]>([
  ['falling', [95, 88, 87, 86.5], [85.75, 85, 84.25, 83.5]],
  ['level', [86.1, 86.1, 86.1], [86.1, 86.1, 86.1, 86.1]],
  ['rising', [86, 86.5, 87], []],
  ['with a missed week', [null, 87, 86.2], []],
  ['of one week', [87], []],
  ['pregnant', [88, 87], []],
  ['switched off', [88, 87], []],
])('a trend, %s', (name, weights, predicted) => {
  const market = jest.replaceProperty(
    marketConfig as { disableProgressChartPredictions: boolean },
    'disableProgressChartPredictions',
    name === 'switched off',
  );
  const slots = weights.map((weight) => ({ ...DEFAULT_OBJECT, weight, startOfUserWeekUtc: startDateUTC }));
  const { weighIns } = addPredictedWeighIns(slots, name === 'pregnant');
  market.restore();
  expect(weighIns.slice(slots.length).map(({ weight }) => weight)).toEqual(predicted);
});

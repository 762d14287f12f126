import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInScreen } from '@tests/harness';
import type { DayTotals } from '@/common/diary/records';
import { tell } from '@/navigation/layer';
import { colors } from '@/ui/theme/colors';
import { convertBonavitsTotalsToSegments } from './bonavits';
import { createRoundelConfigs } from './createRoundelConfigs';
import { DailyOverviewRoundels } from './DailyOverviewRoundels';

jest.mock('./LazyRing', () => jest.requireActual('./Ring'));

const day: DayTotals = {
  date: '2024-06-03',
  totalZetsForDay: 12,
  totalAvailableZets: 15,
  totalZetsStringRepresentation: '12',
  allowedBonavitTotal: 2,
  totalBonavitAForDay: 0,
  totalBonavitBForDay: 0,
  totalBonavitCForDay: 0,
};
const activity = { completedDailyActivityMins: 0, plannedDailyActivityMins: 0 };

const [blue, orange, banana] = [colors.blue400, colors.orange400, colors.banana400];
test.each<[string, number, [number, number, number], [string, number][], number]>([
  [
    'a half portion fills half a segment',
    3,
    [0.5, 0.5, 0],
    [
      [blue, 0.5],
      [orange, 0.5],
    ],
    1,
  ],
  [
    'what exceeds the allowance is left out',
    2,
    [1.5, 1, 0],
    [
      [blue, 1],
      [blue, 0.5],
    ],
    0,
  ],
  [
    'kinds keep their order',
    3,
    [1, 1, 1],
    [
      [blue, 1],
      [orange, 1],
      [banana, 1],
    ],
    0,
  ],
  ['nothing is allowed', 0, [1, 0, 0], [], 0],
])('%s', (_name, allowed, [a, b, c], filled, empty) => {
  const totals = { totalBonavitAForDay: a, totalBonavitBForDay: b, totalBonavitCForDay: c };
  expect(convertBonavitsTotalsToSegments(totals, allowed)).toEqual([
    ...filled.map(([color, fraction]) => ({ color, fraction })),
    ...Array(empty).fill(undefined),
  ]);
});

const show = (totals: Partial<DayTotals>, minutes: Partial<typeof activity> = {}) => {
  const onRoundelPress = jest.fn();
  const row = (foodTotals: DayTotals) => (
    <DailyOverviewRoundels
      foodTotals={foodTotals}
      activityTotals={{ ...activity, ...minutes }}
      onRoundelPress={onRoundelPress}
    />
  );
  const { rerender } = renderInScreen(row({ ...day, ...totals }));
  return { onRoundelPress, change: (next: Partial<DayTotals>) => rerender(row({ ...day, ...next })) };
};

test.each<[string, Partial<DayTotals>, Partial<typeof activity>]>([
  ['0 out of 2 Bonavits used. Find out more about Bonavits', {}, {}],
  ['Find out more about Bonavits', { allowedBonavitTotal: undefined }, {}],
  [
    '2.5 out of 2 Bonavits used. 1.5 used for Calcium and 1 used for Fibre. Find out more about Bonavits',
    { totalBonavitAForDay: 1.5, totalBonavitBForDay: 1 },
    {},
  ],
  [
    '3 out of 3 Bonavits used. 1 used for Calcium, 1 used for Fibre and 1 used for Healthy Fats. Find out more about Bonavits',
    { allowedBonavitTotal: 3, totalBonavitAForDay: 1, totalBonavitBForDay: 1, totalBonavitCForDay: 1 },
    {},
  ],
  ['12 out of 0 kivos used today. Find out more about Kivos', { totalAvailableZets: 0 }, {}],
  ['1 minute of activity planned today. Find out more about Activity', {}, { plannedDailyActivityMins: 1 }],
])('says "%s"', (label, totals, minutes) => {
  show(totals, minutes);
  expect(screen.getByRole('button', { name: label })).toBeTruthy();
});

test('a ring fills with the share that is used', () => {
  const minutes = { completedDailyActivityMins: 10, plannedDailyActivityMins: 40 };
  expect(createRoundelConfigs(day, minutes).map(({ percentage }) => percentage)).toEqual([12 / 15, 10 / 40]);
});

test('without an allowance there is no share, and no figure', () => {
  show({ totalAvailableZets: 0 });
  expect(screen.queryByTestId('ZetRoundel')).toBeNull();
});

test('a change made under another screen waits until the row is seen again', () => {
  jest.useFakeTimers();
  const settle = () => act(() => jest.runOnlyPendingTimers());
  const planner = { routeKey: '', componentId: 'planner' };
  const { change } = show({});
  act(() => tell(planner, false));
  change({ totalZetsForDay: 14, totalZetsStringRepresentation: '14' });
  settle();
  expect(screen.getByText('12')).toBeTruthy();
  act(() => tell(planner, true));
  settle();
  settle();
  expect(screen.getByText('14')).toBeTruthy();
  jest.useRealTimers();
});

test('a press tells what the explainer needs', () => {
  const { onRoundelPress } = show({ totalBonavitAForDay: 1.5 });
  fireEvent.press(screen.getByRole('button', { name: /Bonavits/ }));
  expect(onRoundelPress).toHaveBeenCalledWith('bonavits', colors.brandRed, expect.anything(), '1½', 2);
});

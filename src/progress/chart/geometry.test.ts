import { UnitSystem } from '@/config/unitSystem';
import { getXAxisData } from './dateAxis';
import { calculatePoints, frameSlots } from './geometry';
import { place } from './graph/placement';
import { measureChart } from './measures';
import { DEFAULT_OBJECT } from './slots';
import { getYAxisData } from './weightAxis';

const { METRIC, IMPERIAL } = UnitSystem;

const slotsOf = (...weights: (number | null)[]) =>
  weights.map((weight, weekNumber) => ({
    ...DEFAULT_OBJECT,
    weight,
    weekNumber,
    startOfUserWeekUtc: '2024-03-06T00:00:00Z',
  }));

test.each([
  [[80, 0, null], 'kilograms', '81.5 81 80.5 80 79.5 79 78.5'],
  [[80.2, 84.1], 'kilograms', '85 84 83 82 81 80 79'],
  [[70, 95], 'kilograms', '97 92 87 82 77 72 67'],
  [[80, 84], 'pounds', '187 185 183 181 179 177 175'],
  [[90, 95], 'stones', '14.12 14.10 14.8 14.6 14.4 14.2 14'],
  [[80, 90], 'stones', '14.7 14 13.7 13 12.7 12 11.7'],
  [[80, 100], 'stones', '17 16 15 14 13 12 11'],
  [[0, null], 'stones', ''],
])('the axis for %j kg in %s reads %s', (weights, unit, labels) => {
  const { data } = getYAxisData(weights, unit === 'kilograms' ? METRIC : IMPERIAL, unit !== 'pounds');
  expect(data.map(({ label }) => label).join(' ')).toBe(labels);
});

test('dates are Mondays, and the first of a month names it', () => {
  const labels = getXAxisData(frameSlots(slotsOf(90))).map(({ label }) => label);
  expect(labels).toEqual(['5 Feb', '12', '19', '26', '4 Mar', '11', '18', '25', '1 Apr']);
});

describe('heights', () => {
  const measures = measureChart(667 - 24, 375);
  const axisHeight = measures.canvasHeight - 8;
  const weights = { initialWeight: 90, targetWeight: 80, deklaWeight: null };

  test('a flag lies where a dot of its weight does; without weights in view the start is in the middle', () => {
    const slots = slotsOf(90, 80, ...Array(12).fill(null));
    const { points, flags } = calculatePoints(slots, 0, IMPERIAL, true, weights, measures);
    expect(flags).toEqual({ initialWeight: points[4]?.y, target: points[5]?.y, dekla: null });
    expect(calculatePoints(slots, 6, METRIC, true, weights, measures).flags.initialWeight).toBe(
      axisHeight / 2,
    );
  });

  test('without a start weight, weeks without a weight keep the labels of the others', () => {
    const slots = slotsOf(90, 80, ...Array(12).fill(null));
    const labelsFrom = (index: number) =>
      calculatePoints(slots, index, METRIC, true, {}, measures).yLabels.map(({ label }) => label);
    expect(labelsFrom(6)).toEqual(labelsFrom(0));
  });

  test('a week above the top label stays inside the margin', () => {
    const { points } = calculatePoints(slotsOf(98.5, 104.3), 0, IMPERIAL, true, weights, measures);
    expect(points[5]?.y).toBeGreaterThan(axisHeight);
    expect(points[5]?.y).toBeLessThan(axisHeight + measures.canvasPaddingTop);
  });
});

test.each([
  ['opens on the newest week', { index: 23 }, 28, 10, false, [18, 5]],
  ['leaves room for predictions', { index: 23 }, 32, 10, true, [22, 1]],
  ['has too few weeks to scroll', { index: 4 }, 9, 11, false, [0, 4]],
  ['is narrow', { index: 23 }, 28, 4, false, [21, 2]],
  ['keeps the line’s column', { index: 12, column: 7 }, 28, 10, false, [5, 7]],
  ['is turned upright', { index: 12, column: 7 }, 28, 5, false, [8, 4]],
  ['moves the line at the start', { index: 4, column: 7 }, 28, 10, false, [0, 4]],
])('the chart %s', (_, selection, framedCount, columns, hasPredictions, [scrollXIndex, selectionPos]) => {
  expect(place(selection, framedCount, columns, hasPredictions)).toEqual({ scrollXIndex, selectionPos });
});

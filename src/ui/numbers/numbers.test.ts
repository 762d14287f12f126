import { UnitSystem } from '@/config/unitSystem';
import { countBits, decodeBitwiseValue, decomposeFiltersToArrays } from './bitwiseFilterHelpers';
import { formatLargeNumbers } from './formatLargeNumbers';
import { getWeightValue, type WeightValueOptions } from './getWeightValue';
import { roundNumberToOneDecimal, roundNumberToTwoDecimals } from './rounding';

test.each<[WeightValueOptions, string, string]>([
  [{ weight: 80.254, weightUnit: UnitSystem.METRIC, imperialWeightUseStones: true }, '80.25 kgs', '80.25'],
  [{ weight: 80 }, '12st 8.5lbs', '12 8.5'],
  [{ weight: 80, multiLine: true }, '12st\n8.5lbs', '12 8.5'],
  [{ weight: 63.5 }, '10st', '10'],
  [{ weight: 3.2, multiLine: true }, '7\nlbs', '7'],
  [{ weight: 0.5 }, '1lb', '1'],
  [{ weight: 0.5, imperialWeightUseStones: false }, '1.1 lbs', '1.1'],
  [{ weight: 13.8, convertWeight: false }, '1st', '1'],
  [{ weight: 13.7, convertWeight: false }, '13.5lbs', '13.5'],
  [{ weight: 0 }, '0st', '0'],
  [{ weight: 0.1 }, '', '0'],
  [{ weight: undefined }, '', '0'],
])('the weight %j reads %j, or %j without units', (options, text, number) => {
  expect(getWeightValue(options)).toBe(text);
  expect(getWeightValue({ ...options, numberOnly: true })).toBe(number);
});

test.each([
  [Number.NaN, 0, '0'],
  [999.9, 0, '999'],
  [1000, 0, '1K'],
  [1590, 1, '1.5K'],
  [999_999, 0, '999K'],
  [1_234_567, 0, '1M'],
  [1e12, 0, undefined],
])('the count %d with %d decimals reads %s', (count, digits, text) => {
  expect(formatLargeNumbers(count, digits)).toBe(text);
});

test('halves are rounded upward, and what is no number is 0', () => {
  expect([0.05, -0.05, Number.NaN, null].map(roundNumberToOneDecimal)).toEqual([0.1, 0, 0, 0]);
  expect([1.005, 80.256].map(roundNumberToTwoDecimals)).toEqual([1, 80.26]);
});

test('masks are read over their whole width, and what is no mask has no bits', () => {
  expect([4095, 2 ** 31, 2 ** 40 + 1, 5.9, '5', 'x', true, null].map(countBits)).toEqual([
    12, 1, 2, 2, 2, 0, 0, 0,
  ]);
  expect(decodeBitwiseValue(13, { 1: 'A', 2: 'B', 4: 'C', 5: 'D' })).toEqual(['A', 'C']);
  expect(decomposeFiltersToArrays({ kind: 0, level: 2 ** 40 + 4 })).toEqual({
    kind: [],
    level: [4, 2 ** 40],
  });
});

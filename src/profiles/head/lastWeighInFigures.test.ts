import { lastWeighInFigures } from './lastWeighInFigures';

const week = (weekNumber: number, weight: number | null, emotion: number | null = 0) => ({
  id: weekNumber,
  weekNumber,
  weight,
  emotion,
  weighingDateUTC: '2026-03-09T12:00:00Z',
});

test.each([
  ['no weigh-in', [], undefined],
  ['no mood', [week(1, 89, null)], undefined],
  ['no date', [{ ...week(1, 89), weighingDateUTC: undefined }], undefined],
  ['an unknown mood', [week(1, 89, 5)], undefined],
  ['the first, against the start weight', [week(1, 89)], 1],
  ['no change', [week(2, 89), week(1, 89)], 0],
  ['a gain, in any order', [week(1, 89), week(2, 90.234)], -1.23],
  ['after a skipped week', [week(3, 87), week(2, null), week(1, 89)], 2],
])('%s', (_name, weighIns, lostWeight) => {
  expect(lastWeighInFigures(weighIns, 90)?.lostWeight).toBe(lostWeight);
});

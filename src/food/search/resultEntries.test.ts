import { withEstimatorOffers } from './resultEntries';

test.each([
  [0, [0]],
  [9, [9]],
  [10, [10]],
  [25, [10]],
  [26, [10, 27]],
  [40, [10, 41]],
  [55, [10, 41]],
  [60, [10, 41, 62]],
  [86, [10, 41, 72, 89]],
])('%i results have offers at the places %p', (count, expected) => {
  const results = Array.from({ length: count }, (_, id) => ({ type: 'searchFood' as const, id }));
  const entries = withEstimatorOffers(results);
  expect(entries.flatMap((entry, index) => ('cta' in entry ? [index] : []))).toEqual(expected);
  expect(entries.filter((entry) => !('cta' in entry))).toEqual(results);
});

import { checkZetLimit } from './zetAllowance';

test.each([
  [14, 'unmarked', 'added', undefined],
  [15, 'unmarked', 'added', 'warn'],
  [16, 'unmarked', 'added', 'warn'],
  [16, 'unmarked', 'nothing added', undefined],
  [16, 'marked', 'added', undefined],
  [14, 'marked', 'nothing added', 'unmark'],
])('%p of 15 Zets, date %s, %s: %s', (totalZetsForDay, mark, added, step) =>
  expect(
    checkZetLimit({ totalZetsForDay, totalAvailableZets: 15 }, mark === 'marked', added === 'added'),
  ).toBe(step),
);

/*
 * Checks the step and button rules on plain objects, without rendering anything. The four sample
 * items cover both ways of stepping: quarters up to one portion for the ordinary food, and a half
 * followed by whole portions for the three under Bonavit rules. Later tests add amounts between
 * the steps, a cap set by the day, and free items.
 */
import { isFree } from '@/common/diary/indicators/ZetStrings';
import type { DetailItem } from '../detailItem';
import { nextPortion, shouldDisableDecreasePortion, shouldDisableIncreasePortion } from './portionRules';

const ordinary: DetailItem = { zetValue: 2 };
const foundBonavit: DetailItem = { zetValue: 6, isBonavitA: true };
/** Codes come as texts, too. */
const plannedBonavit: DetailItem = { planDate: '2024-06-03', vittaraCategory: '1', zetValue: 6 };
const plannedAsZets: DetailItem = {
  planDate: '2024-06-03',
  vittaraCategory: '3',
  couldBeABonavitB: true,
  zetValue: 6,
};
const capped = (most: number) => ({
  isBonavit: true,
  portionUsed: 1,
  totalPortionSizeAllowed: 3,
  maxPortionSizeAllowedForUpdate: most,
});

test.each([
  ['an ordinary food', ordinary, [0.25, 0.5, 0.75, 1, 2, 3]],
  ['a Bonavit that was found', foundBonavit, [0.5, 1, 2, 3]],
  ['a planned Bonavit', plannedBonavit, [0.5, 1, 2, 3]],
  ['a Bonavit planned as Zets', plannedAsZets, [0.5, 1, 2, 3]],
])('%s steps up and down the same portions, and ends at the least', (_name, item, steps) => {
  for (const [index, portion] of steps.entries()) {
    const above = steps[index + 1];
    const below = steps[index - 1];
    // The guards leave out the ends of the list, where there is no neighbour to compare with.
    if (above) expect(nextPortion(item, portion, true)).toBe(above);
    if (below) expect(nextPortion(item, portion, false)).toBe(below);
    expect(shouldDisableDecreasePortion(item, portion)).toBe(below === undefined);
    expect(shouldDisableIncreasePortion(item, portion)).toBe(false);
  }
});

// The Bonavit row moves by a whole portion from where it stands, 1.5 to 2.5 or 0.5, while an
// ordinary 1.5 is rounded to 2 or 1. At 0.1 even a step down gives 0.25, the minimum.
test.each([
  // item, portion, up, down
  [ordinary, 1.5, 2, 1],
  [ordinary, 1 / 3, 0.5, 0.25],
  [ordinary, 0.1, 0.25, 0.25],
  [plannedBonavit, 1.5, 2.5, 0.5],
])('an amount between the steps: %o at %d', (item, portion, up, down) => {
  expect(nextPortion(item, portion, true)).toBe(up);
  expect(nextPortion(item, portion, false)).toBe(down);
});

test('a planned Bonavit never passes what the day allows; 0 allows everything', () => {
  // Without the cap, 1.5 would go to 2.5.
  expect(nextPortion(plannedBonavit, 1.5, true, capped(2))).toBe(2);
  expect(shouldDisableIncreasePortion(plannedBonavit, 1, capped(2))).toBe(false);
  expect(shouldDisableIncreasePortion(plannedBonavit, 2, capped(2))).toBe(true);
  expect(shouldDisableIncreasePortion(plannedBonavit, 9, capped(0))).toBe(false);
  // The cap of 2 is ignored here, because an item planned as Zets is not a planned Bonavit.
  expect(shouldDisableIncreasePortion(plannedAsZets, 9, capped(2))).toBe(false);
});

test.each([
  [{ zetString: 'FREE' }, true],
  [{ zets: 0 }, true],
  [{ zetString: '1' }, false],
  [{}, false],
])('free or not: %o', (item, expected) => {
  expect(isFree(item)).toBe(expected);
  expect(shouldDisableIncreasePortion(item, 1)).toBe(expected);
  expect(shouldDisableDecreasePortion(item, 1)).toBe(expected);
});

/*
 * Decides how far one press moves a portion and when a press is no longer possible. Three tests on
 * the item, combined in shouldUseBonavitRules, choose between quarter steps and Bonavit steps, and
 * with them the minimum. The day's cap is narrower: it applies to planned Bonavits alone. All of
 * it is pure calculation, so callers keep the portion and pass it in each time.
 */
import type { HealthyPortion } from '@/common/diary/bonavitChecks';
import { isFree } from '@/common/diary/indicators/ZetStrings';
import { BONAVIT_CATEGORIES, VittaraCategory } from '@/common/diary/records';
import type { DetailItem } from '../detailItem';

export const PORTION_LIMITS = { MINIMUM_PORTION: 0.25, MINIMUM_BX_PORTION: 0.5 } as const;

export const isBonavit = ({ isBonavitA, isBonavitB, isBonavitC }: DetailItem): boolean =>
  Boolean(isBonavitA || isBonavitB || isBonavitC);

export const couldBeBonavit = (
  food: Pick<DetailItem, 'couldBeABonavitA' | 'couldBeABonavitB' | 'couldBeABonavitC'>,
): boolean => Boolean(food.couldBeABonavitA || food.couldBeABonavitB || food.couldBeABonavitC);

/**
 * A category may be text, so '1' is made a number before the lookup; without a planDate the answer
 * is false whatever the category.
 */
export const isPlannedBonavit = ({ planDate, vittaraCategory }: DetailItem): boolean =>
  Boolean(planDate) && BONAVIT_CATEGORIES.includes(Number(vittaraCategory));

/** A planned Bonavit that was counted as Zets keeps its steps. */
const isPlannedAsZets = (item: DetailItem) =>
  Boolean(item.planDate) && Number(item.vittaraCategory) === VittaraCategory.ZETS && couldBeBonavit(item);

export const shouldUseBonavitRules = (item: DetailItem): boolean =>
  isBonavit(item) || isPlannedBonavit(item) || isPlannedAsZets(item);

export const getMinimumPortion = (item: DetailItem): number =>
  shouldUseBonavitRules(item) ? PORTION_LIMITS.MINIMUM_BX_PORTION : PORTION_LIMITS.MINIMUM_PORTION;

/** The most a planned Bonavit may be raised to; the service says 0 where there is no such limit. */
const largestPortion = (item: DetailItem, limits?: HealthyPortion): number =>
  (isPlannedBonavit(item) && limits?.maxPortionSizeAllowedForUpdate) || Number.POSITIVE_INFINITY;

export const shouldDisableDecreasePortion = (item: DetailItem, portion: number): boolean =>
  isFree(item) || portion <= getMinimumPortion(item);

export const shouldDisableIncreasePortion = (
  item: DetailItem,
  portion: number,
  limits?: HealthyPortion,
): boolean => isFree(item) || portion >= largestPortion(item, limits);

/**
 * Must stay in ascending order: find takes the first larger step and findLast the last smaller
 * one.
 */
const quarters = [0.25, 0.5, 0.75, 1];

/** Quarters up to one portion, then whole ones; an amount in between goes to its neighbour. */
export const stepPortion = (portion: number, isUp: boolean): number => {
  // 0.3 goes to 0.5; past the quarters, 1.5 goes to 1 + 1 = 2.
  if (isUp) return quarters.find((step) => step > portion) ?? Math.floor(portion) + 1;
  // 2.5 goes to 3 - 1 = 2, and 2 goes to 1.
  if (portion > 1) return Math.ceil(portion) - 1;
  return quarters.findLast((step) => step < portion) ?? PORTION_LIMITS.MINIMUM_PORTION;
};

const stepBonavit = (portion: number, isUp: boolean): number => {
  // A half goes to 1 rather than 1.5, which puts the portion on whole numbers from there on.
  if (isUp) return portion === 0.5 ? 1 : portion + 1;
  return portion <= 1 ? PORTION_LIMITS.MINIMUM_BX_PORTION : portion - 1;
};

export const nextPortion = (
  item: DetailItem,
  portion: number,
  isUp: boolean,
  limits?: HealthyPortion,
): number => {
  const step = shouldUseBonavitRules(item) ? stepBonavit : stepPortion;
  const next = step(portion, isUp);
  // The cap holds on the way up only, so a portion of 3 under a cap of 2 can still step down.
  return isUp ? Math.min(next, largestPortion(item, limits)) : next;
};

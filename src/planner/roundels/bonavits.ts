/*
 * Turns a day's three Bonavit totals into ring segments, a breakdown by type and an overall
 * amount. The segments and the breakdown both build on `kindsOf`, so they share its order of A, B,
 * C.
 */
import { portionsToFraction } from '@/common/diary/indicators/portionsToFraction';
import type { DayTotals } from '@/common/diary/records';
import { appTheme } from '@/ui/theme/appTheme';
import type { SegmentSpec } from './SegmentedRoundel';

const { colors } = appTheme;

type BonavitTotals = Pick<DayTotals, 'totalBonavitAForDay' | 'totalBonavitBForDay' | 'totalBonavitCForDay'>;

const BONAVIT_TYPE_NAMES = { A: 'Calcium', B: 'Fibre', C: 'Healthy Fats' };
const BONAVIT_COLORS = { A: colors.blue400, B: colors.orange400, C: colors.banana400 };

const kindsOf = (totals: BonavitTotals) =>
  (['A', 'B', 'C'] as const).map((kind) => ({
    type: BONAVIT_TYPE_NAMES[kind],
    color: BONAVIT_COLORS[kind],
    used: totals[`totalBonavit${kind}ForDay`],
  }));

/** Every portion takes a segment of its own; what exceeds the allowance isn't drawn. */
export const convertBonavitsTotalsToSegments = (
  totals: BonavitTotals,
  allowed: number,
): (SegmentSpec | undefined)[] => {
  // A used amount of 2.5 becomes three portions with fractions 1, 1 and 0.5. A negative amount
  // counts as 0 and adds none.
  const portions = kindsOf(totals).flatMap(({ color, used }) =>
    Array.from({ length: Math.ceil(Math.max(0, used)) }, (_, index) => ({
      color,
      fraction: Math.min(used - index, 1),
    })),
  );
  // The allowance sets the length: with 3 allowed and 2 portions, the last slot is undefined and
  // stays empty. When there are too many portions the later kinds are cut first, and an allowance
  // of 2.5 still gets 3 slots.
  return Array.from({ length: Math.ceil(allowed) }, (_, index) => portions[index]);
};

/**
 * Kinds with nothing used are left out, so the result can be empty.
 */
export const getBonavitsBreakdown = (totals: BonavitTotals): { type: string; used: number }[] =>
  kindsOf(totals)
    .filter(({ used }) => used > 0)
    .map(({ type, used }) => ({ type, used }));

export const getTotalBonavitsUsed = (totals: BonavitTotals): number =>
  totals.totalBonavitAForDay + totals.totalBonavitBForDay + totals.totalBonavitCForDay;

export const getTotalBonavitsUsedAsFraction = (totals: BonavitTotals): string =>
  portionsToFraction(getTotalBonavitsUsed(totals));

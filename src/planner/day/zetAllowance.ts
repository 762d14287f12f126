import type { DayTotals } from '@/common/diary/records';

type Allowance = Pick<DayTotals, 'totalZetsForDay' | 'totalAvailableZets'>;

export const isAllowanceReached = ({ totalZetsForDay, totalAvailableZets }: Allowance): boolean =>
  totalZetsForDay >= totalAvailableZets;

/**
 * The member is warned once per date, and only after adding or changing something; a date that falls below
 * its allowance again can be warned about anew.
 */
export const checkZetLimit = (
  totals: Allowance,
  isDateMarked: boolean,
  itemAdded: boolean,
): 'warn' | 'unmark' | undefined => {
  if (!isAllowanceReached(totals)) return isDateMarked ? 'unmark' : undefined;
  return itemAdded && !isDateMarked ? 'warn' : undefined;
};

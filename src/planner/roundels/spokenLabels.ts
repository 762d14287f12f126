/*
 * Composes the texts that screen readers speak for the rings, by joining catalogue messages into
 * sentences. Amounts come from the Bonavit helpers or from a ring's config.
 */
import type { DayTotals } from '@/common/diary/records';
import { getMessage } from '@/messages/catalogue';
import { getBonavitsBreakdown, getTotalBonavitsUsed } from './bonavits';
import type { RoundelConfig } from './createRoundelConfigs';

const sentences = (...parts: string[]) => parts.join('. ');

export const getBonavitsAccessibilityLabel = (totals: DayTotals): string => {
  const more = getMessage('dailyOverviewRoundels.bonavitsButtonLabel');
  // Without an allowance there is no "used of allowed" to speak, so just the button's own message
  // remains.
  if (totals.allowedBonavitTotal === undefined) return more;
  const head = getMessage('dailyOverviewRoundels.bonavitsAccessibility', {
    USED: getTotalBonavitsUsed(totals),
    ALLOWED: totals.allowedBonavitTotal,
  });
  const kinds = getBonavitsBreakdown(totals).map(({ type, used }) =>
    getMessage('dailyOverviewRoundels.bonavitTypeUsedFor', { AMOUNT: used, TYPE: type }),
  );
  // Taking the last kind off lets "and" go before it: three kinds read "x, y and z", and one
  // stands alone. With none, `last` is undefined and the breakdown is skipped below.
  const last = kinds.pop();
  const breakdown = kinds.length > 0 ? `${kinds.join(', ')} and ${last}` : last;
  return breakdown ? sentences(head, breakdown, more) : sentences(head, more);
};

const getRoundelAccessibilityLabel = ({ used, allowed, localeId }: RoundelConfig) =>
  getMessage('dailyOverviewRoundels.roundelAccessibility', { USED: used, ALLOWED: allowed, ID: localeId });

const getActivityAccessibilityLabel = (minutes: number) =>
  getMessage('dailyOverviewRoundels.activityAccessibility', {
    ACTIVITY: minutes,
    MINUTE: getMessage(minutes === 1 ? 'dailyOverviewRoundels.minute' : 'dailyOverviewRoundels.minutes'),
  });

/**
 * For activity, `allowed` holds the planned minutes, so the label speaks the plan and not what is
 * completed.
 */
export const getAccessibilityLabel = (config: RoundelConfig): string =>
  sentences(
    config.localeId === 'activity'
      ? getActivityAccessibilityLabel(config.allowed)
      : getRoundelAccessibilityLabel(config),
    getMessage(`dailyOverviewRoundels.${config.localeId}ButtonLabel`),
  );

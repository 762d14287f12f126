import { useEffect, useState } from 'react';
import type { DayTotals } from '@/common/diary/records';
import { useIsInView } from '@/navigation/appearance';

export type RoundelTotals = {
  foodTotals: DayTotals;
  activityTotals: { completedDailyActivityMins: number; plannedDailyActivityMins: number };
};

/**
 * The totals to draw. A burst of changes arrives as one, and a change made under another screen waits
 * until the member can see it play.
 */
export const useTotalsInView = ({ foodTotals, activityTotals }: RoundelTotals) => {
  const [drawn, setDrawn] = useState<RoundelTotals>({ foodTotals, activityTotals });
  const isInView = useIsInView();
  useEffect(() => {
    if (!isInView) return;
    let frame = 0;
    const timer = setTimeout(() => {
      frame = requestAnimationFrame(() => setDrawn({ foodTotals, activityTotals }));
    }, 0);
    return () => {
      clearTimeout(timer);
      cancelAnimationFrame(frame);
    };
  }, [foodTotals, activityTotals, isInView]);
  return drawn;
};

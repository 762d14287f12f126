import { useEffect, useState } from 'react';
import { navigation } from '../../platform/navigation/layer';
import type { DayTotals } from '../records';

export type RoundelTotals = {
  foodTotals: DayTotals;
  activityTotals: { completedDailyActivityMins: number; plannedDailyActivityMins: number };
};

const useIsInView = (componentId: string): boolean => {
  const [isInView, setIsInView] = useState(true);
  useEffect(() => {
    const follow = (event: 'appear' | 'disappear') =>
      navigation.on(event, (screen) => {
        if (screen.componentId === componentId) setIsInView(event === 'appear');
      });
    const subscriptions = [follow('appear'), follow('disappear')];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [componentId]);
  return isInView;
};

/**
 * The totals to draw. A burst of changes arrives as one, and a change made under another screen waits
 * until the member can see it play.
 */
export const useTotalsInView = ({ foodTotals, activityTotals }: RoundelTotals, componentId: string) => {
  const [drawn, setDrawn] = useState<RoundelTotals>({ foodTotals, activityTotals });
  const isInView = useIsInView(componentId);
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

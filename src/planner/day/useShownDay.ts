import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { today } from '@/common/diary/dates';
import { loadDay } from '@/common/diary/dayChanges';
import { dayTotalsSelector } from '@/common/diary/daySelectors';
import { activeDateOf, updateActiveDate } from '@/common/diary/plannerActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { type Load, useLoad } from '@/ui/loading/useLoad';

/** The day that the planner shows: today at first, then whichever is chosen, here or on another screen. */
export const useShownDay = () => {
  const dispatch = useAppDispatch();
  const activeDay = useAppSelector(activeDateOf);
  const hasTotals = useAppSelector((state) => Boolean(dayTotalsSelector(state)));

  // The date of the last run is still in the store.
  const [isOpen, setIsOpen] = useState(false);
  useLayoutEffect(() => {
    dispatch(updateActiveDate(today()));
    setIsOpen(true);
  }, [dispatch]);

  const load = useLoad(() => loadDay(activeDay), [activeDay], { when: isOpen });
  // A day that couldn't be read again after a change has lost its totals.
  const hasLostTotals = load.status === 'loaded' && !hasTotals;
  const dayLoad: Load = hasLostTotals ? { ...load, status: 'failed' } : load;

  const isConnected = useAppSelector(({ network }) => network.isConnected);
  const catchUp = useEffectEvent(() => {
    if (hasLostTotals) load.retry();
  });
  useEffect(() => {
    if (isConnected) catchUp();
  }, [isConnected]);

  // Chosen again, the shown date is read anew.
  const selectDay = (date: string) =>
    date === activeDay ? load.refresh() : void dispatch(updateActiveDate(date));
  return { activeDay, dayLoad, selectDay };
};

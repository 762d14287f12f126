import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { userProfileSelector } from '@/auth/profile/profileSelectors';
import { today } from '@/common/diary/dates';
import { removeItem, removeItems, resetDay, showDay, switchPlanType } from '@/common/diary/dayChanges';
import {
  daySelector,
  dayTotalsSelector,
  plannedAndCompletedActivitiesSelector,
} from '@/common/diary/daySelectors';
import { dayRowsSelector, mealSectionsSelector } from '@/common/diary/mealSections';
import { GET_PLANNED_DAY_FOOD_STATS } from '@/common/diary/plannedDayActions';
import {
  removeMaxZetModal,
  updateActiveMealCategory,
  updateItemAdded,
  updateMaxZetModal,
} from '@/common/diary/plannerActions';
import type { DayTotals, MealCategory, PlannedItem } from '@/common/diary/records';
import { reportAs } from '@/platform/reporting/reportAs';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { makeIsLoadingSelector } from '@/store/slices/async';
import type { RootState } from '@/store/types';
import { whenNetworkReachable } from '@/ui/network/whenNetworkReachable';
import { DailyOverview } from './DailyOverview';

/** The day's figures without the marks that every answer carries anew. */
const figuresSelector = (state: RootState) => {
  const totals = dayTotalsSelector(state) as
    | (DayTotals & { _updated?: number; _source?: unknown })
    | undefined;
  if (!totals) return undefined;
  const { _updated, _source, ...figures } = totals;
  return figures;
};

const noCategories = {};
const isLoadingSelector = makeIsLoadingSelector(GET_PLANNED_DAY_FOOD_STATS);

export const DailyOverviewContainer = () => {
  const dispatch = useAppDispatch();
  const isConnected = useAppSelector(({ network }) => network.isConnected);
  const activeDay = useAppSelector(({ planner }) => planner.activePlannedDay) ?? today();
  const mealCategories = (useAppSelector(({ entities }) => entities.mealCategory) ?? noCategories) as Record<
    string,
    MealCategory
  >;
  const [failedDay, setFailedDay] = useState<string>();
  const requestedDay = useRef(activeDay);

  const selectDay = async (date: string) => {
    requestedDay.current = date;
    setFailedDay(undefined);
    const isShown = await dispatch(showDay(date));
    if (!isShown) setFailedDay(date);
  };

  const openToday = useEffectEvent(() => {
    whenNetworkReachable(isConnected, () => selectDay(today())).catch(reportAs('Error opening the day'));
  });
  useEffect(() => openToday(), []);

  // Other screens change the date, too, and may have failed to load it.
  const isMissing = useAppSelector((state) => !dayTotalsSelector(state));
  const isLoading = useAppSelector(isLoadingSelector);
  const loadChosenElsewhere = useEffectEvent((date: string) => {
    if (requestedDay.current !== date) void selectDay(date);
  });
  useEffect(() => {
    if (isMissing && !isLoading) loadChosenElsewhere(activeDay);
  }, [isMissing, isLoading, activeDay]);

  const remove = useCallback(
    (item: PlannedItem, date: string) => dispatch(removeItem(item, date)),
    [dispatch],
  );

  return (
    <DailyOverview
      activeDay={activeDay}
      day={useAppSelector(daySelector)}
      dayTotal={useAppSelector(dayTotalsSelector)}
      foodTotals={useAppSelector(figuresSelector, shallowEqual)}
      activityTotals={useAppSelector(plannedAndCompletedActivitiesSelector, shallowEqual)}
      items={useAppSelector(dayRowsSelector)}
      sections={useAppSelector(mealSectionsSelector)}
      mealCategories={mealCategories}
      maxZetWarnings={useAppSelector(({ planner }) => planner.maxZetWarnings)}
      itemAdded={useAppSelector(({ planner }) => planner.itemAdded)}
      isConnected={isConnected}
      hasLoadFailed={failedDay === activeDay}
      isBreastfeeding={useAppSelector(userProfileSelector)?.isBreastfeeding === true}
      connectedWearable={useAppSelector(({ wearables }) => wearables.connectedDevice?.deviceName)}
      selectDay={selectDay}
      updateActiveMealCategory={(category) => dispatch(updateActiveMealCategory(category))}
      resetItemAdded={() => dispatch(updateItemAdded(false))}
      updateMaxZetModal={(date) => dispatch(updateMaxZetModal(date))}
      removeMaxZetModal={(date) => dispatch(removeMaxZetModal(date))}
      removeItem={remove}
      removeItems={(ids) => dispatch(removeItems(ids))}
      resetDay={(dayId) => dispatch(resetDay(activeDay, dayId))}
      switchPlanType={() => dispatch(switchPlanType(activeDay))}
    />
  );
};

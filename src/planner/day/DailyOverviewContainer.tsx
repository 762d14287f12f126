import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { userProfileSelector } from '../../profiles/profileSelectors';
import { makeIsLoadingSelector } from '../../store/slices/async';
import type { AppDispatch, RootState } from '../../store/types';
import { whenNetworkReachable } from '../../ui/content/whenNetworkReachable';
import { today } from '../dates';
import { daySelector, dayTotalsSelector, plannedAndCompletedActivitiesSelector } from '../daySelectors';
import { dayRowsSelector, mealSectionsSelector } from '../meals/mealSections';
import { GET_PLANNED_DAY_FOOD_STATS } from '../plannedDayActions';
import {
  removeMaxZetModal,
  updateActiveMealCategory,
  updateItemAdded,
  updateMaxZetModal,
} from '../plannerActions';
import type { DayTotals, PlannedItem } from '../records';
import { DailyOverview } from './DailyOverview';
import { removeItem, removeItems, resetDay, showDay, switchPlanType } from './dayChanges';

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
  const dispatch = useDispatch<AppDispatch>();
  const isConnected = useSelector(({ network }: RootState) => network.isConnected);
  const activeDay = useSelector(({ planner }: RootState) => planner.activePlannedDay) ?? today();
  const mealCategories = useSelector(({ entities }: RootState) => entities.mealCategory) ?? noCategories;
  const [failedDay, setFailedDay] = useState<string>();
  const requestedDay = useRef(activeDay);

  const selectDay = async (date: string) => {
    requestedDay.current = date;
    setFailedDay(undefined);
    const isShown = await dispatch(showDay(date));
    if (!isShown) setFailedDay(date);
  };

  const openToday = useEffectEvent(() => {
    whenNetworkReachable(isConnected, () => selectDay(today()));
  });
  useEffect(() => openToday(), []);

  // Other screens change the date, too, and may have failed to load it.
  const isMissing = useSelector((state: RootState) => !dayTotalsSelector(state));
  const isLoading = useSelector(isLoadingSelector);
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
      day={useSelector(daySelector)}
      dayTotal={useSelector(dayTotalsSelector)}
      foodTotals={useSelector(figuresSelector, shallowEqual)}
      activityTotals={useSelector(plannedAndCompletedActivitiesSelector, shallowEqual)}
      items={useSelector(dayRowsSelector)}
      sections={useSelector(mealSectionsSelector)}
      mealCategories={mealCategories}
      maxZetWarnings={useSelector(({ planner }: RootState) => planner.maxZetWarnings)}
      itemAdded={useSelector(({ planner }: RootState) => planner.itemAdded)}
      isConnected={isConnected}
      hasLoadFailed={failedDay === activeDay}
      isBreastfeeding={useSelector(userProfileSelector)?.isBreastfeeding === true}
      connectedWearable={useSelector(({ wearables }: RootState) => wearables.connectedDevice?.deviceName)}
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

import { useCallback } from 'react';
import { shallowEqual } from 'react-redux';
import { userProfileSelector } from '@/auth/profile/profileSelectors';
import { removeItem, removeItems, resetDay, switchPlanType } from '@/common/diary/dayChanges';
import {
  daySelector,
  dayTotalsSelector,
  plannedAndCompletedActivitiesSelector,
} from '@/common/diary/daySelectors';
import { dayRowsSelector, mealSectionsSelector } from '@/common/diary/mealSections';
import {
  removeMaxZetModal,
  updateActiveMealCategory,
  updateItemAdded,
  updateMaxZetModal,
} from '@/common/diary/plannerActions';
import type { DayTotals, MealCategory, PlannedItem } from '@/common/diary/records';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/types';
import { useDayAwards } from '../awards/useDayAwards';
import { DailyOverview } from './DailyOverview';
import { useShownDay } from './useShownDay';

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

export const DailyOverviewContainer = () => {
  const dispatch = useAppDispatch();
  const { activeDay, dayLoad, selectDay } = useShownDay();
  const mealCategories = (useAppSelector(({ entities }) => entities.mealCategory) ?? noCategories) as Record<
    string,
    MealCategory
  >;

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
      dayLoad={dayLoad}
      awards={useDayAwards()}
      isBreastfeeding={useAppSelector(userProfileSelector)?.isBreastfeeding === true}
      connectedWearable={useAppSelector(({ wearables }) => wearables.connectedDevice?.deviceName)}
      selectDay={selectDay}
      updateActiveMealCategory={(category) => dispatch(updateActiveMealCategory(category))}
      resetItemAdded={() => dispatch(updateItemAdded(false))}
      updateMaxZetModal={(date) => dispatch(updateMaxZetModal(date))}
      removeMaxZetModal={(date) => dispatch(removeMaxZetModal(date))}
      removeItem={remove}
      removeItems={(ids) => dispatch(removeItems(ids, activeDay))}
      resetDay={(dayId) => dispatch(resetDay(activeDay, dayId))}
      switchPlanType={(isPX) => dispatch(switchPlanType(activeDay, isPX))}
    />
  );
};

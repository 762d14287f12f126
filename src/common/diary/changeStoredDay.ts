import { getEntity } from '@/store/entities/entitiesReducer';
import { type MergeFunction, setEntity } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';
import { dayFreshness } from './freshness';

/** Shows the member's own change at once; no answer to an earlier request undoes it. */
export const changeStoredDay =
  <Change>(date: string, change: Change, merge: MergeFunction<'plannedDay', Change>): AppThunk =>
  (dispatch, getState) => {
    dayFreshness.overtake(date);
    // A change alone makes no day.
    if (!getEntity(getState().entities, entityTypes.PLANNED_DAY, date)) return;
    dispatch(setEntity(entityTypes.PLANNED_DAY, date, change, merge));
  };

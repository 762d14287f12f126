import { type Entity, type Merge, setEntity } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';
import { dayFreshness } from './freshness';

/** Shows the member's own change at once; no answer to an earlier request undoes it. */
export const changeStoredDay =
  (date: string, change: Entity, merge: Merge): AppThunk =>
  (dispatch) => {
    dayFreshness.overtake(date);
    dispatch(setEntity(entityTypes.PLANNED_DAY, date, change, merge));
  };

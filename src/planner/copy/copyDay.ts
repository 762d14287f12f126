import { createPlannedDay, getPlannerDayFood, rereadDay } from '@/common/diary/plannedDayActions';
import { dateFormats } from '@/config/dateFormats';
import { dayjs } from '@/platform/dates';
import { debugLog } from '@/platform/reporting/debugLog';
import type { AppThunk } from '@/store/types';
import { tellFailure, tellSuccess } from '@/ui/banner/bannerActions';

const log = debugLog('calendarCopyDay');

export const CANCELLED = 'cancelled';

/**
 * Puts the meals of one day in the place of all that another holds; no meal ids stand for every meal.
 * Resolves with whether the copy was asked for: the day to copy may not be readable, and until it is read,
 * `cancelled` stops everything.
 */
export const copyDay =
  (
    from: string,
    to: string,
    mealCategoryIds: number[],
    cancelled: Promise<typeof CANCELLED> = new Promise(() => {}),
  ): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const read = await Promise.race([cancelled, dispatch(getPlannerDayFood(from))]);
    if (read === CANCELLED) return false;
    const source = read?.entity;
    if (!source) {
      dispatch(tellFailure('plannerBanner.unsuccessfulCopy'));
      return false;
    }
    try {
      await dispatch(createPlannedDay(to, source.isPX, source.id, mealCategoryIds));
      dispatch(tellSuccess('plannerBanner.dayCopied', dayjs(to).format(dateFormats.ddddDoMMMMYYYY)));
    } catch (error) {
      log('Error copying day', error);
      dispatch(tellFailure('plannerBanner.unsuccessfulCopy'));
      // It may only be the answer that was lost.
      void dispatch(rereadDay(to));
    }
    return true;
  };

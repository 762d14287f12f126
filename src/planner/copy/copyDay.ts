import { createPlannedDay, getPlannerDayFood } from '@/common/diary/plannedDayActions';
import { dateFormats } from '@/config/dateFormats';
import { dayjs } from '@/platform/dates';
import { debugLog } from '@/platform/reporting/debugLog';
import type { AppThunk } from '@/store/types';
import { tellFailure, tellSuccess } from '@/ui/banner/bannerActions';

const log = debugLog('calendarCopyDay');

/**
 * Puts the meals of one day in the place of all that another holds; no meal ids stand for every meal.
 * Resolves with whether the day to copy could be read.
 */
export const copyDay =
  (from: string, to: string, mealCategoryIds: number[]): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const source = (await dispatch(getPlannerDayFood(from)))?.entity;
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
    }
    return true;
  };

import { dateFormats } from '../../config/dateFormats';
import { dayjs } from '../../platform/dates';
import { debugLog } from '../../platform/debugLog';
import type { AppThunk } from '../../store/types';
import { iconNames } from '../../ui/icons/iconNames';
import { colors } from '../../ui/theme/colors';
import { createPlannedDay, getPlannerDayFood } from '../plannedDayActions';
import { showBanner } from '../plannerNativeSlice';

const log = debugLog('calendarCopyDay');

/**
 * Puts the meals of one day in the place of all that another holds; no meal ids stand for every meal.
 * Resolves with whether the day to copy could be read.
 */
export const copyDay =
  (from: string, to: string, mealCategoryIds: number[]): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const tellOfFailure = () =>
      dispatch(
        showBanner({
          showBanner: true,
          localeId: 'plannerBanner.unsuccessfulCopy',
          color: colors.brandRed,
          icon: iconNames.CROSS,
        }),
      );

    const source = (await dispatch(getPlannerDayFood(from)))?.entity;
    if (!source) {
      tellOfFailure();
      return false;
    }
    try {
      await dispatch(createPlannedDay(to, source.isPX, source.id, mealCategoryIds));
      const itemName = dayjs(to).format(dateFormats.ddddDoMMMMYYYY);
      dispatch(showBanner({ showBanner: true, localeId: 'plannerBanner.dayCopied', itemName }));
    } catch (error) {
      log('Error copying day', error);
      tellOfFailure();
    }
    return true;
  };

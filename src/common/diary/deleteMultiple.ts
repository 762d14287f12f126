import { requireOwnId } from '@/auth/account/requireOwnId';
import { gatewayIds } from '@/gateway/gatewayIds';
import { apiDelete } from '@/gateway/requests';
import { debugLog } from '@/platform/reporting/debugLog';
import { messageOf } from '@/platform/reporting/messageOf';
import type { AppThunk } from '@/store/types';
import { tellSuccess } from '@/ui/banner/bannerActions';
import { getPlannerDayFood, getPlannerDayFoodStats } from './plannedDayActions';
import { activeDateOf, plannedDayIdOf } from './plannerActions';

const log = debugLog('deleteMultiple');
const folders = { foods: 'plannedfoods', recipes: 'planned-recipes' };

/** Takes foods or recipes off the day on show. Resolves with whether they have gone. */
export const deleteMultiple =
  (actionType: string, kind: keyof typeof folders) =>
  (ids: string[]): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const date = activeDateOf(getState());
    const plannedDayId = plannedDayIdOf(getState(), date) || undefined;
    try {
      const path = `/members/${requireOwnId(getState)}/${folders[kind]}`;
      await dispatch(apiDelete(actionType, gatewayIds.GATEWAY_FOOD_AUTH, path, { plannedDayId, ids }));
      await dispatch(getPlannerDayFood(date));
      await dispatch(getPlannerDayFoodStats(date));
      if (ids.length > 0) dispatch(tellSuccess('plannerBanner.multipleItemsRemoved'));
      return true;
    } catch (error) {
      log(`Failed to delete multiple ${kind} -`, messageOf(error));
      return false;
    }
  };

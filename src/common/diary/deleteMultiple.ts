import { requireOwnId } from '@/auth/account/requireOwnId';
import { gatewayIds } from '@/gateway/gatewayIds';
import { apiDelete } from '@/gateway/requests';
import { debugLog } from '@/platform/reporting/debugLog';
import { messageOf } from '@/platform/reporting/messageOf';
import type { MergeFunction } from '@/store/entities/entityActions';
import type { AppThunk } from '@/store/types';
import { tellSuccess } from '@/ui/banner/bannerActions';
import { changeStoredDay } from './changeStoredDay';
import { changeDay, rereadDay } from './plannedDayActions';
import { activeDateOf, plannedDayIdOf } from './plannerActions';
import { hasLost, mergeFood, mergeRecipe, type Removal } from './records';

const log = debugLog('deleteMultiple');
const folders = { foods: 'plannedfoods', recipes: 'planned-recipes' };
const merges: Record<keyof typeof folders, MergeFunction<'plannedDay', Removal>> = {
  foods: mergeFood,
  recipes: mergeRecipe,
};

/** Takes foods or recipes off a date, else off the day on show. Resolves with whether they have gone. */
export const deleteMultiple =
  (actionType: string, kind: keyof typeof folders) =>
  (ids: string[], planDate = ''): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const date = planDate || activeDateOf(getState());
    const plannedDayId = plannedDayIdOf(getState(), date) || undefined;
    try {
      const path = `/members/${requireOwnId(getState)}/${folders[kind]}`;
      const request = apiDelete(actionType, gatewayIds.GATEWAY_FOOD_AUTH, path, { plannedDayId, ids });
      await dispatch(changeDay(date, request, hasLost(kind === 'foods' ? 'food' : 'recipes', ids)));
      for (const id of ids) dispatch(changeStoredDay(date, { id, delete: true }, merges[kind]));
      await dispatch(rereadDay(date));
      if (ids.length > 0) dispatch(tellSuccess('plannerBanner.multipleItemsRemoved'));
      return true;
    } catch (error) {
      log(`Failed to delete multiple ${kind} -`, messageOf(error));
      return false;
    }
  };

import { requireOwnId } from '@/auth/account/requireOwnId';
import type { AppThunk } from '@/store/types';
import type { WearableManager } from './managers/wearableManager';
import { dropOtherMembersTokens } from './tokenOwner';

/** The one way to a manager: it keeps them off the first load, and away from another member's tokens. */
export const loadManager =
  (deviceName: string | undefined): AppThunk<Promise<WearableManager | null>> =>
  async (_dispatch, getState) => {
    const [{ getWearableManager }] = await Promise.all([
      import('./managers/getWearableManager'),
      dropOtherMembersTokens(requireOwnId(getState)),
    ]);
    return getWearableManager(deviceName);
  };

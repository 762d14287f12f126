import { requireOwnId } from '@/auth/account/requireOwnId';
import type { AppThunk } from '@/store/types';
import { dropOtherMembersTokens } from './tokenOwner';
import { getWearablesFeatureAccess } from './wearableActions';
import { getWearableDeviceForProfile } from './wearableDeviceActions';

/** What has to be known of a member's tracker once they are in. */
export const loadWearables = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  await Promise.all([
    dropOtherMembersTokens(requireOwnId(getState)),
    dispatch(getWearablesFeatureAccess()),
    dispatch(getWearableDeviceForProfile()),
  ]);
};

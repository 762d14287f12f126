import { requireOwnId } from '@/auth/account/requireOwnId';
import { creatorOf } from '@/store/actions';
import type { AppThunk, GetState } from '@/store/types';
import { getFeatureAccess } from './betaFeatureActions';
import { getStoredValue, setStoredValue } from './storedValues';
import { wearableFlags } from './wearableSelectors';
import { SET_WEARABLE_ANNOUNCEMENT } from './wearables';

export const getWearablesFeatureAccess = (): AppThunk<Promise<void>> => async (dispatch) => {
  for (const [flag] of wearableFlags) await dispatch(getFeatureAccess(flag));
};

export const setWearableAnnouncement = creatorOf(SET_WEARABLE_ANNOUNCEMENT);

const announcementKey = (getState: GetState) => `@${requireOwnId(getState)}-wearables-announcement`;

export const updateWearableAnnouncementSeen =
  (fields: { dismissedAnnouncement: boolean }): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await setStoredValue(announcementKey(getState), JSON.stringify({ ...getState().wearables, ...fields }));
    // The device may have changed during the wait, so the slice is read again.
    dispatch(setWearableAnnouncement({ ...getState().wearables, ...fields }));
  };

export const getWearableAnnouncementSeen = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const stored = await getStoredValue(announcementKey(getState));
  if (!stored) return;
  dispatch(setWearableAnnouncement({ dismissedAnnouncement: JSON.parse(stored).dismissedAnnouncement }));
};

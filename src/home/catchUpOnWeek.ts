import { getProfile } from '@/auth/profile/profileActions';
import { userProfileSelector } from '@/auth/profile/profileSelectors';
import type { AppThunk } from '@/store/types';
import { instantOf } from '@/weighin/weighInStatus';

/**
 * An app may stay open from one week to the next, and the weigh-in button mustn't stay shut; nor may a profile
 * be missing. Never rejects.
 */
export const catchUpOnWeek = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const profile = userProfileSelector(getState());
  if (!profile) return dispatch(getProfile(true));
  const situation = profile.weighInSituation;
  const opensAt = situation?.nextPossibleWeighInDate ?? situation?.dateOfNextWeighInDay;
  const isShut = situation?.isCurrentWeighInFinished || !situation?.isWeighInAllowed;
  if (isShut && opensAt && instantOf(opensAt) <= Date.now()) await dispatch(getProfile(true));
};

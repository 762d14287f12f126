import { getProfile } from '@/auth/profile/profileActions';
import { userProfileSelector } from '@/auth/profile/profileSelectors';
import { instantOf } from '@/platform/dates';
import type { AppThunk } from '@/store/types';

const WEEK = 7 * 86_400_000;

/**
 * An app may stay open from one week to the next, and the weigh-in button mustn't stay shut, nor lead back to a
 * week that is over; nor may a profile be missing. Never rejects.
 */
export const catchUpOnWeek = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const profile = userProfileSelector(getState());
  if (!profile) return dispatch(getProfile(true));
  const situation = profile.weighInSituation;
  const opensAt = situation?.nextPossibleWeighInDate ?? situation?.dateOfNextWeighInDay;
  const isShut = situation?.isCurrentWeighInFinished || !situation?.isWeighInAllowed;
  const lasts = isShut ? 0 : WEEK;
  if (opensAt && instantOf(opensAt) + lasts <= Date.now()) await dispatch(getProfile(true));
};

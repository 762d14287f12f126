import { useState } from 'react';
import { getAccount } from '@/auth/account/accountActions';
import { getPrivacySettings, requestProfile } from '@/auth/profile/profileActions';
import { getCoverPhotoById } from '@/common/search/staticContentActions';
import { statusOf } from '@/gateway/GatewayError';
import { useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { type Load, useLoad } from '@/ui/loading/useLoad';
import { type MemberActivity, useMemberActivity } from '../activity/useMemberActivity';
import { makeProfileViewSelector, type ProfileView } from './profileView';

export type ShownProfile = { view: ProfileView; load: Load<'found' | 'gone'>; activity?: MemberActivity };

const loadProfile =
  (userId: string): AppThunk<Promise<'found' | 'gone'>> =>
  async (dispatch) => {
    try {
      const [{ coverPhotoId }] = await Promise.all([
        dispatch(requestProfile(true, userId)),
        dispatch(getAccount(false, userId)),
        dispatch(getPrivacySettings(true, userId)),
      ]);
      // The page doesn't wait for its picture.
      void dispatch(getCoverPhotoById(coverPhotoId));
      return 'found';
    } catch (error) {
      if (statusOf(error) === 404 || statusOf(error) === 403) return 'gone';
      throw error;
    }
  };

/** Loads and reads all that a profile shows; without an id, the signed-in member's. */
export const useProfile = (id: string | undefined, isPreview = false): ShownProfile => {
  const [selectView] = useState(() => makeProfileViewSelector(isPreview));
  const view = useAppSelector((state) => selectView(state, { id }));
  const load = useLoad(() => loadProfile(view.userId), [view.userId], {
    reportAs: 'Error loading a profile',
  });
  return { view, load, activity: useMemberActivity(view) };
};

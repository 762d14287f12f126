import { createSelector } from 'reselect';
import { userIdSelector } from '@/auth/account/accountSelectors';
import { accountStandingSelector } from '@/auth/account/accountStateProvider';
import { isPublic, PrivacyType } from '@/auth/profile/privacy';
import {
  getPrivacySelector,
  hasJourneyBegun,
  userProfileSelector,
  type Whose,
} from '@/auth/profile/profileSelectors';
import { coverPhotoSelector } from '@/common/search/staticContentActions';
import { getEntity } from '@/store/entities/entitiesReducer';
import { entityTypes } from '@/store/entities/entityTypes';
import type { RootState } from '@/store/types';

/** The address of a member's cover photo; empty while there is none. */
export const userCoverPhotoSelector = (state: RootState, whose?: Whose): string =>
  coverPhotoSelector(state, userProfileSelector(state, whose)?.coverPhotoId)?.image?.src ?? '';

const shownId = (state: RootState, whose: Whose) => String(userIdSelector(state, whose));

/** Each screen makes its own. The preview shows the own profile as if it were another member's. */
export const makeProfileViewSelector = (isPreview: boolean) =>
  createSelector(
    [
      shownId,
      (state: RootState) => userIdSelector(state),
      (state: RootState, whose: Whose) =>
        getEntity(state.entities, entityTypes.ACCOUNT, shownId(state, whose)),
      userProfileSelector,
      getPrivacySelector,
      userCoverPhotoSelector,
      accountStandingSelector,
    ],
    (userId, ownId, userAccount, userProfile, privacy, userCoverPhoto, { isGroupMember, isOnlineMember }) => {
      const isOwnUserProfile = !isPreview && userId === ownId;
      const hasJourney = Boolean(userProfile?.currentJourney);
      return {
        userId,
        isPreview,
        isOwnUserProfile,
        userAccount,
        userProfile,
        userCoverPhoto,
        hasJourney,
        hasWeighIns: hasJourney && Boolean(userProfile?.weighIns?.length),
        hasBegun: isOwnUserProfile && userProfile !== null && hasJourneyBegun(userProfile),
        weightLossPublic: isPublic(privacy, PrivacyType.TOTAL_WEIGHT_LOSS),
        awardsPublic: isPublic(privacy, PrivacyType.AWARDS),
        followsPublic: isPublic(privacy, PrivacyType.FOLLOWS),
        // These two are about whoever looks.
        isGroupMember,
        isOnlineMember,
      };
    },
  );

export type ProfileView = ReturnType<ReturnType<typeof makeProfileViewSelector>>;

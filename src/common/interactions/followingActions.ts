import { userAccountSelector } from '@/auth/account/accountSelectors';
import { requireOwnId } from '@/auth/account/requireOwnId';
import { isPublic, PrivacyType } from '@/auth/profile/privacy';
import { getPrivacySelector, userProfileSelector } from '@/auth/profile/profileSelectors';
import { apiGetCollection, nextOrAnew } from '@/gateway/apiGetCollection';
import { gatewayIds } from '@/gateway/gatewayIds';
import { accepting, apiPost } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { collectionRemoveRefs, collectionUnshift } from '@/store/collections/collectionActions';
import { memberFollowersCollectionId, memberFollowingCollectionId } from '@/store/collections/collectionIds';
import { type EntityId, setEntity } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';
import { type CommunityMember, communityMemberSchema } from './records';

const GET_MEMBER_FOLLOWING = 'followingActions/GET_MEMBER_FOLLOWING';
const GET_MEMBER_FOLLOWERS = 'followingActions/GET_MEMBER_FOLLOWERS';
const FOLLOW_MEMBER = 'followingActions/FOLLOW_MEMBER';
const UNFOLLOW_MEMBER = 'followingActions/UNFOLLOW_MEMBER';

const COMMUNITY = gatewayIds.GATEWAY_COMMUNITY_AUTH;
const { COMMUNITY_MEMBER } = entityTypes;
const PAGE_SIZE = 10;

const listLoader =
  (actionType: string, list: string, collectionIdOf: typeof memberFollowingCollectionId) =>
  (userId: EntityId, loadMore = false): AppThunk<Promise<unknown>> =>
    apiGetCollection(
      actionType,
      COMMUNITY,
      `/profiles/${userId}/${list}`,
      collectionIdOf({ userId }),
      nextOrAnew(PAGE_SIZE, loadMore),
      {
        answer: s.page(s.feed(communityMemberSchema)),
        entityType: COMMUNITY_MEMBER,
        getId: ({ profileId }) => profileId,
        caching: false,
      },
    );

export const getMemberFollowing = listLoader(GET_MEMBER_FOLLOWING, 'following', memberFollowingCollectionId);
export const getMemberFollowers = listLoader(GET_MEMBER_FOLLOWERS, 'followers', memberFollowersCollectionId);

/** All four are written, also those that are missing. */
export type FollowedMember = Pick<CommunityMember, 'profileId' | 'userName' | 'avatar' | 'memberSince'>;

const keep =
  ({ profileId, userName, avatar, memberSince }: FollowedMember, isFollowing: boolean): AppThunk =>
  (dispatch, getState) => {
    dispatch(
      setEntity(COMMUNITY_MEMBER, profileId, { profileId, userName, avatar, memberSince, isFollowing }, true),
    );
    // The member's profile has a follow button, too.
    if (userProfileSelector(getState(), { id: profileId })) {
      dispatch(setEntity(entityTypes.PROFILE, profileId, { isFollowing }, true));
    }
  };

const takeOut = (collectionId: string, id: string) =>
  collectionRemoveRefs(collectionId, [{ type: COMMUNITY_MEMBER, id }]);

const putFirst =
  (collectionId: string, id: string): AppThunk =>
  (dispatch) => {
    // A list that was read meanwhile may name the member already.
    dispatch(takeOut(collectionId, id));
    dispatch(collectionUnshift(collectionId, { type: COMMUNITY_MEMBER, id }));
  };

export const followMember =
  (member: FollowedMember): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { profileId } = member;
    await dispatch(
      apiPost(FOLLOW_MEMBER, COMMUNITY, `/profiles/${profileId}/follow`, undefined, accepting(204)),
    );

    const ownId = requireOwnId(getState);
    const { userName, avatar } = userAccountSelector(getState()) ?? {};
    const memberSince = userProfileSelector(getState())?.createdDateUTC;
    dispatch(keep({ profileId: ownId, userName, avatar: avatar ?? undefined, memberSince }, false));
    dispatch(keep(member, true));
    if (isPublic(getPrivacySelector(getState(), { id: profileId }), PrivacyType.FOLLOWS)) {
      dispatch(putFirst(memberFollowersCollectionId({ userId: profileId }), ownId));
    }
    dispatch(putFirst(memberFollowingCollectionId({ userId: ownId }), profileId));
  };

export const unfollowMember =
  (member: FollowedMember): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { profileId } = member;
    await dispatch(
      apiPost(UNFOLLOW_MEMBER, COMMUNITY, `/profiles/${profileId}/unfollow`, undefined, accepting(204)),
    );

    const ownId = requireOwnId(getState);
    dispatch(keep(member, false));
    dispatch(takeOut(memberFollowersCollectionId({ userId: profileId }), ownId));
    dispatch(takeOut(memberFollowingCollectionId({ userId: ownId }), profileId));
  };

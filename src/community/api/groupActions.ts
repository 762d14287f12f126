import { requireOwnId } from '@/auth/account/requireOwnId';
import { communityGroupSchema } from '@/common/tiles/posts/records';
import { apiGetCollection } from '@/gateway/apiGetCollection';
import { gatewayIds } from '@/gateway/gatewayIds';
import { apiRequest } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { collectionIds } from '@/store/collections/collectionIds';
import { getEntity } from '@/store/entities/entitiesReducer';
import { type EntityId, setEntity } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';

const GET_ALL_COMMUNITY_GROUPS = 'communityActions/GET_ALL_COMMUNITY_GROUPS';
const GET_MEMBER_COMMUNITY_GROUPS = 'communityActions/GET_MEMBER_COMMUNITY_GROUPS';
const JOIN_COMMUNITY_GROUP = 'communityActions/JOIN_COMMUNITY_GROUP';
const LEAVE_COMMUNITY_GROUP = 'communityActions/LEAVE_COMMUNITY_GROUP';

const GATEWAY = gatewayIds.GATEWAY_COMMUNITY_AUTH;
const { COMMUNITY_GROUP } = entityTypes;

const getGroups = (actionType: string, path: string, collectionId: string) =>
  apiGetCollection(
    actionType,
    GATEWAY,
    path,
    collectionId,
    {},
    {
      answer: s.page(s.feed(communityGroupSchema)),
      entityType: COMMUNITY_GROUP,
    },
  );

export const getCommunityGroups = () =>
  getGroups(GET_ALL_COMMUNITY_GROUPS, '/community-groups', collectionIds.COMMUNITY_GROUPS);

export const getMemberCommunityGroups = (): AppThunk<Promise<unknown>> => async (dispatch, getState) => {
  const path = `/profiles/${requireOwnId(getState)}/community-groups`;
  return dispatch(getGroups(GET_MEMBER_COMMUNITY_GROUPS, path, collectionIds.COMMUNITY_MEMBER_GROUPS));
};

const setMembership =
  (hasJoined: boolean) =>
  (groupId: EntityId): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const before = getEntity(getState().entities, COMMUNITY_GROUP, groupId)?.membersCount ?? 0;
    const path = `/profiles/${requireOwnId(getState)}/community-groups/${groupId}`;
    await dispatch(
      hasJoined
        ? apiRequest('post', JOIN_COMMUNITY_GROUP, GATEWAY, path)
        : apiRequest('delete', LEAVE_COMMUNITY_GROUP, GATEWAY, path),
    );
    const membersCount = Math.max(0, before + (hasJoined ? 1 : -1));
    dispatch(setEntity(COMMUNITY_GROUP, groupId, { hasJoined, membersCount }, true));
  };

export const joinCommunityGroup = setMembership(true);
export const leaveCommunityGroup = setMembership(false);

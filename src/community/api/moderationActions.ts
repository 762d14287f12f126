import { gatewayIds } from '@/gateway/gatewayIds';
import { accepting, apiDelete, apiGet, apiPost } from '@/gateway/requests';
import { getEntity } from '@/store/entities/entitiesReducer';
import { type EntityId, setEntity } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';
import { updateCommentsCountPost } from './postActions';
import { removeFromEveryList } from './postLists';

export const BLOCK_POST = 'communityActions/BLOCK_POST';
export const BLOCK_COMMENT = 'communityActions/BLOCK_COMMENT';
export const BLOCK_MEMBER = 'communityActions/BLOCK_MEMBER';
export const REPORT_POST = 'communityActions/REPORT_POST';
export const REPORT_COMMENT = 'communityActions/REPORT_COMMENT';
export const REPORT_MEMBER = 'communityActions/REPORT_MEMBER';
const UNBLOCK_MEMBER = 'communityActions/UNBLOCK_MEMBER';
const GET_ALL_BLOCKED_MEMBERS = 'communityActions/GET_ALL_BLOCKED_MEMBERS';
const GET_BLOCKED_MEMBER = 'communityActions/GET_BLOCKED_MEMBER';

const GATEWAY = gatewayIds.GATEWAY_COMMUNITY_AUTH;
const { POST, COMMENT, PROFILE } = entityTypes;

type Writing = AppThunk<Promise<void>>;

export const blockPost =
  (id: EntityId): Writing =>
  async (dispatch) => {
    await dispatch(apiPost(BLOCK_POST, GATEWAY, `/posts/${id}/blocks`));
    dispatch(removeFromEveryList({ type: POST, id }));
  };

/** `parentId` is the post's, or for a reply its comment's. */
export const blockComment =
  (id: EntityId, parentId?: EntityId, parentIsComment = false): Writing =>
  async (dispatch) => {
    await dispatch(apiPost(BLOCK_COMMENT, GATEWAY, `/comments/${id}/blocks`));
    dispatch(removeFromEveryList({ type: COMMENT, id }));
    if (parentId && !parentIsComment) dispatch(updateCommentsCountPost(parentId, -1));
  };

/** Refused with 403 for the club's staff. */
export const blockMember = (profileId: EntityId) =>
  apiPost(BLOCK_MEMBER, GATEWAY, `/profile-blocks/${profileId}`, null, accepting(201));

export const unblockMember = (profileId: EntityId) =>
  apiDelete(UNBLOCK_MEMBER, GATEWAY, `/profile-blocks/${profileId}`);

export const getAllBlockedMembers = () => apiGet(GET_ALL_BLOCKED_MEMBERS, GATEWAY, '/profile-blocks');

export const getBlockedMember = (profileId: EntityId) =>
  apiGet(GET_BLOCKED_MEMBER, GATEWAY, `/profile-blocks/${profileId}`);

const report =
  (
    type: typeof POST | typeof COMMENT | typeof PROFILE,
    id: EntityId,
    request: AppThunk<Promise<unknown>>,
  ): Writing =>
  async (dispatch, getState) => {
    await dispatch(request);
    if (getEntity(getState().entities, type, id)) {
      dispatch(setEntity(type, id, { isReportedByCurrentUser: true }, true));
    }
  };

export const reportPost = (id: EntityId, reportReason: number) =>
  report(POST, id, apiPost(REPORT_POST, GATEWAY, `/posts/${id}/reports?reportReason=${reportReason}`));

export const reportComment = (id: EntityId, reportReason: number) =>
  report(
    COMMENT,
    id,
    apiPost(REPORT_COMMENT, GATEWAY, `/comments/${id}/reports?reportReason=${reportReason}`),
  );

export const reportMember = (
  profileId: EntityId,
  reportReason: number,
  userDefinedReason: string | null = null,
) => {
  const body = { profileId, reportReason, userDefinedReason };
  return report(
    PROFILE,
    profileId,
    apiPost(REPORT_MEMBER, GATEWAY, '/profile-reports/', body, accepting(201)),
  );
};

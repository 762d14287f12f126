import { getProfile } from '@/auth/profile/profileActions';
import { getBookmarks } from '@/common/interactions/bookmarkActions';
import {
  getFollowingPostsForMember,
  getTrendingPosts,
  refreshCommunityPosts,
} from '@/community/api/feedActions';
import {
  blockComment,
  blockMember,
  blockPost,
  reportComment,
  reportMember,
  reportPost,
} from '@/community/api/moderationActions';
import { removeFromEveryList } from '@/community/api/postLists';
import { CommunityItemType } from '@/community/options/blockReferences';
import { statusOf } from '@/gateway/GatewayError';
import { reportAs } from '@/platform/reporting/reportAs';
import { collectionClearAll } from '@/store/collections/collectionActions';
import { communityCommentsCollectionId } from '@/store/collections/collectionIds';
import type { EntityId } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';
import { tellFailure } from '@/ui/banner/bannerActions';
import type { ModeratedItem } from './moderatedItem';

const { POST, MEMBER, REPLY } = CommunityItemType;

/** The block stands whatever becomes of these, so nobody waits for them. */
const reload =
  (...loads: AppThunk<Promise<unknown>>[]): AppThunk =>
  (dispatch) => {
    for (const load of loads) dispatch(load).catch(reportAs('Error reloading after a block'));
  };

/** Also from the lists that aren't read anew, such as a group's posts or somebody's followers. */
const dropMember =
  (profileId: EntityId): AppThunk =>
  (dispatch, getState) => {
    dispatch(removeFromEveryList({ type: entityTypes.COMMUNITY_MEMBER, id: profileId }));
    for (const post of Object.values(getState().entities.post ?? {})) {
      if (post && String(post.author?.id) === String(profileId)) {
        dispatch(removeFromEveryList({ type: entityTypes.POST, id: post.id }));
      }
    }
    dispatch(collectionClearAll(communityCommentsCollectionId()));
  };

/** Resolves once the service has answered. That staff can't be blocked is told here; other failures reject. */
export const blockItem =
  (
    { type, itemId, parentId }: ModeratedItem,
    { afterReport = false } = {},
  ): AppThunk<Promise<'blocked' | 'isStaff'>> =>
  async (dispatch) => {
    if (type === MEMBER) {
      try {
        await dispatch(blockMember(itemId));
      } catch (error) {
        if (statusOf(error) !== 403) throw error;
        dispatch(tellFailure('plannerBanner.cantBlockAdmin'));
        return 'isStaff';
      }
      dispatch(dropMember(itemId));
      if (!afterReport) dispatch(reload(getFollowingPostsForMember()));
      dispatch(
        reload(refreshCommunityPosts(), getProfile(true, itemId), getBookmarks(), getTrendingPosts(true)),
      );
    } else if (type === POST) {
      await dispatch(blockPost(itemId));
      dispatch(reload(getFollowingPostsForMember(), refreshCommunityPosts(), getBookmarks()));
    } else {
      await dispatch(blockComment(itemId, parentId, type === REPLY));
    }
    return 'blocked';
  };

export const reportItem = ({ type, itemId }: ModeratedItem, reasonCode: number, ownReason: string | null) => {
  if (type === MEMBER) return reportMember(itemId, reasonCode, ownReason);
  return (type === POST ? reportPost : reportComment)(itemId, reasonCode);
};

/** With its post or its member gone, the screen that the member came from has nothing left to show. */
export const takesItsScreen = ({ type }: ModeratedItem) => type === POST || type === MEMBER;

import { addEntitiesFromApiData } from '@/gateway/apiGetCollection';
import type { Meanwhile } from '@/store/changesMeanwhile';
import type { Entity } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';
import type { CommunityGroup, CommunityPost } from './records';

/** A post as it is stored: it names its group, which is a record of its own. */
export const transformCommunityPost = <Post extends CommunityPost>({ communityGroup, ...post }: Post) =>
  communityGroup ? { ...post, communityGroupId: communityGroup.id } : post;

/** Stores the groups that came inside posts. Takes the posts as they were received. */
export const addCommunityGroupEntitiesFromPosts =
  (
    posts: CommunityPost | readonly CommunityPost[],
    stamp: (group: CommunityGroup) => Entity<'communityGroup'>,
    meanwhile?: Meanwhile,
  ): AppThunk =>
  (dispatch) => {
    const groups = [posts].flat().flatMap(({ communityGroup }) => communityGroup ?? []);
    if (groups.length > 0) {
      dispatch(addEntitiesFromApiData(groups, entityTypes.COMMUNITY_GROUP, undefined, stamp, meanwhile));
    }
  };

import { getEntity, recordsOf } from '@/store/entities/entitiesReducer';
import { entityTypes } from '@/store/entities/entityTypes';
import { useAppSelector } from '@/store/hooks';
import { userIsModeratorSelector } from './moderators';
import { PostTile, type PostTileProps } from './PostTile';
import type { CommunityPost } from './records';
import { TrendingPostTile, type TrendingPostTileProps } from './TrendingPostTile';

/** The stored group knows of a joining that the one inside a post has missed. */
const useGroupOf = ({
  communityGroup,
  communityGroupId = communityGroup?.id,
  communityGroupName,
}: CommunityPost) =>
  useAppSelector(
    ({ entities }) =>
      getEntity(entities, entityTypes.COMMUNITY_GROUP, communityGroupId ?? '') ??
      (communityGroupName
        ? recordsOf(entities.communityGroup).find(({ name }) => name === communityGroupName)
        : undefined),
  ) ?? communityGroup;

/** Finds the post's group itself, so lists hand over their posts as they are stored. */
export const PostTileContainer = ({ data, ...tile }: Omit<PostTileProps, 'userIsModerator'>) => {
  const userIsModerator = useAppSelector(userIsModeratorSelector);
  const communityGroup = useGroupOf(data);
  return <PostTile {...tile} data={{ ...data, communityGroup }} userIsModerator={userIsModerator} />;
};

export const TrendingPostTileContainer = (tile: Omit<TrendingPostTileProps, 'communityGroup'>) => {
  const communityGroup = useGroupOf(tile.data);
  return <TrendingPostTile {...tile} communityGroup={communityGroup} />;
};

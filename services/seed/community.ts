/*
 * Starts the community with no posts, groups or tags.
 */
import type { CommunityGroup, Post, PostTag } from '../records';

export function seedCommunity(_now: Date): {
  posts: Post[];
  communityGroups: CommunityGroup[];
  tags: PostTag[];
} {
  return { posts: [], communityGroups: [], tags: [] };
}

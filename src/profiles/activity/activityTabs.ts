import { testIds } from '@/ui/testIds';

export const PROFILE_ACTIVITY_TAB_IDS = { MY_POSTS: 0, FOLLOWERS: 1, FOLLOWING: 2 } as const;
export type ActivityTab = (typeof PROFILE_ACTIVITY_TAB_IDS)[keyof typeof PROFILE_ACTIVITY_TAB_IDS];

/** A tab's id is its place here. `zeroState` is the last word of its empty text's key. */
export const activityTabs = [
  { title: 'userCommunityActivity.tabs.posts', zeroState: 'myPosts', testID: testIds.MY_POSTS_TAB },
  { title: 'userCommunityActivity.tabs.followers', zeroState: 'followers', testID: testIds.MY_FOLLOWERS_TAB },
  { title: 'userCommunityActivity.tabs.following', zeroState: 'following', testID: testIds.MY_FOLLOWING_TAB },
] as const;

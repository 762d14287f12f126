import { useState } from 'react';
import { getMemberFollowers, getMemberFollowing } from '@/common/interactions/followingActions';
import type { CommunityMember } from '@/common/interactions/records';
import type { CommunityPost } from '@/common/tiles/posts/records';
import { getPostsForMember } from '@/community/api/feedActions';
import {
  memberCommunityPostsCollectionId,
  memberFollowersCollectionId,
  memberFollowingCollectionId,
} from '@/store/collections/collectionIds';
import { makeCollectionSelector } from '@/store/collections/collectionSelector';
import { entityTypes } from '@/store/entities/entityTypes';
import { useAppSelector } from '@/store/hooks';
import type { Work } from '@/ui/loading/useAttempt';
import { type Load, useLoad } from '@/ui/loading/useLoad';
import type { ProfileView } from '../profile/profileView';
import { type ActivityTab, PROFILE_ACTIVITY_TAB_IDS } from './activityTabs';

export type ActivityEntry = CommunityPost | CommunityMember;

type EntryList = {
  entries: ActivityEntry[];
  total: number;
  load: Load;
  /** False when it has asked for nothing. */
  loadMore: () => boolean;
};

export type MemberActivity = EntryList & {
  tab: ActivityTab;
  setTab: (tab: ActivityTab) => void;
  /** The member keeps this tab's list from others. */
  isPrivate: boolean;
};

const useEntryList = (
  collectionId: string,
  loadPage: (isNextPage: boolean) => Work<unknown>,
  when: boolean,
): EntryList => {
  const [select] = useState(() => makeCollectionSelector(entityTypes.POST, entityTypes.COMMUNITY_MEMBER));
  const { entities, pagination } = useAppSelector((state) => select(state, { collectionId }));
  const load = useLoad(() => loadPage(false), [collectionId], { when });
  const total = pagination.total ?? 0;
  // Held rows are those of an earlier visit, or of the same profile beneath.
  const rows = load.status === 'loading' ? [] : entities;
  return {
    entries: rows.flatMap((entry) => (entry && !entry.deletionInfo ? [entry] : [])),
    total,
    load,
    loadMore: () => {
      if (load.status !== 'loaded' || entities.length >= total) return false;
      load.more(() => loadPage(true));
      return true;
    },
  };
};

/** Loads the three lists together and gives the selected tab's. Group members have no community. */
export const useMemberActivity = (view: ProfileView): MemberActivity | undefined => {
  const { userId, isGroupMember, isOwnUserProfile, followsPublic } = view;
  const [tab, setTab] = useState<ActivityTab>(PROFILE_ACTIVITY_TAB_IDS.MY_POSTS);
  const following = useEntryList(
    memberFollowingCollectionId({ userId }),
    (isNextPage) => getMemberFollowing(userId, isNextPage),
    !isGroupMember,
  );
  const followers = useEntryList(
    memberFollowersCollectionId({ userId }),
    (isNextPage) => getMemberFollowers(userId, isNextPage),
    !isGroupMember,
  );
  const posts = useEntryList(
    memberCommunityPostsCollectionId({ profileId: userId }),
    (isNextPage) => getPostsForMember(userId, isNextPage),
    !isGroupMember,
  );
  if (isGroupMember) return undefined;

  const list = ([posts, followers, following] as const)[tab];
  const isPrivate = tab !== PROFILE_ACTIVITY_TAB_IDS.MY_POSTS && !isOwnUserProfile && !followsPublic;
  return { ...list, ...(isPrivate && { entries: [], loadMore: () => false }), tab, setTab, isPrivate };
};

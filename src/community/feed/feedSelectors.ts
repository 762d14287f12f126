import { createSelector } from 'reselect';
import { userIdSelector } from '@/auth/account/accountSelectors';
import { memberCommunityFollowingPostsCollectionId } from '@/store/collections/collectionIds';
import { collectionViewIds } from '@/store/collections/collectionViewIds';
import { makeIsLoadingSelector } from '@/store/slices/async';
import type { RootState } from '@/store/types';
import { countBits, type Mask } from '@/ui/numbers/bitwiseFilterHelpers';
import { COMMUNITY_FEED, GET_COMMUNITY_POSTS, GET_FOLLOWING_POSTS_FOR_MEMBER } from '../api/feedActions';
import {
  eachOnce,
  sortedCommunityPinnedPostSelector,
  storedCommunityQuerySelector,
} from '../api/postSelectors';

export const tagCountSelector = (state: RootState) =>
  countBits(storedCommunityQuerySelector(state).tags as Mask);

export const isSearchingSelector = (state: RootState) =>
  Boolean(storedCommunityQuerySelector(state).query) || tagCountSelector(state) >= 2;

const mainList = (state: RootState) =>
  state.collections[state.view.collectionPagination[collectionViewIds.POST_OVERVIEW]?.collection ?? ''];

const followingList = (state: RootState) =>
  state.collections[
    memberCommunityFollowingPostsCollectionId({
      profileId: userIdSelector(state),
      sort: storedCommunityQuerySelector(state).sort,
    })
  ];

/** Each feed gives ids only: its rows read their own posts, so that a like draws one of them. */
export const mainFeed = {
  list: mainList,
  ids: createSelector([sortedCommunityPinnedPostSelector], ({ entityRefs }) =>
    entityRefs.map(({ id }) => id),
  ),
  isLoading: makeIsLoadingSelector(COMMUNITY_FEED, GET_COMMUNITY_POSTS),
};

export const followingFeed = {
  list: followingList,
  ids: createSelector([followingList], (list) => eachOnce(list?.refs ?? []).map(({ id }) => id)),
  isLoading: makeIsLoadingSelector(GET_FOLLOWING_POSTS_FOR_MEMBER),
};

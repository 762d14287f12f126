import { useEffect, useState } from 'react';
import { shallowEqual } from 'react-redux';
import type { SearchQuery } from '@/common/search/searchQuery';
import { enhancedFormBinder } from '@/forms/state/enhancedFormBinder';
import { formNames } from '@/forms/tables/formNames';
import { emptyCollection } from '@/store/collections/collectionReducer';
import { sortOrders } from '@/store/collections/queryTables';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { useLoad } from '@/ui/loading/useLoad';
import { allCommunityGroupsByCategorySelector } from '../api/communitySelectors';
import {
  getCommunityWithQuery,
  getFollowingPostsForMember,
  getNewsFeed,
  reloadCommunityPosts,
} from '../api/feedActions';
import { getCommunityGroups } from '../api/groupActions';
import { getCommunityTags } from '../api/lookUpActions';
import { hasMorePosts, isEmptied, loadOfEmptied } from '../api/postListState';
import { storedCommunityQuerySelector } from '../api/postSelectors';
import { COMMUNITY_FEED_TAB_IDS, setCommunityTab } from '../communityTab';
import { CommunityOverview } from './CommunityOverview';
import { CommunityWelcome } from './CommunityWelcome';
import { followingFeed, isSearchingSelector, mainFeed, tagCountSelector } from './feedSelectors';

const { POSTS, FOLLOWING } = COMMUNITY_FEED_TAB_IDS;
const { NEWEST } = sortOrders;

/** What the member last asked for. Asking the same again is a new turn, and loads again. */
type Wish = { turn: number; tab: number; sort: string; search?: SearchQuery };

const loadPosts = ({ turn, tab, sort, search }: Wish, isRefresh: boolean): AppThunk<Promise<void>> => {
  if (isRefresh) return reloadCommunityPosts(sort, tab);
  if (turn === 0) return getNewsFeed({ sort }, true);
  return search ? getCommunityWithQuery({ query: search }) : reloadCommunityPosts(sort, tab);
};

const BoundOverview = enhancedFormBinder<SearchQuery, { onSearch: (values: SearchQuery) => void }>({
  onSubmit: (values, _dispatch, { onSearch }) => onSearch(values),
})(CommunityOverview);

const Feed = () => {
  const dispatch = useAppDispatch();
  const [wish, setWish] = useState<Wish>({ turn: 0, tab: POSTS, sort: NEWEST });
  const ask = (change: Partial<Wish>) =>
    setWish(({ turn, tab, sort }) => ({ turn: turn + 1, tab, sort, ...change }));
  // Asked for until they have come once; after that they are at hand. The posts wait for neither these nor the others.
  const groupsLoad = useLoad(() => getCommunityGroups(), [wish.turn]);
  const load = useLoad(
    (isRefresh) => {
      if (isRefresh || groupsLoad.status === 'failed') groupsLoad.retry();
      return loadPosts(wish, isRefresh);
    },
    [wish.turn],
  );
  useLoad(() => getFollowingPostsForMember(), [], { when: wish.turn === 0 });

  // Other screens refresh the tab that the store names, and it remembers the one of before a restart.
  useEffect(() => {
    dispatch(setCommunityTab(wish.tab));
  }, [dispatch, wish.tab]);

  const isSearching = useAppSelector(isSearchingSelector);
  // The filter screen offers them, and they may not have come with the home screen.
  useLoad(() => getCommunityTags(), [], { when: isSearching });
  const isFollowing = wish.tab === FOLLOWING && !isSearching;
  const feed = isFollowing ? followingFeed : mainFeed;
  const ids = useAppSelector(feed.ids, shallowEqual);
  const { refs, pagination } = useAppSelector(feed.list) ?? emptyCollection;
  const isEmpty = isEmptied(ids.length, pagination);
  const isOnItsWay = useAppSelector((state) => isEmpty && feed.isLoading(state));
  const loadMorePosts = () =>
    isFollowing ? getFollowingPostsForMember(true) : getCommunityWithQuery({ loadMore: true });
  const updateTab = (tab: number) => ask({ tab });

  return (
    <BoundOverview
      form={formNames.SEARCH_COMMUNITY}
      load={isEmpty ? loadOfEmptied(load, isOnItsWay, () => ask({})) : load}
      ids={ids}
      total={pagination.total ?? 0}
      loadMore={hasMorePosts(refs.length, pagination) ? loadMorePosts : undefined}
      sort={wish.sort}
      tab={wish.tab}
      isFollowing={isFollowing}
      isSearching={isSearching}
      query={useAppSelector((state) => storedCommunityQuerySelector(state).query)}
      filterCount={useAppSelector(tagCountSelector)}
      groups={useAppSelector(allCommunityGroupsByCategorySelector)}
      setTab={updateTab}
      onSortChange={({ value }) => ask({ sort: value })}
      onSearch={(search) => ask({ search })}
      onCancel={() => ask({ sort: NEWEST })}
    />
  );
};

export const CommunityOverviewContainer = () => (
  <>
    <Feed />
    <CommunityWelcome />
  </>
);

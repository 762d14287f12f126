import { useEffect, useState } from 'react';
import { shallowEqual } from 'react-redux';
import type { SearchQuery } from '@/common/search/searchQuery';
import { enhancedFormBinder } from '@/forms/state/enhancedFormBinder';
import { formNames } from '@/forms/tables/formNames';
import { useIsInView } from '@/navigation/appearance';
import { paginationTypes } from '@/store/collections/collectionReducer';
import { sortOrders } from '@/store/collections/queryTables';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { type Load, useLoad } from '@/ui/loading/useLoad';
import { allCommunityGroupsByCategorySelector } from '../api/communitySelectors';
import {
  getCommunityWithQuery,
  getFollowingPostsForMember,
  getNewsFeed,
  reloadCommunityPosts,
} from '../api/feedActions';
import { getCommunityGroups } from '../api/groupActions';
import { getCommunityTags } from '../api/lookUpActions';
import { storedCommunityQuerySelector } from '../api/postSelectors';
import { COMMUNITY_FEED_TAB_IDS, setCommunityTab } from '../communityTab';
import { CommunityOverview } from './CommunityOverview';
import { CommunityWelcome } from './CommunityWelcome';
import { followingFeed, isSearchingSelector, mainFeed, tagCountSelector } from './feedSelectors';

const { POSTS, FOLLOWING } = COMMUNITY_FEED_TAB_IDS;
const { NEWEST } = sortOrders;

/** What the member last asked for. Asking the same again is a new turn, and loads again. */
type Wish = { turn: number; tab: number; sort: string; search?: SearchQuery };

const loadPosts =
  ({ turn, tab, sort, search }: Wish, isRefresh: boolean): AppThunk<Promise<unknown>> =>
  (dispatch) => {
    // Asked for until they have come once; after that they are at hand.
    const groups = dispatch(getCommunityGroups());
    const posts =
      turn === 0 && !isRefresh
        ? [getNewsFeed({ sort }, true), getFollowingPostsForMember()]
        : [search && !isRefresh ? getCommunityWithQuery({ query: search }) : reloadCommunityPosts(sort, tab)];
    return Promise.all([groups, ...posts.map((load) => dispatch(load))]);
  };

const BoundOverview = enhancedFormBinder<SearchQuery, { onSearch: (values: SearchQuery) => void }>({
  form: formNames.SEARCH_COMMUNITY,
  onSubmit: (values, _dispatch, { onSearch }) => onSearch(values),
})(CommunityOverview);

const VisitedOverview = () => {
  const dispatch = useAppDispatch();
  const [wish, setWish] = useState<Wish>({ turn: 0, tab: POSTS, sort: NEWEST });
  const ask = (change: Partial<Wish>) =>
    setWish(({ turn, tab, sort }) => ({ turn: turn + 1, tab, sort, ...change }));
  const ownLoad = useLoad((isRefresh) => loadPosts(wish, isRefresh), [wish.turn]);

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
  const list = useAppSelector(feed.list);
  const isEmptied = ids.length === 0 && list?.pagination.total === undefined;
  const isOnItsWay = useAppSelector((state) => isEmptied && feed.isLoading(state));
  const total = list?.pagination.total ?? 0;
  // A cursor knows its end; the total moves while others post.
  const isByCursor = list?.pagination.type === paginationTypes.PAGINATION_PARTITION;
  const hasMore = isByCursor ? !list.pagination.atEnd : (list?.refs.length ?? 0) < total;

  // A refresh, the filters and the composer empty the list, too, which must not look like a feed without posts.
  const load: Load =
    ownLoad.status === 'loaded' && isEmptied
      ? {
          ...ownLoad,
          status: isOnItsWay || ownLoad.isRefreshing ? 'loading' : 'failed',
          retry: () => ask({}),
        }
      : ownLoad;

  return (
    <BoundOverview
      load={load}
      ids={ids}
      total={total}
      loadMore={
        hasMore
          ? () => (isFollowing ? getFollowingPostsForMember(true) : getCommunityWithQuery({ loadMore: true }))
          : undefined
      }
      tab={wish.tab}
      isFollowing={isFollowing}
      isSearching={isSearching}
      query={useAppSelector((state) => storedCommunityQuerySelector(state).query)}
      filterCount={useAppSelector(tagCountSelector)}
      groups={useAppSelector(allCommunityGroupsByCategorySelector)}
      setTab={(tab) => ask({ tab })}
      onSortChange={({ value }) => ask({ sort: value })}
      onSearch={(search) => ask({ search })}
      onCancel={() => ask({ sort: NEWEST })}
    />
  );
};

/** All tabs are drawn at sign-in, but this one costs nothing until it is first opened. */
export const CommunityOverviewContainer = () => {
  const isInView = useIsInView();
  const [isVisited, setIsVisited] = useState(false);
  if (isInView && !isVisited) setIsVisited(true);
  return (
    isVisited && (
      <>
        <VisitedOverview />
        <CommunityWelcome isInView={isInView} />
      </>
    )
  );
};

import { requireOwnId } from '@/auth/account/requireOwnId';
import { clearFilterSections } from '@/common/search/filterGroups';
import { filterContentTypes } from '@/common/search/searchFilterDefinitions';
import { sortOptions } from '@/common/search/searchFormConfig';
import { type SearchQuery, SearchType, updateSearchQuery } from '@/common/search/searchQuery';
import { formValuesSelector } from '@/forms/state/formSelectors';
import { formNames } from '@/forms/tables/formNames';
import { apiGetCollection, nextOrAnew } from '@/gateway/apiGetCollection';
import { gatewayIds } from '@/gateway/gatewayIds';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { collectionClearAll } from '@/store/collections/collectionActions';
import {
  COLLECTION_WILDCARD,
  communityGroupPostsCollectionId,
  communityPostsCollectionId,
  memberCommunityFollowingPostsCollectionId,
  memberCommunityPostsCollectionId,
  searchResultsCollectionId,
  trendingCommunityPostsCollectionId,
} from '@/store/collections/collectionIds';
import { type CollectionViewId, collectionViewIds } from '@/store/collections/collectionViewIds';
import { sortOrders } from '@/store/collections/queryTables';
import type { EntityId } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk, RootState } from '@/store/types';
import { COMMUNITY_FEED_TAB_IDS } from '../communityTab';
import {
  afterLastHeld,
  buildPostFilters,
  getPostList,
  POSTS_PER_PAGE,
  type PostFilters,
  pageByOffset,
  postPage,
  tagsParameter,
} from './postLists';
import { storedCommunityQuerySelector } from './postSelectors';

const GET_POSTS_OVERVIEW = 'communityActions/GET_POSTS_OVERVIEW';
export const COMMUNITY_FEED = 'communityActions/COMMUNITY_FEED';
export const GET_FOLLOWING_POSTS_FOR_MEMBER = 'communityActions/GET_FOLLOWING_POSTS_FOR_MEMBER';
export const GET_COMMUNITY_POSTS = 'communityActions/GET_COMMUNITY_POSTS';
export const GET_COMMUNITY_GROUP_POSTS = 'communityActions/GET_COMMUNITY_GROUP_POSTS';
const GET_POSTS_FOR_MEMBER = 'communityActions/GET_POSTS_FOR_MEMBER';

const RESULTS_PER_PAGE = 8;
const { NEWEST, RELEVANCE } = sortOrders;
const { POST_OVERVIEW, TRENDING_COMMUNITY_ARTICLES, COMMUNITY_GROUP_POSTS } = collectionViewIds;

type Loading = AppThunk<Promise<void>>;

const storeQuery = (query: SearchQuery) => updateSearchQuery({ query, type: SearchType.COMMUNITY });

/** What the list is searched for, until the box is emptied. Words that stand in it unsent are no search. */
const searchedText = (state: RootState) =>
  formValuesSelector(formNames.SEARCH_COMMUNITY)(state).query
    ? (storedCommunityQuerySelector(state).query ?? null)
    : null;

/** The main feed, which is never filtered by tags. */
export const getNewsFeed =
  (options: PostFilters = {}, noCache = false): Loading =>
  async (dispatch, getState) => {
    const { limit, includePinnedFirst = true, loadMore, includeLastLike } = options;
    const sort = options.sort || NEWEST;
    const collectionId = communityPostsCollectionId({ sort });
    if (noCache) dispatch(collectionClearAll(collectionId));
    dispatch(storeQuery({ includePinnedFirst, query: null, sort }));
    await dispatch(
      getPostList(COMMUNITY_FEED, {
        ...buildPostFilters({ sort, limit, includePinnedFirst, loadMore, includeLastLike }),
        path: `/profiles/${requireOwnId(getState)}/community-feed`,
        collectionId,
        view: POST_OVERVIEW,
        noCache,
      }),
    );
  };

export const getFollowingPostsForMember =
  (loadMore = false, chosenSort?: string, noCache = false): Loading =>
  async (dispatch, getState) => {
    const profileId = requireOwnId(getState);
    const sort = chosenSort ?? storedCommunityQuerySelector(getState()).sort;
    // It may be read behind a search, which then goes on.
    dispatch(storeQuery({ query: searchedText(getState()), sort }));
    await dispatch(
      getPostList(GET_FOLLOWING_POSTS_FOR_MEMBER, {
        path: `/profiles/${profileId}/community-feed/following`,
        collectionId: memberCommunityFollowingPostsCollectionId({ profileId, sort }),
        requestData: { sort },
        requestPagination: pageByOffset(POSTS_PER_PAGE, loadMore),
        noCache,
      }),
    );
  };

/** The text search: by relevance, or with any other sort newest first. */
export const getCommunityPosts = (
  query: SearchQuery = {},
  loadMore = false,
  target: CollectionViewId = POST_OVERVIEW,
  noCache = false,
): Loading => {
  const sort = query.sort && query.sort !== '0' ? NEWEST : undefined;
  const requestData = { ...query, sort, tags: tagsParameter(query.tags) };
  return getPostList(GET_COMMUNITY_POSTS, {
    path: '/posts/search',
    collectionId: searchResultsCollectionId({ ...requestData, type: SearchType.COMMUNITY }),
    requestData,
    requestPagination: pageByOffset(Number(query.limit) || RESULTS_PER_PAGE, loadMore),
    view: target,
    noCache,
  });
};

type QueryLoad = { query?: SearchQuery; loadMore?: boolean; refresh?: boolean };

/** Search results where the query has a text, else the main feed. Further pages go by the stored query. */
export const getCommunityWithQuery =
  ({ query = {}, loadMore = false, refresh = false }: QueryLoad = {}): Loading =>
  (dispatch, getState) => {
    const asked = loadMore ? storedCommunityQuerySelector(getState()) : query;
    const allowed = sortOptions(filterContentTypes.COMMUNITY, typeof asked.query === 'string');
    const record = {
      ...asked,
      includePinnedFirst: !loadMore && !asked.query,
      sort: allowed.find((sort) => sort === asked.sort) ?? (asked.query ? RELEVANCE : NEWEST),
    };
    dispatch(storeQuery(record));
    return dispatch(
      record.query ? getCommunityPosts(record, loadMore, undefined, refresh) : getNewsFeed(record, refresh),
    );
  };

export const clearCommunityPostsCollectionIds =
  (tab?: number): AppThunk =>
  (dispatch) => {
    const isFollowing = tab === COMMUNITY_FEED_TAB_IDS.FOLLOWING;
    const feeds = isFollowing ? memberCommunityFollowingPostsCollectionId() : communityPostsCollectionId();
    dispatch(collectionClearAll(feeds));
    dispatch(collectionClearAll(`searchResults[${SearchType.COMMUNITY}${COLLECTION_WILDCARD}`));
  };

/** Empties what the tab shows and reads its first page; rejects when that fails. */
export const reloadCommunityPosts =
  (chosenSort?: string, chosenTab?: number): Loading =>
  (dispatch, getState) => {
    const query = searchedText(getState());
    const stored = storedCommunityQuerySelector(getState());
    const tab = chosenTab ?? getState().community.selectedCommunityTab;
    const sort = chosenSort || stored.sort;
    dispatch(clearCommunityPostsCollectionIds(tab));
    if (query) return dispatch(getCommunityWithQuery({ refresh: true, query: { ...stored, query } }));
    if (tab === COMMUNITY_FEED_TAB_IDS.FOLLOWING)
      return dispatch(getFollowingPostsForMember(false, sort, true));
    return dispatch(getNewsFeed({ ...stored, sort, includePinnedFirst: true }, true));
  };

/** After a write, which stays a success although the lists can't be read anew. Never rejects. */
export const refreshCommunityPosts =
  (sort?: string, tab?: number): Loading =>
  (dispatch) =>
    dispatch(reloadCommunityPosts(sort, tab)).catch((errorObject: Error) => {
      captureErrorReport({ errorMessage: `Error refreshing posts, ${errorObject.message}`, errorObject });
    });

export const clearCommunityFilterSections = clearFilterSections(filterContentTypes.COMMUNITY);

export const getCommunityGroupPosts =
  (
    slug: string,
    options: Omit<PostFilters, 'includePinnedFirst' | 'containerId'> = {},
    noCache = false,
  ): Loading =>
  (dispatch) => {
    const filters = buildPostFilters(options);
    const collectionId = communityGroupPostsCollectionId({ slug, sort: filters.requestData.sort });
    if (options.loadMore === false) dispatch(collectionClearAll(collectionId));
    return dispatch(
      getPostList(GET_COMMUNITY_GROUP_POSTS, {
        ...filters,
        path: `/community-groups/${encodeURIComponent(slug)}/posts`,
        collectionId,
        view: COMMUNITY_GROUP_POSTS,
        noCache,
      }),
    );
  };

/** Unlike those of the feeds, these posts keep their groups inside them. */
export const getPostsForMember =
  (profileId: EntityId, loadMore = false): Loading =>
  async (dispatch) => {
    await dispatch(
      apiGetCollection(
        GET_POSTS_FOR_MEMBER,
        gatewayIds.GATEWAY_COMMUNITY_AUTH,
        `/profiles/${profileId}/posts`,
        memberCommunityPostsCollectionId({ profileId }),
        nextOrAnew(POSTS_PER_PAGE, loadMore),
        { answer: postPage, entityType: entityTypes.POST, caching: false },
      ),
    );
  };

type OverviewFilters = Pick<
  PostFilters,
  'tags' | 'onlyMe' | 'sort' | 'postType' | 'isDeleted' | 'limit' | 'includePinnedFirst'
>;

export const getPostsOverview =
  (
    filters: OverviewFilters = {},
    containerId: PostFilters['containerId'] = null,
    refresh = false,
    loadMore = false,
    target: CollectionViewId = POST_OVERVIEW,
  ): Loading =>
  (dispatch) => {
    const { includeCommunityGroupPinnedFirst, ...requestData } = buildPostFilters({
      ...filters,
      containerId,
    }).requestData;
    const { postType, sort, limit = POSTS_PER_PAGE } = filters;
    const collectionId =
      target === TRENDING_COMMUNITY_ARTICLES
        ? trendingCommunityPostsCollectionId({ postType, sort })
        : communityPostsCollectionId({ ...requestData, postType, sort });
    const isByCursor = loadMore && requestData.sort.endsWith('id');
    return dispatch(
      getPostList(GET_POSTS_OVERVIEW, {
        gateway: gatewayIds.GATEWAY_COMMUNITY_V2_AUTH,
        path: '/posts',
        collectionId,
        requestData,
        requestPagination: isByCursor ? { limit, from: afterLastHeld } : pageByOffset(limit, loadMore),
        view: target,
        noCache: refresh,
      }),
    );
  };

/** The four newest posts, as the home screen shows them. */
export const getTrendingPosts = (refresh = false) =>
  getPostsOverview({ sort: NEWEST, limit: 4 }, null, refresh, false, TRENDING_COMMUNITY_ARTICLES);

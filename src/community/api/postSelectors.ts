import { createSelector } from 'reselect';
import { type SearchQuery, SearchType } from '@/common/search/searchQuery';
import type { CommunityPost } from '@/common/tiles/posts/records';
import { communityGroupPostsCollectionId } from '@/store/collections/collectionIds';
import { makeCollectionSelector, type RefWithData } from '@/store/collections/collectionSelector';
import { collectionViewIds } from '@/store/collections/collectionViewIds';
import { makeCollectionPaginationViewSelector } from '@/store/collections/paginationViews';
import { entityTypes } from '@/store/entities/entityTypes';
import type { RootState } from '@/store/types';

const UNJOINED_GROUP_PREVIEW = 5;
const noQuery: SearchQuery = {};

export const storedCommunityQuerySelector = (state: RootState): SearchQuery =>
  state.searchQuery.queries[SearchType.COMMUNITY] ?? noQuery;

/** What is held, each at its first place: pages overlap when the list has moved in between. */
export const eachOnce = <Item extends { id: string | number }>(
  items: readonly (Item | null | undefined)[],
) => [...new Map(items.flatMap((item) => (item ? [[item.id, item] as const] : []))).values()];

type PostRef = RefWithData<CommunityPost>;

const arranged = (refs: (PostRef | null)[], pin?: 'isPinned' | 'isCommunityGroupPinned') => {
  const rank = ({ data }: PostRef) => Number(Boolean(pin && data?.[pin]));
  return eachOnce(refs.filter((ref) => ref?.data)).sort((a, b) => rank(b) - rank(a));
};

const postsOf = (refs: PostRef[]) => refs.flatMap(({ data }) => data ?? []);

const overviewWindow = makeCollectionPaginationViewSelector(
  collectionViewIds.POST_OVERVIEW,
  entityTypes.POST,
);
const postList = makeCollectionSelector(entityTypes.POST);
// Not the shared view, which another group's page opened on top takes over.
const groupPosts = (state: RootState, slug: string, sort: string) =>
  postList(state, { collectionId: communityGroupPostsCollectionId({ slug, sort }) });

export const sortedCommunityPinnedPostSelector = createSelector([overviewWindow], (shown) => ({
  ...shown,
  entityRefs: arranged(shown.entityRefs, 'isPinned'),
}));

export const groupSortedCommunityPinnedPostSelector = createSelector([groupPosts], (shown) => ({
  ...shown,
  entities: postsOf(arranged(shown.entityRefs, 'isCommunityGroupPinned')),
}));

export const unjoinedGroupCommunityPostSelector = createSelector([groupPosts], (shown) => ({
  ...shown,
  entities: postsOf(arranged(shown.entityRefs)).slice(0, UNJOINED_GROUP_PREVIEW),
}));

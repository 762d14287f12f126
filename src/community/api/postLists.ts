import { addCommunityGroupEntitiesFromPosts, transformCommunityPost } from '@/common/tiles/posts/postGroups';
import { communityPostSchema } from '@/common/tiles/posts/records';
import { apiGetCollection, GET_NEXT, type PaginationParams } from '@/gateway/apiGetCollection';
import { getDefaultApiEntityTransform } from '@/gateway/apiGetEntity';
import { type GatewayId, gatewayIds } from '@/gateway/gatewayIds';
import * as s from '@/gateway/schema';
import { collectionRemoveRefs } from '@/store/collections/collectionActions';
import { COLLECTION_WILDCARD } from '@/store/collections/collectionIds';
import type { CollectionViewId } from '@/store/collections/collectionViewIds';
import { showWindow } from '@/store/collections/paginationViews';
import { postTypes, sortOrders } from '@/store/collections/queryTables';
import type { EntityRef } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';
import { convertBitwiseToArray, type Mask } from '@/ui/numbers/bitwiseFilterHelpers';

export const POSTS_PER_PAGE = 10;

export type PostFilters = {
  tags?: unknown;
  onlyMe?: boolean;
  sort?: string;
  postType?: number;
  isDeleted?: boolean;
  includePinnedFirst?: boolean;
  includeCommunityGroupPinnedFirst?: boolean;
  includeTrending?: boolean;
  includeLastLike?: boolean;
  loadMore?: boolean;
  limit?: number;
  containerId?: string | number | null;
};

/** A mask of tags as requests send it: 10 is "1,3". */
export const tagsParameter = (mask: unknown) => convertBitwiseToArray(mask as Mask).join(',') || undefined;

export const pageByOffset = (limit: number, loadMore = false) => ({ limit, offset: loadMore ? GET_NEXT : 0 });

export const afterLastHeld = { param: 'sinceId', key: 'id' };

const sortFields: Record<string, string> = {
  [sortOrders.LATEST_ACTIVITY_DATE]: 'latestActivityDate',
  [sortOrders.MOST_LIKED]: 'likesCount',
};

/** A list that is paged by cursor goes on after its last post; to begin anew it must be emptied. */
const pagingOf = (sort: string, limit: number, loadMore: boolean): PaginationParams => {
  const key = sortFields[sort];
  if (key) return { limit, from: afterLastHeld, andFrom: { param: 'sinceSortFieldValue', key } };
  return sort.endsWith('id') ? { limit, from: afterLastHeld } : pageByOffset(limit, loadMore);
};

export const buildPostFilters = (filters: PostFilters = {}) => {
  const sort = filters.sort || sortOrders.NEWEST;
  return {
    requestData: {
      includeLastLike: filters.includeLastLike ?? true,
      postType: filters.postType ?? postTypes.POST,
      sort,
      includePinnedFirst: filters.includePinnedFirst ?? false,
      includeCommunityGroupPinnedFirst: filters.includeCommunityGroupPinnedFirst ?? false,
      isDeleted: filters.isDeleted ?? false,
      includeTrending: filters.includeTrending,
      onlyCurrentUser: filters.onlyMe || undefined,
      containerId: filters.containerId ?? undefined,
      tags: tagsParameter(filters.tags),
    },
    requestPagination: pagingOf(sort, filters.limit ?? POSTS_PER_PAGE, filters.loadMore ?? true),
  };
};

export const postPage = s.page(s.feed(communityPostSchema));

type PostListRequest = {
  gateway?: GatewayId;
  path: string;
  collectionId: string;
  requestData?: Record<string, unknown>;
  requestPagination: PaginationParams;
  view?: CollectionViewId;
  noCache?: boolean;
};

const showWhole =
  (view: CollectionViewId, collection: string): AppThunk =>
  (dispatch, getState) => {
    const limit = getState().collections[collection]?.refs.length ?? 0;
    dispatch(showWindow(view, { collection, offset: 0, limit }, false));
  };

/** Fetches a page of posts into their list, and stores their groups. */
export const getPostList =
  (actionType: string, request: PostListRequest): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { gateway = gatewayIds.GATEWAY_COMMUNITY_AUTH, path, collectionId, view } = request;
    // The view turns to the list when it is asked for, so that a late answer can't turn it back.
    if (view) dispatch(showWhole(view, collectionId));
    const { result, fromCache, meanwhile } = await dispatch(
      apiGetCollection(actionType, gateway, path, collectionId, request.requestPagination, {
        answer: postPage,
        requestData: request.requestData,
        entityType: entityTypes.POST,
        transformEntity: transformCommunityPost,
        caching: request.noCache ? false : undefined,
      }),
    );
    if (fromCache) return;
    const stamp = getDefaultApiEntityTransform(path, actionType);
    dispatch(addCommunityGroupEntitiesFromPosts(result.data, stamp, meanwhile));
    if (view && getState().view.collectionPagination[view]?.collection === collectionId) {
      dispatch(showWhole(view, collectionId));
    }
  };

/** The service no longer counts it, so a list that kept its place would skip an item on the next page. */
export const removeFromEveryList = ({ type, id }: EntityRef) =>
  collectionRemoveRefs(COLLECTION_WILDCARD, [
    { type, id: Number(id) },
    { type, id: String(id) },
  ]);

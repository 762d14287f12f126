import { type ImageInput, imageInputRestFormatter } from '@/common/tiles/posts/imageInputRestFormatter';
import {
  type CommunityComment,
  communityCommentSchema,
  editedWritingSchema,
  type PostMedia,
} from '@/common/tiles/posts/records';
import { apiGetCollection, nextOrAnew, type PaginationParams } from '@/gateway/apiGetCollection';
import { apiGetEntity } from '@/gateway/apiGetEntity';
import { statusOf } from '@/gateway/GatewayError';
import { gatewayIds } from '@/gateway/gatewayIds';
import { accepting, apiDelete, apiGet, apiPatch, apiPost } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { debugLog } from '@/platform/reporting/debugLog';
import {
  COLLECTION_REPLACE,
  COLLECTION_SET_PAGINATION,
  collectionAction,
  collectionClearAll,
  collectionPartitionCheckComplete,
  collectionUnshift,
} from '@/store/collections/collectionActions';
import { communityCommentsCollectionId } from '@/store/collections/collectionIds';
import { paginationTypes } from '@/store/collections/collectionReducer';
import { sortOrders } from '@/store/collections/queryTables';
import { getEntity } from '@/store/entities/entitiesReducer';
import { type EntityId, type EntityRef, removeEntities, setEntity } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk, RootState } from '@/store/types';
import { updateCommentsCountPost } from './postActions';
import { removeFromEveryList } from './postLists';

export const GET_DISCUSSION_COMMENTS = 'communityActions/GET_DISCUSSION_COMMENTS';
const GET_NEWEST_COMMENTS = 'communityActions/GET_NEWEST_COMMENTS';
const GET_COMMENT = 'communityActions/GET_COMMENT';
export const CREATE_COMMUNITY_COMMENT = 'communityActions/CREATE_COMMUNITY_COMMENT';
const EDIT_COMMUNITY_COMMENT = 'communityActions/EDIT_COMMUNITY_COMMENT';
const DELETE_COMMENT = 'communityActions/DELETE_COMMENT';

declare module '@/store/actions' {
  interface Payloads {
    [CREATE_COMMUNITY_COMMENT]: Promise<{ data: CommunityComment }>;
  }
}

const log = debugLog('commentActions');

const { GATEWAY_COMMUNITY_AUTH: V1, GATEWAY_COMMUNITY_V2_AUTH: V2 } = gatewayIds;
const { COMMENT, POST } = entityTypes;
const AROUND_A_LINK = 3;
const NEWEST_COMMENTS = 20;
const answer = s.wrapped(communityCommentSchema);
const edited = s.wrapped(editedWritingSchema);
const commentPage = s.page(s.feed(communityCommentSchema));

/** A post's comments, or a comment's replies; those read around a linked one are a list of their own. */
type CommentList = { parentId: EntityId; parentIsComment: boolean; deeplink?: boolean };

const getComments = (list: CommentList, paging: PaginationParams) =>
  apiGetCollection(GET_DISCUSSION_COMMENTS, V2, '/comments', communityCommentsCollectionId(list), paging, {
    answer: commentPage,
    requestData: list.parentIsComment
      ? { parentId: list.parentId, sort: sortOrders.OLDEST }
      : { discussionId: list.parentId, sort: sortOrders.NEWEST },
    entityType: COMMENT,
    caching: false,
  });

/** Where the member's own new replies wait until paging, oldest first, reaches them. */
export const ownRepliesCollectionId = (parentId: EntityId) =>
  `${communityCommentsCollectionId({ parentId, parentIsComment: true })}/own`;

export const getDiscussionComments = (
  parentId: EntityId,
  parentIsComment = false,
  loadMore = false,
  limit = 10,
) => getComments({ parentId, parentIsComment }, nextOrAnew(limit, loadMore));

/** Of a post, or with `parentId` the replies to that comment. Stores nothing. */
export const getNewestComments = (discussionId: EntityId, parentId?: EntityId) =>
  apiGet(
    GET_NEWEST_COMMENTS,
    V2,
    '/comments',
    {
      ...(parentId ? { parentId } : { discussionId }),
      sort: sortOrders.NEWEST,
      limit: NEWEST_COMMENTS,
      offset: 0,
    },
    { answer: commentPage },
  );

const countIn = ({ entities }: RootState, { parentId, parentIsComment }: CommentList) =>
  parentIsComment
    ? getEntity(entities, COMMENT, parentId)?.repliesCount
    : getEntity(entities, POST, parentId)?.commentsCount;

export const getDiscussionCommentsForDeeplink =
  (
    parentId: EntityId,
    parentIsComment: boolean,
    linkedCommentId: EntityId,
    { next = false, previous = false } = {},
  ): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    if (next && previous) {
      throw new Error(
        'The next and previous options of getDiscussionCommentsForDeeplink are mutually exclusive',
      );
    }
    const list = { parentId, parentIsComment, deeplink: true };
    const collectionId = communityCommentsCollectionId(list);
    const isFirstPage = !next && !previous;
    // What is held lies around an earlier link.
    if (isFirstPage) dispatch(collectionClearAll(collectionId));

    const holdsAny = Boolean(getState().collections[collectionId]?.refs.length);
    const cursor = { key: 'id', value: holdsAny ? undefined : linkedCommentId };
    const paging = (isFirstPage ? parentIsComment : next)
      ? { from: { param: 'sinceId', ...cursor } }
      : { until: { param: 'untilId', ...cursor } };
    const result = await dispatch(getComments(list, { limit: AROUND_A_LINK, ...paging }));

    // Where the first page was empty, the list ends at the link, also once its other side has been read.
    if (!holdsAny && !(isFirstPage && result.result.data.length)) {
      const pagination = {
        type: paginationTypes.PAGINATION_PARTITION,
        ...(parentIsComment ? { atEnd: true } : { atBegin: true }),
      };
      dispatch(collectionAction(COLLECTION_SET_PAGINATION, collectionId, pagination));
    }

    const count = countIn(getState(), list);
    if (isFirstPage && count !== undefined) dispatch(collectionPartitionCheckComplete(collectionId, count));
    return result;
  };

export const createCommunityComment = (
  discussionId: EntityId,
  discussionTitle: string | undefined,
  discussionKind: number,
  message: string,
  parentId?: EntityId | null,
  images: readonly ImageInput[] = [],
) =>
  apiPost(
    CREATE_COMMUNITY_COMMENT,
    V2,
    '/comments',
    {
      message,
      discussionKind,
      discussionId,
      discussionTitle,
      parentId: parentId ?? undefined,
      media: imageInputRestFormatter(images) ?? null,
    },
    accepting(200, answer),
  );

/** Replies are paged oldest first, so a new one must not take the place of one that is still to come. */
const addReply =
  (list: CommentList, ref: EntityRef): AppThunk =>
  (dispatch, getState) => {
    const collectionId = communityCommentsCollectionId(list);
    const held = getState().collections[collectionId];
    if (!held) return;
    const { total, atEnd } = held.pagination;
    const isCounted = typeof total === 'number';
    const isAtEnd = atEnd ?? (isCounted && held.refs.length >= total);
    const refs = isAtEnd ? [...held.refs, ref] : held.refs;
    const pagination = isCounted ? { ...held.pagination, total: total + 1 } : held.pagination;
    dispatch(collectionAction(COLLECTION_REPLACE, collectionId, { refs, pagination }));
    if (!isAtEnd) dispatch(collectionUnshift(ownRepliesCollectionId(list.parentId), ref));
  };

const isListed = ({ collections }: RootState, { id }: EntityRef, list: CommentList) =>
  [communityCommentsCollectionId(list), ownRepliesCollectionId(list.parentId)].some((collectionId) =>
    collections[collectionId]?.refs.some((ref) => ref?.id === id),
  );

/** Stores what `createCommunityComment` has answered, and shows it in its lists and in the post's count. */
export const showNewComment =
  (discussionId: EntityId, comment: CommunityComment): AppThunk =>
  (dispatch, getState) => {
    const { id, parentId } = comment;
    const ref = { type: COMMENT, id };
    dispatch(setEntity(COMMENT, id, comment));
    const list = { parentId: parentId ?? discussionId, parentIsComment: Boolean(parentId) };
    // On a slow line the thread may have been read with it before the answer came.
    if (isListed(getState(), ref, list)) return;
    if (parentId) {
      for (const deeplink of [false, true]) dispatch(addReply({ ...list, deeplink }, ref));
      // The other replies may not have been read.
      if (!isListed(getState(), ref, list))
        dispatch(collectionUnshift(ownRepliesCollectionId(parentId), ref));
      return;
    }
    for (const deeplink of [false, true]) {
      dispatch(collectionUnshift(communityCommentsCollectionId({ parentId: discussionId, deeplink }), ref));
    }
    dispatch(updateCommentsCountPost(discussionId, 1));
  };

/** A picture that stays comes as its address. */
export const editCommunityComment =
  (
    commentId: EntityId,
    oldPicture: PostMedia | null | undefined,
    message: string,
    images: readonly (ImageInput | string)[] = [],
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const [first] = images;
    const media = imageInputRestFormatter(first ? [typeof first === 'string' ? { data: first } : first] : []);
    const picture = media?.content !== oldPicture?.content && (media ? { media } : { deleteMedia: true });
    const { data } = await dispatch(
      apiPatch(
        EDIT_COMMUNITY_COMMENT,
        V2,
        `/comments/${commentId}`,
        { message, ...picture },
        accepting(200, edited),
      ),
    );
    dispatch(setEntity(COMMENT, commentId, { message, media: data.media, mentions: data.mentions }, true));
  };

/** Never rejects: false says that the comment is still there. */
export const deleteComment =
  (id: EntityId, postId: EntityId, parentIsComment = false): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const path = `/comments/${id}`;
    try {
      await dispatch(apiDelete(DELETE_COMMENT, V1, path));
    } catch (error) {
      log('dispatch delete comment failed', error);
      return false;
    }
    // The service may keep it as a notice, which must not inherit its text or picture.
    await dispatch(
      apiGetEntity(GET_COMMENT, V2, path, COMMENT, id, { answer, caching: false, mergeExisting: false }),
    ).catch((error) => {
      if (statusOf(error) !== 404) return;
      dispatch(removeFromEveryList({ type: COMMENT, id }));
      dispatch(removeEntities(id, COMMENT));
      if (!parentIsComment) dispatch(updateCommentsCountPost(postId, -1));
    });
    return true;
  };

import { requireOwnId } from '@/auth/account/requireOwnId';
import { type ImageInput, imageInputRestFormatter } from '@/common/tiles/posts/imageInputRestFormatter';
import { addCommunityGroupEntitiesFromPosts, transformCommunityPost } from '@/common/tiles/posts/postGroups';
import { type CommunityPost, communityPostSchema, editedWritingSchema } from '@/common/tiles/posts/records';
import { apiGetEntity, getDefaultApiEntityTransform } from '@/gateway/apiGetEntity';
import { statusOf } from '@/gateway/GatewayError';
import { gatewayIds } from '@/gateway/gatewayIds';
import { accepting, apiDelete, apiGet, apiPatch, apiPost } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { collectionClearAll, collectionClearIfContainsRef } from '@/store/collections/collectionActions';
import {
  communityPostsCollectionId,
  communityRelatedPostsCollectionId,
} from '@/store/collections/collectionIds';
import { getEntity } from '@/store/entities/entitiesReducer';
import { type EntityId, removeEntities, setEntity } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';
import { GET_POST_DETAIL } from '../postView';
import { getPostList, POSTS_PER_PAGE, pageByOffset, postPage, removeFromEveryList } from './postLists';

const GET_RELATED_POSTS = 'communityActions/GET_RELATED_POSTS';
const GET_OWN_NEWEST_POSTS = 'communityActions/GET_OWN_NEWEST_POSTS';
export const CREATE_COMMUNITY_POST = 'communityActions/CREATE_COMMUNITY_POST';
const EDIT_COMMUNITY_POST = 'communityActions/EDIT_COMMUNITY_POST';
const DELETE_POST = 'communityActions/DELETE_POST';

const { GATEWAY_COMMUNITY_AUTH: V1, GATEWAY_COMMUNITY_V2_AUTH: V2 } = gatewayIds;
const { POST } = entityTypes;
const RELATED_POSTS = 4;
const answer = s.wrapped(communityPostSchema);
const edited = s.wrapped(editedWritingSchema);

export const getPostDetail =
  (postId: EntityId): AppThunk<Promise<{ entity: CommunityPost; fromCache: boolean }>> =>
  async (dispatch) => {
    const path = `/posts/${postId}`;
    const { meanwhile, ...result } = await dispatch(
      apiGetEntity(GET_POST_DETAIL, V2, path, POST, postId, {
        answer,
        requestData: { includeLastLike: true },
        caching: false,
        updateEntityView: 'view.pages.communityDetail.post',
        // A picture taken off since is merely absent from the answer, and would outlive the merge.
        transformEntity: (post) => ({ ...transformCommunityPost(post), media: post.media }),
      }),
    );
    const stamp = getDefaultApiEntityTransform(path, GET_POST_DETAIL);
    dispatch(addCommunityGroupEntitiesFromPosts(result.entity, stamp, meanwhile));
    return result;
  };

export const getRelatedPosts = (postId: EntityId) =>
  getPostList(GET_RELATED_POSTS, {
    gateway: V2,
    path: `/posts/${postId}/related`,
    collectionId: communityRelatedPostsCollectionId({ postId }),
    requestPagination: pageByOffset(RELATED_POSTS),
  });

/** Stores nothing. */
export const getOwnNewestPosts =
  (): AppThunk<Promise<{ data: CommunityPost[] }>> => async (dispatch, getState) => {
    const path = `/profiles/${requireOwnId(getState)}/posts`;
    return dispatch(
      apiGet(GET_OWN_NEWEST_POSTS, V1, path, { limit: POSTS_PER_PAGE, offset: 0 }, { answer: postPage }),
    );
  };

export type PostDraft = {
  title: string;
  /** With its mentions in the stored form. */
  text: string;
  tags?: EntityId[];
  images?: readonly ImageInput[] | null;
  communityGroupId?: number | null;
};

const bodyOf = ({ title, text, tags = [], communityGroupId }: PostDraft) => ({
  title,
  text,
  tags: tags.map(Number),
  communityGroupId: communityGroupId ?? undefined,
});

export const createCommunityPost =
  (draft: PostDraft & { containerId?: EntityId }): AppThunk<Promise<unknown>> =>
  async (dispatch) => {
    const media = imageInputRestFormatter(draft.images) ?? null;
    const body = { ...bodyOf(draft), media, containerId: draft.containerId };
    const created = await dispatch(apiPost(CREATE_COMMUNITY_POST, V2, '/posts', body, accepting(200)));
    dispatch(collectionClearAll(communityPostsCollectionId()));
    return created;
  };

export const editCommunityPost =
  ({ previousPost, ...draft }: PostDraft & { previousPost: CommunityPost }): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { id } = previousPost;
    const body = bodyOf(draft);
    const media = imageInputRestFormatter(draft.images);
    const picture = media?.content
      ? media.content !== previousPost.media?.content && { media }
      : { deleteMedia: true };
    const { data } = await dispatch(
      apiPatch(EDIT_COMMUNITY_POST, V2, `/posts/${id}`, { ...body, ...picture }, accepting(200, edited)),
    );
    const { title, text, tags } = body;
    dispatch(setEntity(POST, id, { title, text, tags, media: data.media, mentions: data.mentions }, true));
  };

/** The service may keep a deleted post; only reading it again tells. */
const readDeletedPost =
  (id: EntityId): AppThunk<Promise<unknown>> =>
  (dispatch) =>
    dispatch(apiGetEntity(GET_POST_DETAIL, V2, `/posts/${id}`, POST, id, { answer, caching: false })).catch(
      (error) => {
        if (statusOf(error) !== 404) return;
        dispatch(collectionClearIfContainsRef(communityRelatedPostsCollectionId(), { type: POST, id }));
        dispatch(removeFromEveryList({ type: POST, id }));
        dispatch(removeEntities(id, POST));
      },
    );

/** Resolves as soon as the service has taken the delete; the lists follow. */
export const deletePost =
  (postId: EntityId): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(apiDelete(DELETE_POST, V1, `/posts/${postId}`));
    void dispatch(readDeletedPost(postId));
  };

export const updateCommentsCountPost =
  (postId: EntityId, delta: number): AppThunk =>
  (dispatch, getState) => {
    const post = getEntity(getState().entities, POST, postId);
    if (post)
      dispatch(
        setEntity(POST, postId, { commentsCount: Math.max(0, (post.commentsCount ?? 0) + delta) }, true),
      );
  };

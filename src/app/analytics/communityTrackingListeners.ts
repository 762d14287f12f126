/*
 * Registers the listeners for community posts, comments and opened posts, and sends one analytics
 * event for each that qualifies. What the service made, such as a new id, is read from the answer,
 * while the target of a comment is read from the request kept in meta. Categories and keys depend
 * on where the post lives.
 */
import { dataLayerCustomEvent } from '@/analytics/dataLayer';
import { Category, DataLayerKeys } from '@/analytics/dataLayerConstants';
import { entityCategoryMap } from '@/analytics/entityMaps';
import type { ListenerModule } from '@/analytics/listenerModule';
import { getEntityTypeFromRelatedEntityKind } from '@/common/interactions/interactionKinds';
import type { CommunityPost } from '@/common/tiles/posts/records';
import { CREATE_COMMUNITY_COMMENT } from '@/community/api/commentActions';
import { CREATE_COMMUNITY_POST } from '@/community/api/postActions';
import { GET_POST_DETAIL } from '@/community/postView';

const { POST_COMMUNITY, COMMENT_COMMUNITY, NAME_COMMUNITY, NAME_HALVORA_GROUP } = DataLayerKeys;

export const communityTrackingListeners: ListenerModule = (addListener) => {
  addListener(
    { actionType: CREATE_COMMUNITY_POST, phase: 'resolved', failure: 'Error tracking create post' },
    ({ payload }, getState) => {
      // A post that was taken is no failure, whatever the answer holds, so nothing has checked it.
      const { id, title, containerId } = (payload as { data: Partial<CommunityPost> }).data;
      // Category and name key are chosen together so that they always match. A post with
      // containerId 3 goes out under the group's pair, one without a containerId under the
      // community's.
      const [category, name] = containerId
        ? [Category.HALVORA_GROUP, NAME_HALVORA_GROUP]
        : [Category.COMMUNITY, NAME_COMMUNITY];
      dataLayerCustomEvent(
        { [POST_COMMUNITY]: 1, category, post: 1, postId: id, [name]: title, title },
        getState(),
        POST_COMMUNITY,
      );
    },
  );

  addListener(
    { actionType: CREATE_COMMUNITY_COMMENT, phase: 'resolved', failure: 'Error tracking create comment' },
    ({ payload, meta }, getState) => {
      // The target of the comment is taken from what was sent. The fallback to an empty object
      // leaves both fields undefined instead of throwing when meta has no request.
      const { discussionId, discussionKind } = (meta?.api?.data ?? {}) as {
        discussionId?: string | number;
        discussionKind?: number;
      };
      const type = getEntityTypeFromRelatedEntityKind(discussionKind);
      // Without a type there is no lookup and no category, but the event is still sent with its
      // ids.
      const category = type && entityCategoryMap[type];
      // postId is what was commented on, messageId is the new comment. The category goes out
      // twice, the second time as contentView.
      dataLayerCustomEvent(
        {
          category,
          comment: 1,
          [COMMENT_COMMUNITY]: 1,
          postId: discussionId,
          messageId: payload.data.id,
          contentView: category,
        },
        getState(),
        COMMENT_COMMUNITY,
      );
    },
  );

  addListener({ actionType: GET_POST_DETAIL, phase: 'resolved' }, ({ payload }, getState) => {
    const title = payload?.data.title;
    // A post without a title has nothing to tell under the name key, so no event is sent.
    if (title)
      dataLayerCustomEvent(
        { category: Category.COMMUNITY, [NAME_COMMUNITY]: title },
        getState(),
        NAME_COMMUNITY,
      );
  });
};

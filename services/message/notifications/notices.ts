// Who is told what. The seed and the running service go by the same rules.
import { type NotificationType, NotificationTypes as Types } from '@/account/notifications/notificationTypes';
import { AwardMap } from '@/common/awards/awardCatalogue';
import { RelatedEntityKind } from '@/common/interactions/interactionKinds';
import type { AwardRecord } from '../../community/awards/records';
import type { Post, PostComment } from '../../community/posts/records';
import type { Notice } from './records';

type Actor = { id: string; userName: string };

/**
 * Comment ids go out as strings; both stay undefined for a post, and parentCommentId also for a
 * comment without a parent.
 */
const about = (post: Post, actor: Actor, comment?: PostComment) => ({
  actorId: actor.id,
  commentAuthorUser: { userName: actor.userName },
  subject: { id: post.id, kind: RelatedEntityKind.POST, title: post.title, containerId: post.containerId },
  commentId: comment?.id.toString(),
  parentCommentId: comment?.parentId?.toString(),
});

const wordFor = (comment?: PostComment) => {
  if (!comment) return 'post';
  return comment.parentId ? 'reply' : 'comment';
};

/** Each member hears of a comment once, for their closest reason. Those whom it mentions hear of that instead. */
export function commentNotices(post: Post, comment: PostComment, actor: Actor): Notice[] {
  // Filled from the loosest reason to the closest, since a later set overwrites an earlier one for
  // the same member. Say 1 wrote the post, 2 and 1 commented, and 3 comments now: both get
  // COMMENT_CONVERSATION first, then 1 gets COMMENT_CREATED instead.
  const reasons = new Map<string, NotificationType>();
  const parent = post.comments.find(({ id }) => id === comment.parentId);
  for (const { id, parentId, authorId, deletionInfo } of post.comments) {
    // Only earlier, undeleted comments under the same parent count; comparing the ids also leaves
    // out the comment itself if the post already holds it.
    if (id < comment.id && parentId === comment.parentId && !deletionInfo) {
      reasons.set(authorId, parent ? Types.REPLY_CONVERSATION : Types.COMMENT_CONVERSATION);
    }
  }
  reasons.set(post.authorId, parent ? Types.REPLY_CREATED : Types.COMMENT_CREATED);
  // Comes last, so that a parent's author who also wrote the post hears of the reply to their own
  // comment.
  if (parent) reasons.set(parent.authorId, Types.COMMENT_REPLIED_CREATED);
  return [...reasons]
    .filter(([memberId]) => !comment.text.includes(`<@!${memberId}>`))
    .map(([memberId, _type]) => ({ memberId, _type, ...about(post, actor, comment) }));
}

const mentionTypes = {
  post: Types.MENTION_POST_NOTIFICATION,
  comment: Types.MENTION_COMMENT_NOTIFICATION,
  reply: Types.MENTION_REPLY_NOTIFICATION,
};

/**
 * For a reply the message ends in "mentioned you in a reply on Belt news", for the post itself in
 * "mentioned you in Belt news".
 */
export const mentionNotice = (memberId: string, post: Post, actor: Actor, comment?: PostComment): Notice => ({
  memberId,
  _type: mentionTypes[wordFor(comment)],
  message: `${actor.userName} mentioned you in ${comment ? `a ${wordFor(comment)} on ` : ''}${post.title}`,
  ...about(post, actor, comment),
});

/**
 * Goes to the author of what was liked: the comment's if one is given, otherwise the post's.
 */
export const likeNotice = (post: Post, actor: Actor, comment?: PostComment): Notice => ({
  memberId: (comment ?? post).authorId,
  _type: comment ? Types.COMMENT_LIKED : Types.POST_LIKED,
  message: `${actor.userName} liked your ${wordFor(comment)} ${comment ? 'on ' : ''}${post.title}`,
  ...about(post, actor, comment),
});

export const awardNotice = (memberId: string, { id, type }: AwardRecord): Notice => ({
  memberId,
  _type: Types.AWARD_ACHIEVED,
  message: `Congratulations! You’ve earned a new ${type.id === AwardMap.WEIGHT_AWARD ? 'weight loss ' : ''}award. Tap here to see it.`,
  award: { id, kind: type.id },
});

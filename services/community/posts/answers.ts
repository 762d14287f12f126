/*
 * Turns stored posts and comments into the answers that the client reads. Both kinds start from
 * the same shared part, to which each adds its own fields. The answers depend on who asks: counts
 * leave out comments hidden from that member, and the report flag is the member's own. Nothing is
 * stored here.
 */
import type { Context } from 'hono';
import type { CommunityComment, CommunityPost } from '@/common/tiles/posts/records';
import { accountOf } from '../../account/lookUp';
import { type Env, origin } from '../../http';
import type { Store } from '../../state';
import { groupAnswer, groupById } from '../groups/lookUp';
import { mentionsIn } from '../mentions';
import { hasReported, isStaff } from '../moderation/lookUp';
import { commentsSeenBy, latestActivityOf, pinsOf } from './lookUp';
import type { Post, PostComment, Writing } from './records';

const addressOf = (c: Context, path: string | null) => (path ? origin(c) + path : undefined);

function writingAnswer(store: Store, c: Context<Env>, writing: Writing) {
  const { id, userName, avatar } = accountOf(store, writing.authorId);
  return {
    id: writing.id,
    author: { id, userName, avatar: addressOf(c, avatar), kind: isStaff(store, id) ? 1 : 0 },
    media: writing.picture ? { type: 0, content: origin(c) + writing.picture } : undefined,
    mentions: mentionsIn(store, writing.text),
    likesCount: writing.likedBy.length,
    createdDate: writing.createdDate,
    isReportedByCurrentUser: hasReported(store, c.get('memberId'), writing.id),
  };
}

/**
 * A like has no id of its own, so one is made from the post and the member: member 10101 on post
 * 400001 gives "400001-10101". Likes are kept in order, so the last entry is the latest, and a
 * post without likes has none to show.
 */
function lastLikeOf(store: Store, c: Context, post: Post) {
  const userId = post.likedBy.at(-1);
  if (!userId) return undefined;
  const { userName, firstName, avatar } = accountOf(store, userId);
  return {
    id: `${post.id}-${userId}`,
    userId,
    userInfo: { userName, firstName, avatarUrl: addressOf(c, avatar) },
  };
}

export function postAnswer(store: Store, c: Context<Env>, post: Post): CommunityPost {
  const { title, text, tags, postType, containerId } = post;
  const group = groupById(store, post.communityGroupId);
  // The count takes only the post's direct comments, since no parent id is passed: two comments
  // with three replies between them count as 2. The container falls back to the community group's
  // id when the post names none.
  return {
    ...writingAnswer(store, c, post),
    ...pinsOf(store, post),
    title,
    text,
    tags,
    postType,
    containerId: containerId ?? group?.id,
    _type: postType === 1 ? 'Post' : 'WeighInPost',
    communityGroup: group && groupAnswer(c, group),
    communityGroupName: group?.name,
    commentsCount: commentsSeenBy(store, c.get('memberId'), post).length,
    lastLike: lastLikeOf(store, c, post),
    latestActivityDate: latestActivityOf(post),
  };
}

/**
 * Passing the comment's own id as the parent makes the count cover its direct replies, less those
 * hidden from the member.
 */
export const commentAnswer = (
  store: Store,
  c: Context<Env>,
  post: Post,
  comment: PostComment,
): CommunityComment => ({
  ...writingAnswer(store, c, comment),
  message: comment.text,
  discussionId: post.id,
  parentId: comment.parentId,
  repliesCount: commentsSeenBy(store, c.get('memberId'), post, comment.id).length,
  deletionInfo: comment.deletionInfo,
});

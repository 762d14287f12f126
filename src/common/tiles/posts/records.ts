import * as s from '@/gateway/schema';

/** Received, `content` is the picture's address; sent, it is Base64. */
export type PostMedia = { content: string; type?: number };
/** A picture without content is none. */
const postMediaSchema = s.map(
  s.record({}, { content: s.text, type: s.number }),
  ({ content, type }): PostMedia | undefined => (content ? { content, type } : undefined),
);

const postMentionSchema = s.record({}, { id: s.id, userName: s.text, avatar: s.text });
export type PostMention = s.Infer<typeof postMentionSchema>;

/** An author's `kind`. */
export const MODERATOR_KIND = 1;

const authorSchema = s.record(
  { userName: s.orElse(s.text, '') },
  { id: s.id, avatar: s.text, kind: s.number },
);

const deletionInfoSchema = s.record({}, { deletedDate: s.text, isDeletedByAuthor: s.flag });

export const communityGroupSchema = s.record(
  { id: s.number, name: s.text },
  {
    slug: s.text,
    description: s.text,
    icon: s.text,
    hasJoined: s.flag,
    membersCount: s.number,
    communityGroupCategory: s.record({ name: s.text }),
  },
);
export type CommunityGroup = s.Infer<typeof communityGroupSchema>;

/** The id is also the tag's bit in a mask of tags. */
export const postTagSchema = s.record({ id: s.number, title: s.text }, { moderatorOnly: s.flag });
export type PostTag = s.Infer<typeof postTagSchema>;

const lastLikeSchema = s.record(
  {},
  {
    id: s.id,
    userId: s.id,
    userInfo: s.record({}, { userName: s.text, avatarUrl: s.text, firstName: s.text }),
  },
);

const editableFields = { media: postMediaSchema, mentions: s.feed(postMentionSchema) };
/** What is read of the answer to an edit: the texts are known. */
export const editedWritingSchema = s.record({}, editableFields);

/** What posts and comments have in common. */
const writingFields = {
  ...editableFields,
  author: authorSchema,
  likesCount: s.number,
  createdDate: s.text,
  deletionInfo: s.vital(deletionInfoSchema),
  isReportedByCurrentUser: s.flag,
  isBlockedByCurrentUser: s.vital(s.flag),
};

export const communityPostSchema = s.record(
  { id: s.number },
  {
    ...writingFields,
    _type: s.text,
    title: s.text,
    text: s.text,
    /** Shown where `text` is empty. */
    description: s.text,
    tags: s.feed(s.map(s.id, Number)),
    /** As received; the store keeps `communityGroupId`. */
    communityGroup: communityGroupSchema,
    communityGroupId: s.number,
    communityGroupName: s.text,
    commentsCount: s.number,
    lastLike: lastLikeSchema,
    isPinned: s.flag,
    isCommunityGroupPinned: s.flag,
    latestActivityDate: s.text,
    postType: s.number,
    containerId: s.id,
  },
);
export type CommunityPost = s.Infer<typeof communityPostSchema>;

/** A reply is a comment with a `parentId`. */
export const communityCommentSchema = s.record(
  { id: s.number },
  { ...writingFields, message: s.text, discussionId: s.number, parentId: s.number, repliesCount: s.number },
);
export type CommunityComment = s.Infer<typeof communityCommentSchema>;

declare module '@/store/entities/entityTypes' {
  interface Entities {
    post: CommunityPost;
    comment: CommunityComment;
    communityGroup: CommunityGroup;
    tag: PostTag;
  }
}

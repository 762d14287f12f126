/** What posts and comments have in common. No post has the id of a comment. */
export type Writing = {
  id: number;
  authorId: string;
  /** Mentions stand in it as `<@!id>`. */
  text: string;
  picture?: string;
  createdDate: string;
  /** The latest like is the last. */
  likedBy: string[];
};

export type Post = Writing & {
  title: string;
  tags: number[];
  communityGroupId?: number;
  postType: 1 | 2;
  /** The club group with which a weigh-in was shared. */
  containerId?: number;
  /** With their replies, oldest first. */
  comments: PostComment[];
};

export type PostComment = Writing & {
  parentId?: number;
  deletionInfo?: { deletedDate: string; isDeletedByAuthor: boolean };
};

/** Members go by name, in mentions too. A reply without a text is one that a moderator took down. */
export type CommentSeed = [author: string, text: string, replies?: [author: string, text: string][]];

export type PostSeed = Pick<Post, 'title' | 'text' | 'tags'> & {
  isPinned?: boolean;
  hoursAgo: number;
  author: string;
  /** A group's slug. */
  group?: string;
  picture?: string;
  comments?: CommentSeed[];
};

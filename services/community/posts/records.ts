export type Post = {
  id: number;
  authorId: string;
  title: string;
  text: string;
  tags: number[];
  communityGroupId?: number;
  postType: 1 | 2;
  createdDate: string;
  picture?: string;
  likedBy: string[];
  comments: PostComment[];
};

export type PostComment = {
  id: number;
  authorId: string;
  message: string;
  parentId?: number;
  createdDate: string;
  likedBy: string[];
};

export type PostTag = { id: number; title: string; moderatorOnly: boolean };

export const PostFormField = {
  POST_TITLE: 'postTitle',
  POST_BODY: 'postBody',
  POST_TAGS: 'postTags',
  POST_MEDIA: 'postMedia',
  POST_CONTAINER_ID: 'containerId',
} as const;

export const CommentFormField = { COMMENT_BODY: 'commentBody', COMMENT_MEDIA: 'commentMedia' } as const;

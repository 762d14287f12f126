import { validationPrimitives } from '@/forms/rules/validationPrimitives';
import { createSchema } from '@/forms/stepper/schema';
import type { GetMessage } from '@/messages/catalogue';
import { CommentFormField, PostFormField } from '../composerFields';

const { minLength, minWords } = validationPrimitives;

export const createPostSchema = (getMessage: GetMessage) =>
  createSchema({
    [PostFormField.POST_TITLE]: [
      [(title) => minLength(title, 6), getMessage('createPost.form.input.title.error.minLength')],
    ],
    [PostFormField.POST_BODY]: [
      [(body) => minWords(body, 5), getMessage('createPost.form.input.body.error.minWords')],
    ],
  });

export const createCommentSchema = (getMessage: GetMessage) =>
  createSchema({
    [CommentFormField.COMMENT_BODY]: [
      [(body) => String(body).trim(), getMessage('createComment.form.input.comment.error.fieldBlank')],
    ],
  });

/*
 * Holds what posts and comments have in common: the check of their text, the choice of their
 * picture, the record they start as and the 'mentioned' event they give rise to. `tellMentioned`
 * reads the text from the record, so after an edit the new text must be stored before the call and
 * the old one handed in as `textBefore`.
 */
import type { Context } from 'hono';
import { RelatedEntityKind } from '@/common/interactions/interactionKinds';
import { refuse } from '../../http';
import { keepUpload } from '../../media/uploads';
import type { Store } from '../../state';
import { mentionsIn } from '../mentions';
import { areApart } from '../moderation/lookUp';
import type { Post, PostComment, Writing } from './records';

export type PictureChange = { media: { content?: unknown } | null; deleteMedia: boolean };

/** Room for the 2,000 characters that can be typed, with their mentions in the longer, stored form. */
const longestText = 2400;

/**
 * Trimming serves only the test for emptiness; the length counts outer spaces too, and the text
 * isn't changed.
 */
export const isText = (text: unknown, longest = longestText): text is string =>
  typeof text === 'string' && text.trim() !== '' && text.length <= longest;

export const notTheAuthor = (c: Context) => refuse(c, 403, 'forbidden', 'Only its author can change this');

/** The picture as a request leaves it; false where what it sends is none. */
export function pictureAfter(store: Store, { media, deleteMedia }: Partial<PictureChange>, held?: string) {
  // A new picture wins over `deleteMedia`. False means a refused upload and undefined means no
  // picture, so callers must compare with false itself.
  if (media) return keepUpload(store, media.content) ?? false;
  return deleteMedia ? undefined : held;
}

/**
 * One counter numbers everything made here, so a post and a comment never get the same id from it.
 */
export const newWriting = (store: Store, authorId: string, text: string, picture?: string): Writing => ({
  id: ++store.state.community.lastWritingId,
  authorId,
  text,
  picture,
  createdDate: store.now().toISOString(),
  likedBy: [],
});

export const subjectOf = ({ id, authorId }: Post) => ({
  subjectId: String(id),
  subjectKind: RelatedEntityKind.POST,
  authorId,
});

export function placeOf(post: Post, { id, parentId }: PostComment) {
  // When no parent is found, both reply fields are left out and the comment counts as a direct
  // one.
  const parent = post.comments.find((comment) => comment.id === parentId);
  return {
    commentId: String(id),
    ...(parent && { parentCommentId: String(parent.id), repliedToId: parent.authorId }),
  };
}

/** After an edit, only those who are new in the text are told. */
export function tellMentioned(store: Store, post: Post, comment?: PostComment, textBefore = '') {
  const { authorId: memberId, text } = comment ?? post;
  // The author is on the list so that mentioning oneself tells nobody. If the old text named
  // member 5 and the new one names 5 and 8, only 8 is told.
  const told = [memberId, ...mentionsIn(store, textBefore).map(({ id }) => id)];
  for (const { id: mentionedId } of mentionsIn(store, text)) {
    if (told.includes(mentionedId) || areApart(store, memberId, mentionedId)) continue;
    store.happenings.emit('mentioned', {
      memberId,
      mentionedId,
      ...subjectOf(post),
      ...(comment && placeOf(post, comment)),
    });
  }
}

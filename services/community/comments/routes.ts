/*
 * Lists, writes, edits and deletes the comments on posts, which are stored in each post's own
 * list. Reading and writing start from what the member can see, so something hidden gets the same
 * 404 as something missing. Editing and deleting look the comment up directly and then require its
 * author. New and edited texts go on to tellMentioned once they are stored.
 */
import { type Context, Hono } from 'hono';
import { done, type Env, invalid, notFound, page, readBody, wholeNumber } from '../../http';
import type { Store } from '../../state';
import { mayWriteIn, notJoined } from '../groups/lookUp';
import { isHiddenFrom } from '../moderation/lookUp';
import { commentAnswer } from '../posts/answers';
import { commentById, commentsSeenBy, postSeenBy } from '../posts/lookUp';
import type { PostComment } from '../posts/records';
import {
  isText,
  newWriting,
  notTheAuthor,
  type PictureChange,
  pictureAfter,
  placeOf,
  subjectOf,
  tellMentioned,
} from '../posts/writing';

type CommentBody = PictureChange & Record<'message' | 'discussionId' | 'parentId', unknown>;

const unfit = 'A comment needs a text, and takes a picture as Base64';

/** `sinceId` and `untilId` include the comment they name: that is how a link finds its comment. */
function pageOf(c: Context, oldestFirst: PostComment[]) {
  // The sign turns both comparisons around for newest first. With ids 1 to 30 and a limit of 10,
  // `untilId` 20 gives 11 to 20 oldest first, but 29 to 20 newest first.
  const sign = c.req.query('sort') === '-id' ? -1 : 1;
  const comments = sign < 0 ? [...oldestFirst].reverse() : oldestFirst;
  // Zero means that the bound wasn't given.
  const [sinceId = 0, untilId = 0] = ['sinceId', 'untilId'].map((name) => wholeNumber(c.req.query(name), 0));
  const since = comments.filter(({ id }) => !sinceId || (id - sinceId) * sign >= 0);
  const { data, pagination } = page(c, since, 10);
  return {
    data: untilId ? since.filter(({ id }) => (untilId - id) * sign >= 0).slice(-pagination.limit) : data,
    pagination: { ...pagination, total: comments.length },
  };
}

export function commentRoutes(store: Store) {
  // A comment is out of sight when either it or its post is hidden from the member.
  function commentSeenBy(memberId: string, id: unknown) {
    const found = commentById(store, id);
    const isHidden = found && [found.post, found.comment].some((each) => isHiddenFrom(store, memberId, each));
    return isHidden ? undefined : found;
  }

  return new Hono<Env>()
    .get('/v2/comments', (c) => {
      const memberId = c.get('memberId');
      const { discussionId, parentId } = c.req.query();
      const parent = parentId ? commentSeenBy(memberId, parentId) : undefined;
      // A parent brings its own post, so a request for replies works without a discussionId.
      const post = parent?.post ?? postSeenBy(store, memberId, discussionId);
      if (!post) return notFound(c);
      const { data, pagination } = pageOf(c, commentsSeenBy(store, memberId, post, parent?.comment.id));
      return c.json({ data: data.map((comment) => commentAnswer(store, c, post, comment)), pagination });
    })
    .get('/v2/comments/:id', (c) => {
      const found = commentSeenBy(c.get('memberId'), c.req.param('id'));
      return found ? c.json({ data: commentAnswer(store, c, found.post, found.comment) }) : notFound(c);
    })
    .post('/v2/comments', async (c) => {
      const memberId = c.get('memberId');
      const body = await readBody<CommentBody>(c);
      const post = postSeenBy(store, memberId, body.discussionId);
      if (!post) return notFound(c);
      // Looking only among this post's visible comments keeps a reply from being tied to another
      // post. Without a parentId nothing is found, and the comment is written directly under the
      // post.
      const parent = commentsSeenBy(store, memberId, post).find(({ id }) => id === Number(body.parentId));
      if (body.parentId && !parent) return notFound(c);
      if (!mayWriteIn(store, memberId, post.communityGroupId)) return notJoined(c);
      if (!isText(body.message)) return invalid(c, unfit);
      const picture = pictureAfter(store, body);
      // Only false means an unfit picture; a comment without one must not be refused.
      if (picture === false) return invalid(c, unfit);

      const comment = { ...newWriting(store, memberId, body.message, picture), parentId: parent?.id };
      // Stored before the news goes out, so that whoever acts on it can find the comment.
      post.comments.push(comment);
      store.happenings.emit('commented', { memberId, ...subjectOf(post), ...placeOf(post, comment) });
      tellMentioned(store, post, comment);
      return c.json({ data: commentAnswer(store, c, post, comment) });
    })
    .patch('/v2/comments/:id', async (c) => {
      // A deleted comment that remains as a notice counts as gone, even for its author.
      const { post, comment } = commentById(store, c.req.param('id')) ?? {};
      if (!post || !comment || comment.deletionInfo) return notFound(c);
      if (comment.authorId !== c.get('memberId')) return notTheAuthor(c);
      const body = await readBody<CommentBody>(c);
      if (!isText(body.message)) return invalid(c, unfit);
      const picture = pictureAfter(store, body, comment.picture);
      if (picture === false) return invalid(c, unfit);
      // Object.assign overwrites the text before tellMentioned runs, so the old one has to be kept
      // here to be passed along.
      const textBefore = comment.text;
      tellMentioned(store, post, Object.assign(comment, { text: body.message, picture }), textBefore);
      return c.json({ data: commentAnswer(store, c, post, comment) });
    })
    .delete('/v1/comments/:id', (c) => {
      const { post, comment } = commentById(store, c.req.param('id')) ?? {};
      if (!post || !comment || comment.deletionInfo) return notFound(c);
      if (comment.authorId !== c.get('memberId')) return notTheAuthor(c);
      const { id, parentId } = comment;
      // A reply that others have followed leaves a notice, or theirs would make no sense.
      if (parentId && post.comments.some((later) => later.parentId === parentId && later.id > id)) {
        const deletionInfo = { deletedDate: store.now().toISOString(), isDeletedByAuthor: true };
        Object.assign(comment, { text: '', picture: undefined, deletionInfo });
      } else {
        // Removing a comment takes its replies with it. With comment 5 and its replies 6 and 7,
        // deleting 7 removes just that one, deleting 6 leaves a notice because 7 came later, and
        // deleting 5 removes all three.
        post.comments = post.comments.filter((each) => each.id !== id && each.parentId !== id);
      }
      return done(c);
    });
}

/*
 * Shows, creates, edits and deletes single posts. Creating and editing share one check of the
 * content, which gives either the whole cleaned content or nothing, so a refused request leaves
 * the post as it was. Reading respects blocks, while editing and deleting look the post up by id
 * and then require its author. After a post is stored or changed, the members mentioned in it are
 * told.
 */
import { Hono } from 'hono';
import { postTags } from '../../content/postTags';
import { done, type Env, invalid, notFound, readBody } from '../../http';
import type { Store } from '../../state';
import { mayWriteIn, notJoined } from '../groups/lookUp';
import { isStaff } from '../moderation/lookUp';
import { postAnswer } from './answers';
import { postById, postSeenBy } from './lookUp';
import type { Post } from './records';
import { isText, newWriting, notTheAuthor, type PictureChange, pictureAfter, tellMentioned } from './writing';

type PostBody = PictureChange & Record<'title' | 'text' | 'tags' | 'communityGroupId', unknown>;

const longestTitle = 75;
const unfit = 'A post needs a title and a text, and takes only known tags and a picture as Base64';

export function postRoutes(store: Store) {
  /** Nothing where the request is no post. */
  function contentOf(memberId: string, body: Partial<PostBody>, held?: Post) {
    const { title, text } = body;
    // Repeats go once the tags are numbers: ["1", 1, 3] becomes [1, 3]. Anything but a list counts
    // as no tags.
    const tags = Array.isArray(body.tags) ? [...new Set(body.tags.map(Number))] : [];
    // Tags meant for moderators are offered to staff only, so from others they are refused like
    // unknown ones.
    const offered = postTags.filter(({ moderatorOnly }) => !moderatorOnly || isStaff(store, memberId));
    if (!isText(title, longestTitle) || !isText(text)) return undefined;
    if (!tags.every((tag) => offered.some(({ id }) => id === tag))) return undefined;
    const picture = pictureAfter(store, body, held?.picture);
    // False marks a picture that can't be taken, unlike undefined, which means a post without one
    // and is fine.
    return picture === false ? undefined : { title, text, tags, picture };
  }

  return new Hono<Env>()
    .get('/v2/posts/:id', (c) => {
      const post = postSeenBy(store, c.get('memberId'), c.req.param('id'));
      return post ? c.json({ data: postAnswer(store, c, post) }) : notFound(c);
    })
    .post('/v2/posts', async (c) => {
      const memberId = c.get('memberId');
      const body = await readBody<PostBody>(c);
      if (!mayWriteIn(store, memberId, body.communityGroupId)) return notJoined(c);
      const content = contentOf(memberId, body);
      if (!content) return invalid(c, unfit);
      // A missing group gives NaN, which becomes undefined, so the post belongs to no group.
      const post: Post = {
        ...newWriting(store, memberId, content.text),
        ...content,
        communityGroupId: Number(body.communityGroupId) || undefined,
        postType: 1,
        comments: [],
      };
      // New posts go at the end, which keeps the list oldest first as its readers expect.
      store.state.community.posts.push(post);
      tellMentioned(store, post);
      return c.json({ data: postAnswer(store, c, post) });
    })
    .patch('/v2/posts/:id', async (c) => {
      const post = postById(store, c.req.param('id'));
      if (!post) return notFound(c);
      if (post.authorId !== c.get('memberId')) return notTheAuthor(c);
      const body = await readBody<PostBody>(c);
      // The group may be left out or sent again, also as text: "201" fits a post in group 201.
      if (body.communityGroupId !== undefined && Number(body.communityGroupId) !== post.communityGroupId) {
        return invalid(c, 'A post stays in its group');
      }
      // An edit replaces the whole content, so title and text must be sent again, and tags left
      // out are cleared. The post goes along so that its present picture can be taken into
      // account.
      const content = contentOf(post.authorId, body, post);
      if (!content) return invalid(c, unfit);
      // Must be read before the assignment, which changes this same post; otherwise the old and
      // new texts would be equal and no mention would look new.
      const textBefore = post.text;
      tellMentioned(store, Object.assign(post, content), undefined, textBefore);
      return c.json({ data: postAnswer(store, c, post) });
    })
    .delete('/v1/posts/:id', (c) => {
      const { community } = store.state;
      const post = postById(store, c.req.param('id'));
      if (!post) return notFound(c);
      if (post.authorId !== c.get('memberId')) return notTheAuthor(c);
      // Puts a new list in the state instead of changing the old one, so the list has to be read
      // from the state each time. The comments go with their post.
      community.posts = community.posts.filter((each) => each !== post);
      return done(c);
    });
}

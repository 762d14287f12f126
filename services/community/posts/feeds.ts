/*
 * Serves the lists of posts: feeds, search, related posts, and those of a member or group. Each
 * route starts from the posts that the member may see, narrows them, and mostly hands them to the
 * shared feed, which sorts them, applies the cursor and puts pinned posts first. The cursor is the
 * id and sort value of the last post received, so the sorting and the cursor must build their
 * places in the same way.
 */
import { type Context, Hono } from 'hono';
import { accountOf } from '../../account/lookUp';
import { type Env, memberIn, notFound, page } from '../../http';
import type { Store } from '../../state';
import { notYours, ownProfile } from '../profiles/lookUp';
import { postAnswer } from './answers';
import { latestActivityOf, pinsOf, postsSeenBy } from './lookUp';
import type { Post } from './records';

/** Where a post stands in a list: by the sort's value, highest first, and among equals by its id. */
type Place = [value: number, id: number];

/**
 * Without a known sort the value is 0 for every post, so the id alone decides, newest first.
 * Sorting by "id" negates the ids: 3 and 5 become -3 and -5, and the higher, -3, comes first.
 */
function orderOf(c: Context) {
  const sort = c.req.query('sort');
  const sign = sort === 'id' ? -1 : 1;
  const byActivity = sort === '-latestActivityDate';
  const byLikes = sort === '-likesCount';
  // With "-likesCount", post 400007 with 12 likes stands at [12, 400007]. A date that can't be
  // parsed gives NaN, which falls through to 0 and so never reaches the comparison.
  const placeAt = (id: number, activity: string, likes: number): Place => [
    (byActivity && Date.parse(activity)) || (byLikes && likes) || 0,
    id * sign,
  ];
  // The sort value arrives as text and is passed both as a date and as a number, of which the sort
  // picks the one it needs.
  const { sinceId, sinceSortFieldValue = '' } = c.req.query();
  return {
    placeOf: (post: Post) => placeAt(post.id, latestActivityOf(post), post.likedBy.length),
    cursor: sinceId ? placeAt(Number(sinceId), sinceSortFieldValue, Number(sinceSortFieldValue)) : undefined,
  };
}

/**
 * Positive when the first place comes after the second: [5, 1] against [12, 9] gives 7. Equal
 * values leave the decision to the id, so no two posts share a place.
 */
const compare = (a: Place, b: Place) => b[0] - a[0] || b[1] - a[1];
/**
 * Empty parts go before the conversion, as Number('') would be 0: "1,,3" gives [1, 3], and a
 * missing parameter gives an empty list.
 */
const numbersIn = (text = '') => text.split(',').filter(Boolean).map(Number);

export function feedRoutes(store: Store) {
  function postsAskedFor(c: Context<Env>) {
    const { postType, onlyCurrentUser, containerId } = c.req.query();
    // A post needs only one of the tags asked for, and no tags at all means any post.
    const tags = numbersIn(c.req.query('tags'));
    return postsSeenBy(store, c.get('memberId')).filter(
      (post) =>
        (!postType || String(post.postType) === postType) &&
        (onlyCurrentUser !== 'true' || post.authorId === c.get('memberId')) &&
        (!containerId || String(post.containerId) === containerId) &&
        (tags.length === 0 || tags.some((tag) => post.tags.includes(tag))),
    );
  }

  function answer(c: Context<Env>, posts: Post[], total = posts.length) {
    const { data, pagination } = page(c, posts, 10);
    return c.json({
      data: data.map((post) => postAnswer(store, c, post)),
      pagination: { ...pagination, total },
    });
  }

  /** The cursor is a place, not a position, so posts that come or go meanwhile shift nothing. */
  function feed(c: Context<Env>, posts: Post[]) {
    const { placeOf, cursor } = orderOf(c);
    // Only places strictly after the cursor remain, so the cursor's own post isn't repeated, and
    // it needn't exist any more.
    const rest = posts
      .map((post) => ({ post, place: placeOf(post) }))
      .filter(({ place }) => !cursor || compare(place, cursor) > 0)
      .sort((a, b) => compare(a.place, b.place))
      .map(({ post }) => post);
    const { includePinnedFirst, includeCommunityGroupPinnedFirst } = c.req.query();
    const leads = (post: Post) =>
      (includePinnedFirst === 'true' && pinsOf(store, post).isPinned) ||
      (includeCommunityGroupPinnedFirst === 'true' && pinsOf(store, post).isCommunityGroupPinned);
    // Pinned posts lead the first page only. Later pages leave them out altogether, or they would
    // turn up again at their usual place. The total counts the posts before the cursor cut them,
    // so it doesn't shrink from page to page.
    return answer(
      c,
      [...(cursor ? [] : rest.filter(leads)), ...rest.filter((post) => !leads(post))],
      posts.length,
    );
  }

  /** Every word must be found; one in the title counts double. */
  function relevanceOf(post: Post, words: string[]) {
    const title = post.title.toLowerCase();
    const rest = `${post.text} ${accountOf(store, post.authorId).userName}`.toLowerCase();
    // The factors are multiplied, so one missing word makes the whole score 0. For a post titled
    // "My soup week" whose text holds "days", "soup days" scores 2 × 1 = 2. Without words the
    // score stays 1, so an empty search finds everything.
    return words.reduce((score, word) => score * (title.includes(word) ? 2 : Number(rest.includes(word))), 1);
  }

  return new Hono<Env>()
    .get('/v2/posts', (c) => feed(c, postsAskedFor(c)))
    .get('/v1/posts', (c) => {
      const seen = postsSeenBy(store, c.get('memberId'));
      // The answer follows the order of the ids asked for, and ids that are unknown or hidden from
      // the member just drop out.
      const posts = numbersIn(c.req.query('ids')).flatMap((id) => seen.filter((post) => post.id === id));
      return c.json({ data: posts.map((post) => postAnswer(store, c, post)) });
    })
    .get('/v1/posts/search', (c) => {
      const words = (c.req.query('query') ?? '').toLowerCase().split(/\s+/).filter(Boolean);
      const found = postsAskedFor(c).filter((post) => relevanceOf(post, words) > 0);
      // A sort asks for the ordinary feed with its cursor; otherwise the best match comes first,
      // and the newer post among equals.
      if (c.req.query('sort')) return feed(c, found);
      return answer(
        c,
        found.sort((a, b) => relevanceOf(b, words) - relevanceOf(a, words) || b.id - a.id),
      );
    })
    .get('/v2/posts/:id/related', (c) => {
      const posts = postsAskedFor(c);
      // The post is sought among those already filtered, so one that is hidden from the member, or
      // that doesn't fit the query, counts as not found.
      const shown = posts.find(({ id }) => String(id) === c.req.param('id'));
      if (!shown) return notFound(c);
      return feed(
        c,
        posts.filter((post) => post !== shown && post.tags.some((tag) => shown.tags.includes(tag))),
      );
    })
    .get('/v1/profiles/:id/community-feed', (c) =>
      ownProfile(store, c) ? feed(c, postsAskedFor(c)) : notYours(c),
    )
    .get('/v1/profiles/:id/community-feed/following', (c) => {
      if (!ownProfile(store, c)) return notYours(c);
      const followed = store.state.community.following[c.get('memberId')] ?? [];
      return feed(
        c,
        postsAskedFor(c).filter(({ authorId }) => followed.includes(authorId)),
      );
    })
    .get('/v1/profiles/:id/posts', (c) =>
      feed(
        c,
        postsAskedFor(c).filter(({ authorId }) => authorId === memberIn(c)),
      ),
    )
    .get('/v1/community-groups/:slug/posts', (c) => {
      const group = store.state.community.groups.find(({ slug }) => slug === c.req.param('slug'));
      if (!group) return notFound(c);
      return feed(
        c,
        postsAskedFor(c).filter(({ communityGroupId }) => communityGroupId === group.id),
      );
    });
}

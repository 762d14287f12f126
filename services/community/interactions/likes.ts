/*
 * Finds what can be liked by its id, counts its likes and lists what a member likes. Article likes
 * are kept apart by article id, while posts and comments carry their own.
 */
import { articleOf } from '../../content/articles/catalogue';
import { entryOf } from '../../http';
import type { Store } from '../../state';

const writings = (store: Store) => store.state.community.posts.flatMap((post) => [post, ...post.comments]);

/** The post, comment or article of this id. Its `likedBy` is the stored list, last like last. */
export function likeable(store: Store, id: string): { likedBy: string[]; authorId?: string } | undefined {
  // An article gets its list on first use, so that a like pushed to the result is kept.
  if (!articleOf(id)) return writings(store).find((writing) => String(writing.id) === id);
  const { articleLikes } = store.state.community;
  articleLikes[id] ??= [];
  return { likedBy: articleLikes[id] };
}

/**
 * Reads without creating a list. An article with 12 earlier likes and 2 stored ones counts 14.
 */
export function likesCountOf(store: Store, id: string) {
  const article = articleOf(id);
  if (!article) return likeable(store, id)?.likedBy.length ?? 0;
  return article.earlierLikes + (entryOf(store.state.community.articleLikes, id)?.length ?? 0);
}

export const likedIdsOf = (store: Store, memberId: string) =>
  [
    ...Object.entries(store.state.community.articleLikes).map(([id, likedBy]) => ({ id, likedBy })),
    ...writings(store),
  ]
    .filter(({ likedBy }) => likedBy.includes(memberId))
    .map(({ id }) => String(id));

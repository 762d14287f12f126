/*
 * Finds posts and comments in the store and works out what a member may see of them. Lookups by id
 * alone ignore blocks, while those named for being seen leave out what is hidden from the member.
 */
import type { Store } from '../../state';
import { isHiddenFrom } from '../moderation/lookUp';
import type { Post } from './records';

/**
 * Ids from a path are text, hence the conversion; one that is no number becomes NaN, which equals
 * no id.
 */
export const postById = (store: Store, id: unknown) =>
  store.state.community.posts.find((post) => post.id === Number(id));

export function commentById(store: Store, id: unknown) {
  for (const post of store.state.community.posts) {
    const comment = post.comments.find((each) => each.id === Number(id));
    if (comment) return { post, comment };
  }
  return undefined;
}

/** Oldest first, without what the member has blocked. */
export const postsSeenBy = (store: Store, memberId: string) =>
  store.state.community.posts.filter((post) => !isHiddenFrom(store, memberId, post));

export function postSeenBy(store: Store, memberId: string, id: unknown) {
  const post = postById(store, id);
  return post && !isHiddenFrom(store, memberId, post) ? post : undefined;
}

/** A post's own comments, or the replies to one of them; oldest first. */
export const commentsSeenBy = (store: Store, memberId: string, { comments }: Post, parentId?: number) =>
  comments.filter((comment) => comment.parentId === parentId && !isHiddenFrom(store, memberId, comment));

/**
 * One list holds the pins of both kinds, and whether the post has a group decides which kind its
 * pin is.
 */
export function pinsOf(store: Store, { id, communityGroupId }: Post) {
  const hasPin = store.state.community.pinnedPostIds.includes(id);
  return {
    isPinned: hasPin && !communityGroupId,
    isCommunityGroupPinned: hasPin && Boolean(communityGroupId),
  };
}

/**
 * Relies on comments being kept oldest first, replies included; a post without comments counts
 * from its own date.
 */
export const latestActivityOf = (post: Post) => (post.comments.at(-1) ?? post).createdDate;

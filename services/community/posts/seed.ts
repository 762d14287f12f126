/*
 * Builds the community's first posts from the generated older ones and the written latest ones.
 * Names become member ids, ages become dates before the given time, and likes are drawn at random.
 * Posts are built oldest first with one running id, which is returned so that later writings can
 * carry on from it.
 */
import { idOf, regularIds } from '../../club/members';
import { randomNumbers } from '../../club/random';
import { picturePath } from '../../media/pictures';
import { seedGroups } from '../groups/seed';
import { latestPosts } from './latestPosts';
import { olderPosts } from './olderPosts';
import type { Post, PostComment } from './records';

const hourMs = 3_600_000;
const { groups } = seedGroups();
/**
 * The largest age comes first. Ids are given in this order, and the pins below are matched to it
 * by index.
 */
const oldestFirst = [...olderPosts(groups), ...latestPosts].sort((a, b) => b.hoursAgo - a.hoursAgo);

/** Those who sign in begin without a like of their own. */
const admirers = regularIds.filter((id) => Number(id) > 10_100);

export function seedPosts(now: Date) {
  const random = randomNumbers(2026);
  // Posts and comments draw from this one counter, so their ids never clash; the first is 400,001.
  let lastWritingId = 400_000;
  const writing = (author: string, text: string, time: number, mostLikes: number) => {
    const authorId = idOf(author);
    // Leaves room for the most likes: with 200 admirers and 30 likes, the start is at most 169.
    // There must be more admirers than likes asked for.
    const first = Math.floor(random() * (admirers.length - mostLikes));
    return {
      id: ++lastWritingId,
      authorId,
      text: text.replace(/@(\w+)/g, (_, userName) => `<@!${idOf(userName)}>`),
      createdDate: new Date(time).toISOString(),
      likedBy: admirers
        .slice(first, first + Math.round(random() * mostLikes))
        .filter((id) => id !== authorId),
    };
  };

  const posts = oldestFirst.map(
    ({ hoursAgo, author, text, group, picture, comments = [], title, tags }): Post => {
      let time = now.getTime() - hoursAgo * hourMs;
      const post = writing(author, text, time, 30);
      const comment = (by: string, message: string, parentId?: number): PostComment => {
        // Time only moves forward, by less than a sixteenth of the post's age, capped at 72 hours:
        // under 4.5 hours a step, or half an hour for a post 8 hours old. Up to 16 comments and
        // replies therefore stay in the past.
        time += (random() * Math.min(hoursAgo, 72) * hourMs) / 16;
        const written = { ...writing(by, message, time, 4), parentId };
        // An empty text marks a comment as taken down by someone other than its author.
        if (message) return written;
        return { ...written, deletionInfo: { deletedDate: written.createdDate, isDeletedByAuthor: false } };
      };
      return {
        ...post,
        title,
        tags: [...tags],
        postType: 1,
        communityGroupId: groups.find(({ slug }) => slug === group)?.id,
        picture: picture && picturePath(picture),
        comments: comments.flatMap(([by, message, replies = []]) => {
          // The parent is made first because its replies need its id, and they are made before the
          // next comment, so the flat list stays in order of time.
          const parent = comment(by, message);
          return [parent, ...replies.map(([replier, reply]) => comment(replier, reply, parent.id))];
        }),
      };
    },
  );
  return {
    /** Oldest first. */
    posts,
    lastWritingId,
    /** Last pinned first. A group's post is pinned in its group, any other in the feed. */
    pinnedPostIds: posts.filter((_, index) => oldestFirst[index]?.isPinned).map(({ id }) => id),
  };
}

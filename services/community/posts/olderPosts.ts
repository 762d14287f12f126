/*
 * Makes up a long run of older posts, with comments and replies, by drawing at random from the
 * themes' phrases and the neighbours' names. Each post draws a theme first, and its subject,
 * group, texts and comments then come from that theme. The results are seeds with names and ages
 * in hours, which still have to be given ids and dates.
 */
import { neighbours } from '../../club/neighbours';
import { randomNumbers } from '../../club/random';
import type { CommunityGroup } from '../groups/records';
import type { CommentSeed, PostSeed } from './records';
import { themes } from './themes';

/**
 * 520 posts, 11 hours apart, span 5,720 hours, or about 238 days.
 */
const count = 520;
const hoursApart = 11;
const readersOnly = ['QuietQuentin', 'JustBrowsingBev'];

const writers = neighbours.filter(({ userName }) => !readersOnly.includes(userName));

/**
 * The words go in before the first letter is raised, so a pattern that starts with the star gets
 * its capital too.
 */
const filled = (pattern: string, words: string) =>
  pattern.replace('*', words).replace(/^./, (first) => first.toUpperCase());

/** Most of a year of the neighbours' talk. In a group only its members write. */
export function olderPosts(groups: CommunityGroup[]): PostSeed[] {
  const random = randomNumbers(count);
  const below = (limit: number) => Math.floor(random() * limit);
  // An index past the end starts over: 5 in a list of 3 gives the item at 2. The list mustn't be
  // empty, as the remainder by 0 is NaN and finds nothing; so each group used needs at least one
  // writer.
  const nth = <Item>(items: Item[], index: number) => items[index % items.length] as Item;
  const oneOf = <Item>(items: Item[]) => nth(items, below(items.length));
  const writersIn = new Map(
    groups.map(({ slug, memberIds }) => [slug, writers.filter(({ id }) => memberIds.includes(String(id)))]),
  );

  return Array.from({ length: count }, (_, index) => {
    const theme = oneOf(themes);
    const [words, picture] = oneOf(theme.subjects);
    const group = random() < 0.4 ? oneOf(theme.groups) : undefined;
    const circle = writersIn.get(group ?? '') ?? writers;
    // Commenters follow the author round the circle: in a circle of 3 with the author at 2, they
    // are 0, 1 and then the author. The comments also run on from a random start, and as there are
    // never more than the theme has, none repeats under one post.
    const [firstVoice, firstComment] = [below(circle.length), below(theme.comments.length)];
    const author = nth(circle, firstVoice).userName;
    const comments = Array.from({ length: below(theme.comments.length + 1) }, (_, turn): CommentSeed => {
      const commenter = nth(circle, firstVoice + 1 + turn).userName;
      const [text, reply] = nth(theme.comments, firstComment + turn);
      const greeting = random() < 0.3 ? `@${commenter} ` : '';
      return [commenter, text, reply && random() < 0.7 ? [[author, greeting + reply]] : []];
    });
    // Each post falls at random within its own 11 hours, so the order by index holds: the first is
    // 72 to 83 hours old, the last just under 5,792.
    return {
      hoursAgo: 72 + (index + random()) * hoursApart,
      author,
      title: filled(oneOf(theme.titles), words),
      text: `${filled(oneOf(theme.texts), words)} ${oneOf(theme.endings)}`,
      tags: random() < 0.85 ? theme.tags : [],
      group,
      picture: random() < 0.6 ? picture : undefined,
      comments,
    };
  });
}

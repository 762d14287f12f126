/*
 * Builds the notifications that two members start out with. `heardOf` derives some from the seeded
 * posts by way of the same notice builders that live happenings use, and `fromTheClub` adds dated
 * ones about weigh-ins, the programme and awards. `seedNotifications` then sorts each member's
 * list by date, marks the older part read and numbers both lists in one run.
 */
import { NotificationTypes as Types } from '@/account/notifications/notificationTypes';
import { byMember, idOf } from '../../club/members';
import type { Post } from '../../community/posts/records';
import type { seedCommunity } from '../../community/seed';
import { dayMs, daysBefore } from '../../time';
import { awardNotice, commentNotices, likeNotice, mentionNotice } from './notices';
import type { KeptNotification, Notice } from './records';

export type Community = ReturnType<typeof seedCommunity>;
type Dated = Notice & { createdDateUTC: string };

/**
 * How many of a member's newest notifications start out unread.
 */
const UNREAD = 4;
const actors = byMember(({ id, userName }) => ({ id: String(id), userName }));
/**
 * An id that isn't among the club's members still yields an actor, with its user name left blank.
 */
const actor = (id: string) => actors[id] ?? { id, userName: '' };

/** What the seeded posts have told the member: the latest of each kind. */
function heardOf(posts: Post[], memberId: string): Dated[] {
  const latest = new Map<string, Dated>();
  for (const post of posts) {
    // The `undefined` stands for the post itself, so one loop body handles the post first and then
    // its comments.
    for (const comment of [undefined, ...post.comments]) {
      const { authorId, text, likedBy, createdDate } = comment ?? post;
      const admirer = likedBy.at(-1);
      const notices = [
        ...(comment && text ? commentNotices(post, comment, actor(authorId)) : []),
        ...(text.includes(`<@!${memberId}>`)
          ? [mentionNotice(memberId, post, actor(authorId), comment)]
          : []),
        ...(admirer && authorId === memberId ? [likeNotice(post, actor(admirer), comment)] : []),
      ];
      for (const notice of notices) {
        if (notice.memberId !== memberId || notice.actorId === memberId) continue;
        // Keyed by type, so a later notice replaces an earlier one and at most one of each type is
        // left. A like takes the date of what was liked.
        latest.set(notice._type, { ...notice, createdDateUTC: createdDate });
      }
    }
  }
  return [...latest.values()];
}

function fromTheClub(now: Date, { profiles }: Community, memberId: string): Dated[] {
  const sent = (days: number, _type: Notice['_type']) => {
    // This morning may not have come yet.
    const sentAt = Math.min(Date.parse(daysBefore(now, days, 8)), now.getTime());
    return { memberId, _type, createdDateUTC: new Date(sentAt).toISOString() };
  };
  const profile = profiles[memberId];
  // Days since the last weigh-in day, 0 to 6. On a Wednesday (3) with weigh-ins on Friday (5) it
  // is (3 - 5 + 7) % 7 = 5; adding 7 keeps the remainder from going negative.
  const sinceWeighInDay = (now.getUTCDay() - (profile?.weighInDay ?? 0) + 7) % 7;
  // Sets the date of `NEW_WEEK`, two weeks into the journey: a start 100 days ago puts it 86 days
  // back. Without a journey the start is now, and the cap in `sent` keeps the date out of the
  // future.
  const joined = Date.parse(profile?.currentJourney?.startDateUTC ?? now.toISOString());
  const awards = profile?.awards.slice(-2) ?? [];
  return [
    sent(sinceWeighInDay, Types.WEIGH_IN_TODAY),
    sent(sinceWeighInDay + 1, Types.NEXT_WEIGH_IN),
    { ...sent(sinceWeighInDay + 7, Types.GROUP_START), startTimeUTC: daysBefore(now, sinceWeighInDay + 7) },
    sent(14, Types.ZETS_ALLOWANCE_CHANGE),
    sent(16, Types.VITTARA_NOTIFICATION),
    sent(21, Types.MISSED_WEIGH_IN),
    sent(30, Types.VITTARA_REMINDER),
    sent(40, Types.POPUP),
    // The programme lasts for a member's first twelve weeks.
    sent((now.getTime() - joined) / dayMs - 14, Types.NEW_WEEK),
    ...awards.map((award) => ({ ...awardNotice(memberId, award), createdDateUTC: award.createdDateUTC })),
  ];
}

export function seedNotifications(now: Date, community: Community) {
  const [online, group] = [idOf('OwenInTheKitchen'), idOf('GraceWalksOn')];
  const lists = [
    [...heardOf(community.posts, online), ...fromTheClub(now, community, online)],
    fromTheClub(now, community, group),
  ];
  // ISO dates of one format sort as text in order of time. In a list of twelve, places 0 to 7 are
  // read and 8 to 11 unread. Numbering comes after flattening, so ids don't repeat across the two
  // members, and `raise` carries on from the highest.
  const notifications = lists
    .flatMap((list) =>
      list
        .sort((a, b) => a.createdDateUTC.localeCompare(b.createdDateUTC))
        .map((notice, place) => ({ ...notice, isRead: place < list.length - UNREAD })),
    )
    .map((notice, place): KeptNotification => ({ ...notice, id: String(place + 1) }));
  return {
    /** Each member's oldest first. None is ever removed, so an id is its place, from 1. */
    notifications,
  };
}

import { NotificationTypes as Types } from '@/account/notifications/notificationTypes';
import { byMember, idOf } from '../../club/members';
import type { Post } from '../../community/posts/records';
import type { seedCommunity } from '../../community/seed';
import { daysBefore } from '../../time';
import { awardNotice, commentNotices, likeNotice, mentionNotice } from './notices';
import type { KeptNotification, Notice } from './records';

export type Community = ReturnType<typeof seedCommunity>;
type Dated = Notice & { createdDateUTC: string };

const UNREAD = 4;
const actors = byMember(({ id, userName }) => ({ id: String(id), userName }));
const actor = (id: string) => actors[id] ?? { id, userName: '' };

/** What the seeded posts have told the member: the latest of each kind. */
function heardOf(posts: Post[], memberId: string): Dated[] {
  const latest = new Map<string, Dated>();
  for (const post of posts) {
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
        latest.set(notice._type, { ...notice, createdDateUTC: createdDate });
      }
    }
  }
  return [...latest.values()];
}

function fromTheClub(now: Date, { profiles }: Community, memberId: string): Dated[] {
  const sent = (days: number, _type: Notice['_type']) => ({
    memberId,
    _type,
    createdDateUTC: daysBefore(now, days, 8),
  });
  const awards = profiles[memberId]?.awards.slice(-2) ?? [];
  return [
    sent(1, Types.WEIGH_IN_TODAY),
    sent(2, Types.NEXT_WEIGH_IN),
    sent(5, Types.NEW_WEEK),
    { ...sent(6, Types.GROUP_START), startTimeUTC: daysBefore(now, 6, 19) },
    sent(9, Types.ZETS_ALLOWANCE_CHANGE),
    sent(12, Types.VITTARA_NOTIFICATION),
    sent(21, Types.MISSED_WEIGH_IN),
    sent(30, Types.VITTARA_REMINDER),
    sent(40, Types.POPUP),
    ...awards.map((award) => ({ ...awardNotice(memberId, award), createdDateUTC: award.createdDateUTC })),
  ];
}

export function seedNotifications(now: Date, community: Community) {
  const [online, group] = [idOf('OwenInTheKitchen'), idOf('GraceWalksOn')];
  const lists = [
    [...heardOf(community.posts, online), ...fromTheClub(now, community, online)],
    fromTheClub(now, community, group),
  ];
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

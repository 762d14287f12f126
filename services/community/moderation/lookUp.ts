/*
 * Answers yes-or-no questions about members and their writings from the store, changing nothing.
 * Hiding a writing builds on the block between members, so one member's block hides the posts and
 * comments of each from the other.
 */
import { userRoles } from '@/auth/account/accountState';
import { accountOf } from '../../account/lookUp';
import type { Store } from '../../state';
import type { Writing } from '../posts/records';

export const isStaff = (store: Store, memberId: string) =>
  accountOf(store, memberId).roles.some(
    (role) => role === userRoles.ADMINISTRATOR || role === userRoles.SITE_MODERATOR,
  );

/** A block of a member holds both ways: neither meets the other any more. */
export function areApart(store: Store, memberId: string, otherId: string) {
  const { blockedMembers } = store.state.community;
  return Boolean(blockedMembers[memberId]?.includes(otherId) || blockedMembers[otherId]?.includes(memberId));
}

export const isHiddenFrom = (store: Store, memberId: string, { id, authorId }: Writing) =>
  areApart(store, memberId, authorId) ||
  Boolean(store.state.community.blockedWritings[memberId]?.includes(id));

/**
 * Reports keep their subject as a string, so a writing's numeric id becomes one before it is
 * compared.
 */
export const hasReported = (store: Store, memberId: string, subjectId: string | number) =>
  store.state.community.reports.some(
    (report) => report.memberId === memberId && report.subjectId === String(subjectId),
  );

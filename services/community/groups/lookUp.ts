/*
 * Finds groups, decides who may write in them and shapes them for the app.
 */
import type { Context } from 'hono';
import type { CommunityGroup as GroupAnswer } from '@/common/tiles/posts/records';
import { type Env, origin, refuse } from '../../http';
import type { Store } from '../../state';
import type { CommunityGroup } from './records';

/**
 * Takes an id as text or number. Text that is no number becomes NaN, which equals no group's id.
 */
export const groupById = (store: Store, id: unknown) =>
  store.state.community.groups.find((group) => group.id === Number(id));

/** Outside the groups everybody may write. */
export const mayWriteIn = (store: Store, memberId: string, groupId: unknown) =>
  groupId === undefined || Boolean(groupById(store, groupId)?.memberIds.includes(memberId));

export const notJoined = (c: Context) => refuse(c, 403, 'forbidden', 'Only its members write in a group');

/**
 * Member ids are taken out of `group` here, so the answer carries only their count and whether the
 * viewer is among them.
 */
export const groupAnswer = (
  c: Context<Env>,
  { category, picture, memberIds, otherMembers, ...group }: CommunityGroup,
): GroupAnswer => ({
  ...group,
  icon: origin(c) + picture,
  hasJoined: memberIds.includes(c.get('memberId')),
  membersCount: memberIds.length + otherMembers,
  communityGroupCategory: { name: category },
});

import { Hono } from 'hono';
import { AccountState, MemberType } from '@/auth/account/accountState';
import type { Env } from '../http';
import type { Store } from '../state';
import type { Account } from './records';

/** A lapsed member who confirms their contact details is back. */
export function renewMembership(store: Store, account: Account) {
  const isInGroup = account.memberType === MemberType.GROUP;
  account.accountState |= isInGroup
    ? AccountState.GROUP_MEMBERSHIP_VALID
    : AccountState.ONLINE_SUBSCRIPTION_VALID;
  account.startedDateUTC = store.now().toISOString();
  account.expirationDateUTC = undefined;
}

export const membershipRoutes = (store: Store) =>
  new Hono<Env>().get('/v1/accounts/me/group-membership-details', (c) => {
    const id = c.get('memberId');
    const group = store.state.account.clubGroups.find(
      (candidate) => candidate.id === store.state.account.secrets[id]?.groupId,
    );
    const card = store.state.account.cards.find((candidate) => candidate.accountId === id);
    return c.json({
      memberId: id,
      isGroupMember: group !== undefined,
      membershipNumber: card?.cardNumber ?? null,
      group: group ?? null,
    });
  });

import { Hono } from 'hono';
import type { Env } from '../http';
import type { Store } from '../state';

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

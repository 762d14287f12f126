/*
 * Describes an online member's card with details derived from the account, as no card is stored;
 * other members get a not-found answer.
 */
import { Hono } from 'hono';
import { MemberType } from '@/auth/account/accountState';
import { accountOf } from '../account/lookUp';
import { type Env, notFound } from '../http';
import { signedIn } from '../identity/tokens';
import type { Store } from '../state';

/** Online members pay by card; group members pay in their group. */
export const paymentService = (store: Store) =>
  new Hono<Env>().use(signedIn(store)).get('/v1/recurring-contracts', (c) => {
    const { id, firstName, lastName, memberType } = accountOf(store, c.get('memberId'));
    if (memberType !== MemberType.ONLINE) return notFound(c, 'No card is saved');
    // Reckoned from the store's clock, so the card never expires. The digits are the end of the
    // account id: '10002' gives '0002'.
    const expiryYear = store.now().getUTCFullYear() + 2;
    return c.json({ data: { holderName: `${firstName} ${lastName}`, lastDigits: id.slice(-4), expiryYear } });
  });

import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { antiforgery, giveAntiforgeryToken } from '../account/antiforgery';
import { type FieldError, invalid, readBody } from '../http';
import type { Store } from '../state';

/** How registration goes on after the card check, as the app numbers it. */
const flow = {
  existingAccountOnline: 1,
  existingAccount: 2,
  cardOfAnotherAddress: 3,
  newMember: 4,
  invalidCard: 5,
  existingAccountNewCard: 7,
} as const;

export function groupAccountService(store: Store) {
  function checkCard(email: string, region: number, cardNumber: string, pin: string) {
    const card = store.state.account.cards.find(
      (candidate) =>
        candidate.cardNumber === cardNumber && candidate.pin === pin && candidate.region === region,
    );
    if (!card) return { flow: flow.invalidCard };
    const account = Object.values(store.state.account.accounts).find(
      (candidate) => candidate.email.toLowerCase() === email.toLowerCase(),
    );
    if (card.accountId && card.accountId !== account?.id) {
      const accountRecoveryTrackingToken = randomUUID();
      store.state.account.recoveries[accountRecoveryTrackingToken] = card.accountId;
      return { flow: flow.cardOfAnotherAddress, accountRecoveryTrackingToken };
    }
    if (!account) return { flow: flow.newMember };
    if (!card.accountId) return { flow: flow.existingAccountNewCard };
    return { flow: account.memberType === 0 ? flow.existingAccountOnline : flow.existingAccount };
  }

  return new Hono()
    .get('/v1/antiforgery', giveAntiforgeryToken('/group-account'))
    .post('/v1/cards', antiforgery({ cookie: 'optional' }), async (c) => {
      const { email, emailConfirm, region, cardNumber, pin } = await readBody(c);
      const faults: FieldError[] = [];
      if (!String(email).includes('@')) faults.push({ field: 'email', code: 'email.invalid' });
      if (emailConfirm !== email) faults.push({ field: 'emailConfirm', code: 'emailConfirm.mismatch' });
      if (faults.length > 0) return invalid(c, 'Please check the form', faults);
      const clean = (text: unknown) => String(text ?? '').replace(/\s/g, '');
      return c.json({ data: checkCard(clean(email), Number(region), clean(cardNumber), clean(pin)) });
    });
}

import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { groupRegistrationFlow as flow } from '@/registration/group/groupRegistrationFlow';
import { antiforgery, giveAntiforgeryToken } from '../account/antiforgery';
import { type FieldError, invalid, readBody } from '../http';
import type { Store } from '../state';

export function groupAccountService(store: Store) {
  function checkCard(email: string, region: number, cardNumber: string, pin: string) {
    const card = store.state.account.cards.find(
      (candidate) =>
        candidate.cardNumber === cardNumber && candidate.pin === pin && candidate.region === region,
    );
    if (!card) return { flow: flow.CARD_AND_PIN_COMBINATION_NOT_VALID };
    if (card.isStopped) return { flow: flow.CONTACT_SUPPORT };
    if (card.isLegacy) return { flow: flow.ACCOUNT_EXISTS_IN_THE_LEGACY_SYSTEM };
    const account = Object.values(store.state.account.accounts).find(
      (candidate) => candidate.email.toLowerCase() === email.toLowerCase(),
    );
    if (card.accountId && card.accountId !== account?.id) {
      const accountRecoveryTrackingToken = randomUUID();
      store.state.account.recoveries[accountRecoveryTrackingToken] = card.accountId;
      return { flow: flow.CARD_ASSOCIATED_WITH_ANOTHER_EMAIL_ADDRESS, accountRecoveryTrackingToken };
    }
    if (!account) return { flow: flow.NEW_USER_NEW_CARD };
    if (!card.accountId) return { flow: flow.EXISTING_ACCOUNT_NEW_CARD };
    return {
      flow:
        account.memberType === 0
          ? flow.EXISTING_ACCOUNT_VALID_ONLINE_SUBSCRIPTION
          : flow.EXISTING_ACCOUNT_NO_VALID_ONLINE_OR_GROUP,
    };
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

import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { done, entryOf, invalid, readBody, refuse } from '../http';
import type { Store } from '../state';
import { antiforgery } from './antiforgery';
import { accountByEmail, accountOf } from './lookUp';

const securityQuestions = [
  'What was the name of your first school?',
  'What was your first pet called?',
  'In which town were you born?',
];

/** The ways back in for a member who has lost the password or the address. */
export function recoveryRoutes(store: Store) {
  const cardOwner = (cardToken: unknown) => {
    const id = entryOf(store.state.account.recoveries, cardToken);
    return id ? { account: accountOf(store, id), secrets: store.state.account.secrets[id] ?? {} } : undefined;
  };

  return new Hono()
    .post('/request-password-reset', antiforgery({ cookie: 'required' }), async (c) => {
      const account = accountByEmail(store, (await readBody(c)).email);
      if (account && store.state.account.secrets[account.id]?.refusal) {
        return refuse(c, 400, 'accountisarchived', 'This account is archived');
      }
      if (account && !account.emailConfirmed) {
        return refuse(c, 400, 'email.notconfirmed', 'This email address is not confirmed');
      }
      return done(c);
    })
    .post('/v1/accounts/verify/name', antiforgery({ cookie: 'optional' }), async (c) => {
      const { cardToken, dateOfBirth } = await readBody(c);
      const owner = cardOwner(cardToken);
      if (!owner || owner.secrets.dateOfBirth !== dateOfBirth) {
        return invalid(c, 'These details do not match our records', [
          { field: 'dateOfBirth', code: 'dateOfBirth.mismatch' },
        ]);
      }
      const securityQuestion = securityQuestions[owner.secrets.securityQuestionId ?? 0];
      return c.json({
        data: { securityQuestion, email: owner.account.email.replace(/^(.).*@/, '$1***@') },
      });
    })
    .post('/v1/accounts/verify/answer', antiforgery({ cookie: 'optional' }), async (c) => {
      const { cardToken, securityQuestionAnswer } = await readBody(c);
      const expected = cardOwner(cardToken)?.secrets.securityAnswer;
      if (!expected || expected.toLowerCase() !== String(securityQuestionAnswer).trim().toLowerCase()) {
        return invalid(c, 'This answer does not match our records', [
          { field: 'securityQuestionAnswer', code: 'securityQuestionAnswer.mismatch' },
        ]);
      }
      return c.json({ data: { verifiedIdentityToken: randomUUID() } });
    });
}

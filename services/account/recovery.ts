import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { done, entryOf, invalid, readBody, refuse } from '../http';
import type { Store } from '../state';
import { antiforgery } from './antiforgery';
import { accountByEmail, accountOf } from './lookUp';

/** The app offers a phone's keypad for the answer to "2". */
const securityQuestions = [
  { id: '1', question: 'What was your first pet called?' },
  { id: '2', question: 'What was your childhood phone number?' },
  { id: '3', question: 'What was the name of your first school?' },
  { id: '4', question: 'In which town were you born?' },
];

const plain = (answer: unknown) => String(answer).replace(/\s/g, '').toLowerCase();

/** The ways back in for a member who has lost the password or the address. */
export function recoveryRoutes(store: Store) {
  const cardOwner = (cardToken: unknown) => {
    const id = entryOf(store.state.account.recoveries, cardToken);
    return id ? { account: accountOf(store, id), secrets: store.state.account.secrets[id] ?? {} } : undefined;
  };

  return new Hono()
    .get('/v1/security-questions', (c) => c.json({ data: securityQuestions }))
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
          { field: 'dateOfBirth', code: 'dateOfBirth.mismatch', message: 'Please check your date of birth' },
        ]);
      }
      const asked = securityQuestions.find(({ id }) => Number(id) === owner.secrets.securityQuestionId);
      return c.json({ data: { securityQuestion: asked?.question } });
    })
    .post('/v1/accounts/verify/answer', antiforgery({ cookie: 'optional' }), async (c) => {
      const { cardToken, securityQuestionAnswer } = await readBody(c);
      const owner = cardOwner(cardToken);
      if (
        !owner?.secrets.securityAnswer ||
        plain(owner.secrets.securityAnswer) !== plain(securityQuestionAnswer)
      ) {
        return invalid(c, 'This answer does not match our records', [
          {
            field: 'securityQuestionAnswer',
            code: 'securityQuestionAnswer.mismatch',
            message: 'Please check your answer',
          },
        ]);
      }
      return c.json({ data: { email: owner.account.email, verifiedIdentityToken: randomUUID() } });
    });
}

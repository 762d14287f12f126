import { randomUUID } from 'node:crypto';
import { type Context, Hono } from 'hono';
import { done, entryOf, invalid, readBody, refuse } from '../http';
import { MigrationState } from '../migration/states';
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

  /** Open without a token, so only between a former member's sign-up and the setting of the answer. */
  const secretsBeingSet = (accountId: string) => {
    const { userId, state } = store.state.migration.migration;
    const isDue = userId === accountId && state === MigrationState.SECURITY_ANSWER_NOT_SET;
    return isDue ? store.state.account.secrets[accountId] : undefined;
  };
  const notDue = (c: Context) =>
    refuse(c, 403, 'migration-unauthorized', 'This account is not being moved over');

  return new Hono()
    .get('/v1/security-questions', (c) => c.json({ data: securityQuestions }))
    .put('/v1/accounts/:id/security-question-id', async (c) => {
      const secrets = secretsBeingSet(c.req.param('id'));
      if (!secrets) return notDue(c);
      const chosen = String((await readBody(c)).securityQuestionId);
      if (!securityQuestions.some(({ id }) => id === chosen)) return invalid(c, 'There is no such question');
      secrets.securityQuestionId = Number(chosen);
      return done(c);
    })
    .put('/v1/accounts/:id/security-question-answer', async (c) => {
      const secrets = secretsBeingSet(c.req.param('id'));
      if (!secrets) return notDue(c);
      const answer = String((await readBody(c)).securityQuestionAnswer ?? '').trim();
      if (answer.length < 2) return invalid(c, 'This answer is too short');
      secrets.securityAnswer = answer;
      return done(c);
    })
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

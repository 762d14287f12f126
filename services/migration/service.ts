/*
 * Walks one member through moving over, with progress kept in `migration.state`. Sign-up takes it
 * from `INITIAL` to `SECURITY_ANSWER_NOT_SET`, a confirmed security answer to
 * `SECURITY_ANSWER_SET`, accepting the lock to `LEGACY_DATA_LOADED`, and the last verified
 * resource to `COMPLETED`. Hono runs middleware in the order it is added, so the first two steps
 * need no session, while the routes after `signedIn` answer just the member who is moving.
 */
import { Hono } from 'hono';
import { isStrongPassword } from '../account/registration';
import { done, type Env, notFound, readBody, refuse } from '../http';
import { hashPassword } from '../identity/passwords';
import { signedIn } from '../identity/tokens';
import type { Store } from '../state';
import { MigrationState } from './states';

/** Moving over from the club's former system. */
export function migrationService(store: Store) {
  // Both helpers read the store anew at each call, so they see secrets that sign-up has replaced
  // in the meantime.
  const held = () => store.state.migration;
  const secrets = () => store.state.account.secrets[held().migration.userId] ?? {};
  return new Hono<Env>()
    .post('/v1/migration/sign-up', async (c) => {
      const { migration, legacyPassword: known } = held();
      const { legacyPassword, newPassword } = await readBody(c);
      if (legacyPassword !== known) return refuse(c, 400, 'login.validators.legacy', 'Wrong password');
      if (migration.state !== MigrationState.INITIAL) return refuse(c, 409, 'conflict', 'Already signed up');
      // Without a new password the old one is carried over, provided it is strong enough. If not,
      // the answer asks for a new one and nothing has changed yet, so sign-up can be called again.
      const password = String(newPassword ?? legacyPassword);
      if (!isStrongPassword(password)) return c.json({ requireNewPassword: true });
      // The former system's question doesn't come along.
      const { securityQuestionId: _id, securityAnswer: _answer, ...kept } = secrets();
      store.state.account.secrets[migration.userId] = { ...kept, password: hashPassword(password) };
      migration.state = MigrationState.SECURITY_ANSWER_NOT_SET;
      return c.json({ requireNewPassword: false, id: migration.userId });
    })
    .post('/v1/migration/update-state-to-security-answer-set', (c) => {
      const { migration } = held();
      // Sign-up dropped the old question and answer, so finding both here means they were set
      // since.
      const { securityQuestionId, securityAnswer } = secrets();
      if (
        migration.state !== MigrationState.SECURITY_ANSWER_NOT_SET ||
        !securityQuestionId ||
        !securityAnswer
      ) {
        return refuse(c, 409, 'conflict', 'No security answer has just been set');
      }
      migration.state = MigrationState.SECURITY_ANSWER_SET;
      return done(c);
    })
    .use(signedIn(store))
    .use(async (c, next) =>
      c.get('memberId') === held().migration.userId
        ? next()
        : refuse(c, 404, 'notfound', 'Nothing to move over'),
    )
    .get('/v1/migrations', (c) => c.json({ data: [held().migration] }))
    .get('/v1/migrations/:id/state', (c) => c.json({ data: held().migration.state }))
    .get('/v1/migrations/:id/resources/summary', (c) =>
      c.json({ data: { resources: held().resources.length } }),
    )
    .post('/v1/migrations/:id/accept-lock', (c) => {
      held().migration.state = MigrationState.LEGACY_DATA_LOADED;
      return done(c);
    })
    .get('/v1/verifiable-resources', (c) => {
      const resource = held().resources.find(({ type }) => String(type) === c.req.query('type'));
      return resource ? c.json(resource) : notFound(c);
    })
    .put('/v1/verifiable-resources/:id/verified-data', async (c) => {
      const resource = held().resources.find(({ id }) => String(id) === c.req.param('id'));
      if (!resource) return notFound(c);
      resource.verifiedData = await c.req.json();
      // Runs after the data is stored, so the resource just sent counts too. With two resources,
      // the first leaves the state alone and the second completes the move. A body of `null` or
      // `false` is stored but doesn't count as verified.
      if (held().resources.every(({ verifiedData }) => verifiedData))
        held().migration.state = MigrationState.COMPLETED;
      return done(c);
    });
}

/*
 * Serves the token endpoint with its discovery document and public keys. Both grants end in
 * issueTokens: a password opens a new session, a refresh token continues the one it is filed
 * under. A refresh token points to a session and the session to a member, so a break in either
 * link refuses the renewal. Refusals have status 400 and an OAuth error body.
 */
import { randomUUID } from 'node:crypto';
import { type Context, Hono } from 'hono';
import { accountByEmail, accountByUserName } from '../account/lookUp';
import { origin } from '../http';
import type { Store } from '../state';
import { passwordMatches } from './passwords';
import { algorithm, endSession, issueTokens, signingKey, tokenHash } from './tokens';

/** A refresh whose answer got lost may be repeated for this long; later, a used token ends the session. */
const repeatWindow = 30_000;

const refuseGrant = (c: Context, error: string, description: string) =>
  c.json({ error, error_description: description }, 400);

export function identityService(store: Store) {
  const issuer = (c: Context) => `${origin(c)}/identity`;

  async function signInWithPassword(c: Context, form: Record<string, unknown>) {
    const account = accountByEmail(store, form.username) ?? accountByUserName(store, form.username);
    const secrets = account && store.state.account.secrets[account.id];
    if (!account || !passwordMatches(secrets, String(form.password ?? ''))) {
      return refuseGrant(c, 'invalid_grant', 'invalid_username_or_password');
    }
    // Told only after the password has matched, so a stranger does not learn the state of an
    // account.
    if (secrets?.refusal) return refuseGrant(c, 'invalid_grant', secrets.refusal);
    // No save is needed here: issueTokens saves the store once the session and its first refresh
    // token are both in it.
    const sessionId = randomUUID();
    store.state.identity.sessions[sessionId] = {
      memberId: account.id,
      startedUTC: store.now().toISOString(),
    };
    return c.json(await issueTokens(store, issuer(c), account, sessionId));
  }

  async function renew(c: Context, form: Record<string, unknown>) {
    const known = store.state.identity.refreshTokens[tokenHash(String(form.refresh_token ?? ''))];
    const session = known && store.state.identity.sessions[known.sessionId];
    const account = session && store.state.account.accounts[session.memberId];
    if (!known || !account) return refuseGrant(c, 'invalid_grant', 'invalid_refresh_token');
    // Example: for a token first used at 0 s, a repeat at 20 s still gets new tokens, while one at
    // 31 s ends the session with every refresh token it has.
    if (known.replacedAt && store.now().getTime() - known.replacedAt > repeatWindow) {
      endSession(store, known.sessionId);
      return refuseGrant(c, 'invalid_grant', 'invalid_refresh_token');
    }
    // Keeps the time of the first use. Were it set anew, a repeat every 20 s would hold the window
    // open for ever.
    known.replacedAt ??= store.now().getTime();
    return c.json(await issueTokens(store, issuer(c), account, known.sessionId));
  }

  return new Hono()
    .get('/.well-known/openid-configuration', (c) =>
      c.json({
        issuer: issuer(c),
        token_endpoint: `${issuer(c)}/connect/token`,
        jwks_uri: `${issuer(c)}/.well-known/jwks`,
        grant_types_supported: ['password', 'refresh_token'],
        id_token_signing_alg_values_supported: [algorithm],
      }),
    )
    .get('/.well-known/jwks', async (c) => {
      // Makes the first key if there is none yet; otherwise a client that asks before any sign-in
      // would get an empty list.
      await signingKey(store);
      return c.json({ keys: store.state.identity.keys.map((key) => key.publicKey) }, 200, {
        'Content-Type': 'application/jwk-set+json',
      });
    })
    .post('/connect/token', async (c) => {
      const form = await c.req.parseBody();
      if (form.client_id !== 'halvora-app') return refuseGrant(c, 'invalid_client', 'invalid_client');
      if (form.grant_type === 'password') return signInWithPassword(c, form);
      if (form.grant_type === 'refresh_token') return renew(c, form);
      return refuseGrant(c, 'unsupported_grant_type', 'unsupported_grant_type');
    });
}

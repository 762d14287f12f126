import { createHash, randomBytes, randomUUID, scryptSync, timingSafeEqual } from 'node:crypto';
import type { Context, MiddlewareHandler } from 'hono';
import { Hono } from 'hono';
import { exportJWK, generateKeyPair, importJWK, jwtVerify, SignJWT } from 'jose';
import { type Env, origin, refuse } from './http';
import type { Account, AccountSecrets } from './records';
import type { SigningKey, Store } from './state';

const algorithm = 'RS256';

/** A refresh whose answer got lost may be repeated for this long; later, a used token ends the session. */
const repeatWindow = 30_000;

const tokenHash = (token: string) => createHash('sha256').update(token).digest('hex');

export function hashPassword(password: string, salt = randomBytes(16).toString('hex')) {
  return { salt, hash: scryptSync(password, salt, 32, { N: 1024 }).toString('hex') };
}

function passwordMatches(secrets: AccountSecrets | undefined, password: string) {
  if (!secrets?.password) return false;
  const { salt, hash } = secrets.password;
  return timingSafeEqual(Buffer.from(hashPassword(password, salt).hash), Buffer.from(hash));
}

async function newKey(): Promise<SigningKey> {
  const { publicKey, privateKey } = await generateKeyPair(algorithm, { extractable: true });
  const kid = randomUUID();
  const describe = { kid, alg: algorithm, use: 'sig' };
  return {
    kid,
    privateKey: { ...(await exportJWK(privateKey)), ...describe },
    publicKey: { ...(await exportJWK(publicKey)), ...describe },
  };
}

export async function rotateKey(store: Store) {
  store.state.keys = [await newKey(), ...store.state.keys].slice(0, 2);
  store.save();
}

async function signingKey(store: Store) {
  if (store.state.keys.length === 0) await rotateKey(store);
  return store.state.keys[0];
}

const findAccount = (store: Store, name: string): Account | undefined => {
  const wanted = name.trim().toLowerCase();
  return Object.values(store.state.accounts).find(
    (account) => account.email.toLowerCase() === wanted || account.userName.toLowerCase() === wanted,
  );
};

async function issueTokens(store: Store, issuer: string, account: Account, sessionId: string) {
  const key = await signingKey(store);
  const now = Math.floor(Date.now() / 1000);
  const groupId = store.state.secrets[account.id]?.groupId;
  const accessToken = await new SignJWT({
    preferred_username: account.userName,
    role: account.roles.length === 1 ? account.roles[0] : account.roles,
    zoneinfo: account.timeZoneId,
    account_state: account.accountState,
    aua: `m-${account.id}`,
    sid: sessionId,
    ...(groupId === undefined ? {} : { group_id: String(groupId) }),
  })
    .setProtectedHeader({ alg: algorithm, kid: key.kid, typ: 'JWT' })
    .setIssuer(issuer)
    .setAudience('api')
    .setSubject(account.id)
    .setIssuedAt(now)
    .setExpirationTime(now + store.state.tokenLifetimeSeconds)
    .sign(await importJWK(key.privateKey, algorithm));

  const refreshToken = randomBytes(32).toString('base64url');
  store.state.refreshTokens[tokenHash(refreshToken)] = { sessionId };
  store.save();
  return {
    access_token: accessToken,
    refresh_token: refreshToken,
    token_type: 'Bearer',
    expires_in: store.state.tokenLifetimeSeconds,
  };
}

export function endSession(store: Store, sessionId: string) {
  delete store.state.sessions[sessionId];
  for (const [hash, token] of Object.entries(store.state.refreshTokens)) {
    if (token.sessionId === sessionId) delete store.state.refreshTokens[hash];
  }
  store.save();
}

const publishedKey = (store: Store, kid: string | undefined) => {
  const key = store.state.keys.find((candidate) => candidate.kid === kid);
  if (!key) throw new Error('unknown key');
  return importJWK(key.publicKey, algorithm);
};

/** The claims of a request's valid token, else nothing. */
export async function readToken(store: Store, c: Context) {
  const token = c.req.header('Authorization')?.match(/^Bearer (.+)$/)?.[1];
  if (!token) return undefined;
  try {
    const { payload } = await jwtVerify(token, ({ kid }) => publishedKey(store, kid), {
      algorithms: [algorithm],
      audience: 'api',
    });
    return payload.sub && store.state.accounts[payload.sub] ? payload : undefined;
  } catch {
    return undefined;
  }
}

/** Lets a request through only with a valid access token, and says whose it is. */
export const signedIn =
  (store: Store): MiddlewareHandler<Env> =>
  async (c, next) => {
    const claims = await readToken(store, c);
    if (!claims?.sub) return refuse(c, 401, 'unauthorized', 'A valid access token is required');
    c.set('memberId', claims.sub);
    await next();
  };

const refuseGrant = (c: Context, error: string, description: string) =>
  c.json({ error, error_description: description }, 400);

export function identityService(store: Store) {
  const issuer = (c: Context) => `${origin(c)}/identity`;

  async function signInWithPassword(c: Context, form: Record<string, unknown>) {
    const account = findAccount(store, String(form.username ?? ''));
    const secrets = account && store.state.secrets[account.id];
    if (!account || !passwordMatches(secrets, String(form.password ?? ''))) {
      return refuseGrant(c, 'invalid_grant', 'invalid_username_or_password');
    }
    if (secrets?.refusal) return refuseGrant(c, 'invalid_grant', secrets.refusal);
    const sessionId = randomUUID();
    store.state.sessions[sessionId] = { memberId: account.id, startedUTC: new Date().toISOString() };
    return c.json(await issueTokens(store, issuer(c), account, sessionId));
  }

  async function renew(c: Context, form: Record<string, unknown>) {
    const known = store.state.refreshTokens[tokenHash(String(form.refresh_token ?? ''))];
    const session = known && store.state.sessions[known.sessionId];
    const account = session && store.state.accounts[session.memberId];
    if (!known || !account) return refuseGrant(c, 'invalid_grant', 'invalid_refresh_token');
    if (known.replacedAt && Date.now() - known.replacedAt > repeatWindow) {
      endSession(store, known.sessionId);
      return refuseGrant(c, 'invalid_grant', 'invalid_refresh_token');
    }
    known.replacedAt ??= Date.now();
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
      await signingKey(store);
      return c.json({ keys: store.state.keys.map((key) => key.publicKey) }, 200, {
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

/*
 * Issues, checks and ends the tokens of a session. Access tokens are signed JWTs, checked by key,
 * audience, expiry and account; refresh tokens are random strings, looked up in the state by their
 * hash. Keys lie newest first: the first one signs, while all that are kept can verify. The
 * signedIn middleware leaves memberId in the context, on which the handlers behind it rely.
 */
import { createHash, randomBytes, randomUUID } from 'node:crypto';
import type { Context, MiddlewareHandler } from 'hono';
import { exportJWK, generateKeyPair, importJWK, jwtVerify, SignJWT } from 'jose';
import type { Account } from '../account/records';
import { type Env, refuse } from '../http';
import type { Store } from '../state';
import type { SigningKey } from './seed';

export const algorithm = 'RS256';

export const tokenHash = (token: string) => createHash('sha256').update(token).digest('hex');

async function newKey(): Promise<SigningKey> {
  // exportJWK fails on a private key that is not extractable, and the state holds keys in their
  // exported form.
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
  const key = await newKey();
  // Goes from [A] to [B, A] to [C, B]: after the second rotation, tokens that A signed are
  // refused, however long they had left.
  store.state.identity.keys = [key, ...store.state.identity.keys].slice(0, 2);
  store.save();
  return key;
}

export const signingKey = async (store: Store) => store.state.identity.keys[0] ?? rotateKey(store);

export async function issueTokens(store: Store, issuer: string, account: Account, sessionId: string) {
  const key = await signingKey(store);
  // JWT times are whole seconds: with a lifetime of 3600, a token issued at 1,000,000 expires at
  // 1,003,600.
  const now = Math.floor(store.now().getTime() / 1000);
  const groupId = store.state.account.secrets[account.id]?.groupId;
  // A lone role goes out as a plain string, several as an array, and group_id is left out for a
  // member without a group.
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
    .setExpirationTime(now + store.state.identity.tokenLifetimeSeconds)
    .sign(await importJWK(key.privateKey, algorithm));

  const refreshToken = randomBytes(32).toString('base64url');
  store.state.identity.refreshTokens[tokenHash(refreshToken)] = { sessionId };
  store.save();
  return {
    access_token: accessToken,
    refresh_token: refreshToken,
    token_type: 'Bearer',
    expires_in: store.state.identity.tokenLifetimeSeconds,
  };
}

/**
 * Access tokens already given out are untouched, as claimsOf does not look at sessions.
 */
export function endSession(store: Store, sessionId: string) {
  delete store.state.identity.sessions[sessionId];
  // Object.entries gives a list of its own, so deleting on the way skips nothing.
  for (const [hash, token] of Object.entries(store.state.identity.refreshTokens)) {
    if (token.sessionId === sessionId) delete store.state.identity.refreshTokens[hash];
  }
  store.save();
}

/**
 * The throw makes jwtVerify reject, which claimsOf turns into undefined.
 */
const publishedKey = (store: Store, kid: string | undefined) => {
  const key = store.state.identity.keys.find((candidate) => candidate.kid === kid);
  if (!key) throw new Error('unknown key');
  return importJWK(key.publicKey, algorithm);
};

/** The claims of a valid token. It expires by the machine's time: moving the clock signs nobody out. */
async function claimsOf(store: Store, token: string | null | undefined) {
  if (!token) return undefined;
  try {
    const { payload } = await jwtVerify(token, ({ kid }) => publishedKey(store, kid), {
      algorithms: [algorithm],
      audience: 'api',
      // It was valid when the phone sent the request.
      clockTolerance: '10s',
    });
    // A well-signed token still counts for nothing if its account is not in the state.
    return payload.sub && store.state.account.accounts[payload.sub] ? payload : undefined;
  } catch {
    return undefined;
  }
}

export const readToken = (store: Store, c: Context) =>
  claimsOf(store, c.req.header('Authorization')?.match(/^Bearer (.+)$/)?.[1]);

export const memberOfToken = async (store: Store, token: string | null | undefined) =>
  (await claimsOf(store, token))?.sub;

/** Lets a request through only with a valid access token, and says whose it is. */
export const signedIn =
  (store: Store): MiddlewareHandler<Env> =>
  async (c, next) => {
    const claims = await readToken(store, c);
    if (!claims?.sub) return refuse(c, 401, 'unauthorized', 'A valid access token is required');
    c.set('memberId', claims.sub);
    await next();
  };

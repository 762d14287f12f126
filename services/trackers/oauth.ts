import { createHash, randomBytes } from 'node:crypto';
import { type Context, Hono, type MiddlewareHandler } from 'hono';
import { tokenHash } from '../identity/tokens';
import type { Store } from '../state';
import type { Grant } from './seed';

export type Provider = {
  name: string;
  /** Each client's id, with the address in the app that it has registered. */
  clients: Record<string, string>;
  scope: string;
  tokenLifetimeSeconds: number;
  /** `rotating`: each one works once. `offline`: only for who asks for offline access, and then for good. */
  refreshTokens: 'rotating' | 'offline';
  /** The body of an answer that refuses something. */
  refusal: (reason: string) => object;
};

const newSecret = () => randomBytes(24).toString('base64url');
const challengeOf = (verifier: string) => createHash('sha256').update(verifier).digest('base64url');

/** The browser build is sent back to a page of its own, wherever it is served. */
const isBrowserBuild = (address: string) => /^https?:\/\/[^/?#]+\/oauth-redirect$/.test(address);

const consentPage = (name: string) => `<!doctype html><html lang="en"><title>${name}</title>
<meta name="viewport" content="width=device-width">
<body style="font:1.1rem system-ui;max-width:32rem;margin:4rem auto;padding:0 1rem">
<h1>A stand-in for ${name}</h1><p>Halvora would like to read your workouts and your steps.</p>
<form method="post"><button name="decision" value="deny">Deny</button>
<button name="decision" value="allow">Allow</button></form>`;

const grantsOf = (store: Store, provider: Provider) =>
  store.state.trackers.grants.filter((grant) => grant.provider === provider.name);

/** The code flow with PKCE, refresh and revocation. */
export function oauthRoutes(store: Store, provider: Provider) {
  const refusal = (c: Context, reason: string) => c.json(provider.refusal(reason), 400);
  const issue = (grant: Grant, withRefreshToken: boolean) => {
    const access_token = newSecret();
    const refresh_token = withRefreshToken ? newSecret() : undefined;
    const { scope, tokenLifetimeSeconds: expires_in } = provider;
    grant.access = { hash: tokenHash(access_token), expiresAt: store.now().getTime() + expires_in * 1000 };
    if (refresh_token) grant.refreshHash = tokenHash(refresh_token);
    return { access_token, refresh_token, token_type: 'Bearer', expires_in, scope };
  };
  const formOf = async (c: Context) => (await c.req.parseBody()) as Record<string, string | undefined>;
  const isRotating = provider.refreshTokens === 'rotating';

  return new Hono()
    .on(['GET', 'POST'], '/oauth2/authorize', async (c) => {
      const { client_id = '', redirect_uri = '', code_challenge, state = '', ...asked } = c.req.query();
      if (!Object.hasOwn(provider.clients, client_id)) return refusal(c, 'invalid_client');
      if (redirect_uri !== provider.clients[client_id] && !isBrowserBuild(redirect_uri)) {
        return refusal(c, 'redirect_uri_mismatch');
      }
      const back = (answer: Record<string, string>) =>
        c.redirect(`${redirect_uri}?${new URLSearchParams({ ...answer, state })}`);
      if (asked.response_type !== 'code' || asked.code_challenge_method !== 'S256' || !code_challenge) {
        return back({ error: 'invalid_request' });
      }
      if (asked.scope !== provider.scope) return back({ error: 'invalid_scope' });
      if (c.req.method !== 'POST') return c.html(consentPage(provider.name));
      if ((await formOf(c)).decision !== 'allow') return back({ error: 'access_denied' });

      const code = newSecret();
      store.state.trackers.grants.push({
        provider: provider.name,
        clientId: client_id,
        code: {
          hash: tokenHash(code),
          challenge: code_challenge,
          redirectUri: redirect_uri,
          isOffline: asked.access_type === 'offline',
        },
      });
      return back({ code });
    })
    .post('/oauth2/token', async (c) => {
      const {
        grant_type,
        client_id,
        code = '',
        code_verifier = '',
        refresh_token = '',
        redirect_uri,
      } = await formOf(c);
      const grants = grantsOf(store, provider).filter(({ clientId }) => clientId === client_id);
      if (grant_type === 'refresh_token') {
        const grant = grants.find(({ refreshHash }) => refreshHash === tokenHash(refresh_token));
        return grant ? c.json(issue(grant, isRotating)) : refusal(c, 'invalid_grant');
      }
      if (grant_type !== 'authorization_code') return refusal(c, 'unsupported_grant_type');

      const grant = grants.find((each) => each.code?.hash === tokenHash(code));
      if (!grant?.code) return refusal(c, 'invalid_grant');
      const { challenge, redirectUri, isOffline } = grant.code;
      grant.code = undefined;
      if (challenge !== challengeOf(code_verifier) || redirectUri !== redirect_uri)
        return refusal(c, 'invalid_grant');
      return c.json(issue(grant, isRotating || isOffline));
    })
    .post('/oauth2/revoke', async (c) => {
      const hash = tokenHash((await formOf(c)).token ?? '');
      const grant = grantsOf(store, provider).find(({ refreshHash, access }) =>
        [refreshHash, access?.hash].includes(hash),
      );
      if (!grant) return refusal(c, 'invalid_token');
      store.state.trackers.grants = store.state.trackers.grants.filter((other) => other !== grant);
      return c.json({});
    });
}

/** Lets a request through only with a living access token; else answers 401 with the provider's own `body`. */
export const withAccess =
  (store: Store, provider: Provider, body: object): MiddlewareHandler =>
  async (c, next) => {
    const hash = tokenHash(c.req.header('Authorization')?.replace(/^Bearer /, '') ?? '');
    const isGood = grantsOf(store, provider).some(
      ({ access }) => access?.hash === hash && access.expiresAt > store.now().getTime(),
    );
    return isGood ? next() : c.json(body, 401);
  };

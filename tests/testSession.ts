import { createStoreInstance } from '@/app/store';
import { UserManager } from '@/auth/identity/userManager';
import { useAuthentication } from '@/auth/session/accessTokenCheck';
import { setAuthTokens } from '@/auth/session/authentication';
import { NativeAuthenticationHelper } from '@/auth/session/NativeAuthenticationHelper';
import { clearUserData } from '@/auth/session/sessionActions';
import { CONFIG } from '@/config/buildConfig';
import { registryKeys } from '@/gateway/gatewayIds';
import { serviceRegistry } from '@/gateway/serviceRegistry';
import { setupInjects } from '@/gateway/setupInjects';
import { testToken } from './testToken';

export type Reply = { status?: number; body?: unknown } | 'offline' | 'hangs';
export type Sent = { call: string; token?: string; body?: string };

const AUTHORITY = CONFIG.oidc.authority;
const identityReplies: Record<string, Reply> = {
  'GET /identity/.well-known/openid-configuration': {
    body: { token_endpoint: `${AUTHORITY}/token`, jwks_uri: `${AUTHORITY}/keys` },
  },
  'GET /identity/keys': { body: { keys: [{ kid: 'key-1' }] } },
};

/**
 * The app's store, gateways and sign-in state over answers by request, such as "GET /account/v1/x". What has
 * no answer gets 404.
 */
export const startTestSession = (replies: Record<string, Reply>) => {
  const sent: Sent[] = [];
  global.fetch = jest.fn(async (url: string, init: RequestInit = {}) => {
    const headers = (init.headers ?? {}) as Record<string, string>;
    const call = `${init.method ?? 'GET'} ${new URL(url).pathname}`;
    sent.push({ call, token: headers.Authorization?.replace('Bearer ', ''), body: init.body as string });
    const reply = replies[call] ?? identityReplies[call] ?? { status: 404 };
    if (reply === 'offline') throw new TypeError('Failed to fetch');
    if (reply === 'hangs') return new Promise(() => {});
    const { status = 200, body } = reply;
    const text = body === undefined ? null : JSON.stringify(body);
    return new Response(text, { status, headers: { 'content-type': 'application/json' } });
  }) as unknown as typeof fetch;

  const store = createStoreInstance(() => undefined);
  const helper = new NativeAuthenticationHelper(new UserManager({ ...CONFIG.oidc }));
  helper.on('authtoken', ({ accessToken }) => {
    store.dispatch(setAuthTokens(accessToken));
  });
  serviceRegistry.setValue(registryKeys.AUTHENTICATION_HELPER, helper);
  setupInjects(CONFIG, store.dispatch, async () => undefined, { useAuthentication, clearUserData });
  return { store, helper, sent, calls: () => sent.map(({ call }) => call) };
};

export const expiredToken = () => testToken({ exp: Math.floor(Date.now() / 1000) });

export const newTokens = (claims: Record<string, unknown> = {}): Reply => ({
  body: { access_token: testToken(claims), refresh_token: 'next' },
});

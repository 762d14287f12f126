import { withTimeLimit } from '../withTimeLimit';
import { redirectAddress } from './signInWindow';

type OAuthEndpoints = Record<'authorizationEndpoint' | 'tokenEndpoint' | 'revocationEndpoint', string>;

export type OAuthConfig = {
  clientId: string;
  /** Whatever an app carries can be read out of it: PKCE is what protects the sign-in. */
  clientSecret?: string;
  redirectUrl: string;
  scopes: string[];
  /** Further parameters of the sign-in page's address. */
  extraParams?: Record<string, string>;
} & ({ endpoints: OAuthEndpoints } | { issuer: string });

export type OAuthTokens = { accessToken: string; refreshToken: string | undefined };

/** `code` is the provider's own, such as "access_denied" or "invalid_grant", or else one of "cancelled", "failed". */
export class OAuthError extends Error {
  constructor(
    readonly code: string,
    /** Of the provider's answer, where that was the failure. */
    readonly status?: number,
  ) {
    super(`OAuth: ${code}`);
  }
}

const textOf = (value: unknown) => (typeof value === 'string' && value !== '' ? value : undefined);

const TIMEOUT = 30_000;

const ask = (address: string, init?: RequestInit): Promise<Record<string, unknown>> =>
  withTimeLimit(TIMEOUT, async (signal) => {
    const response = await fetch(address, { ...init, signal });
    const body = (await response.json().catch(() => undefined)) ?? {};
    if (!response.ok) throw new OAuthError(textOf(body.error) ?? 'failed', response.status);
    return body;
  });

const required = (value: unknown): string => {
  const text = textOf(value);
  if (!text) throw new OAuthError('failed');
  return text;
};

const endpointsOf = async (config: OAuthConfig): Promise<OAuthEndpoints> => {
  if ('endpoints' in config) return config.endpoints;
  const found = await ask(`${config.issuer}/.well-known/openid-configuration`);
  return {
    authorizationEndpoint: required(found.authorization_endpoint),
    tokenEndpoint: required(found.token_endpoint),
    revocationEndpoint: required(found.revocation_endpoint),
  };
};

// Not the sign-in package's own requests: those don't look at the status, so a refusal passes for success.
const post = async (address: string, config: OAuthConfig, fields: Record<string, string>) => {
  const { clientId, clientSecret } = config;
  const headers: Record<string, string> = { 'Content-Type': 'application/x-www-form-urlencoded' };
  if (clientSecret) {
    const credentials = [clientId, clientSecret].map(encodeURIComponent).join(':');
    headers.Authorization = `Basic ${btoa(credentials)}`;
  }
  const body = new URLSearchParams({ ...fields, client_id: clientId }).toString();
  return ask(address, { method: 'POST', headers, body });
};

const tokensOf = (answer: Record<string, unknown>): OAuthTokens => ({
  accessToken: required(answer.access_token),
  refreshToken: textOf(answer.refresh_token),
});

/** Sends the member to the provider's sign-in page. Call it at a tap, or a browser won't open the window. */
export const authorize = async (config: OAuthConfig): Promise<OAuthTokens> => {
  const [{ AuthRequest }, endpoints] = await Promise.all([import('expo-auth-session'), endpointsOf(config)]);
  const { clientId, scopes, extraParams } = config;
  const redirectUri = redirectAddress(config.redirectUrl);
  // Without the secret, which would go into the page's address.
  const request = new AuthRequest({ clientId, scopes, extraParams, redirectUri, usePKCE: true });
  const result = await request.promptAsync(endpoints);
  if (result.type === 'error') throw new OAuthError(result.error?.code ?? 'failed');
  if (result.type !== 'success') throw new OAuthError('cancelled');
  return tokensOf(
    await post(endpoints.tokenEndpoint, config, {
      grant_type: 'authorization_code',
      code: required(result.params.code),
      redirect_uri: redirectUri,
      code_verifier: required(request.codeVerifier),
    }),
  );
};

/** The refresh token stays the same unless the provider hands out a new one. */
export const refresh = async (config: OAuthConfig, refreshToken: string): Promise<OAuthTokens> => {
  const { tokenEndpoint } = await endpointsOf(config);
  const fields = { grant_type: 'refresh_token', refresh_token: refreshToken };
  const tokens = tokensOf(await post(tokenEndpoint, config, fields));
  return { ...tokens, refreshToken: tokens.refreshToken ?? refreshToken };
};

export const revoke = async (config: OAuthConfig, token: string): Promise<void> => {
  await post((await endpointsOf(config)).revocationEndpoint, config, { token });
};

import type { Reply } from './club';

const part = (content: object) => Buffer.from(JSON.stringify(content)).toString('base64url');

/** An unsigned access token, issued now and good for an hour. The stand-ins refuse it. */
export const testToken = (
  claims: Record<string, unknown> = {},
  header: object = { kid: 'key-1' },
): string => {
  const now = Math.floor(Date.now() / 1000);
  return [part(header), part({ sub: '7', iat: now, exp: now + 3600, ...claims }), 'signature'].join('.');
};

export const GRANT = 'POST /identity/connect/token';

/** Replies that make the app accept a token which the identity server would never issue. */
export const grantOf = (claims: Record<string, unknown> = {}): Record<string, Reply> => ({
  [GRANT]: { body: { access_token: testToken(claims), refresh_token: 'next' } },
  'GET jwks': { body: { keys: [{ kid: 'key-1' }] } },
});

const part = (content: object) => Buffer.from(JSON.stringify(content)).toString('base64url');

/** An unsigned access token for tests, issued now and good for an hour. */
export const testToken = (
  claims: Record<string, unknown> = {},
  header: object = { kid: 'key-1' },
): string => {
  const now = Math.floor(Date.now() / 1000);
  return [part(header), part({ sub: '7', iat: now, exp: now + 3600, ...claims }), 'signature'].join('.');
};

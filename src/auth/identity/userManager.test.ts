import { testToken } from '@tests/harness';
import { UserManager } from './userManager';

const AUTHORITY = 'https://id.example';
const DISCOVERY = `${AUTHORITY}/.well-known/openid-configuration`;
const json = { 'content-type': 'application/json; charset=utf-8' };

type Reply = { status?: number; headers?: Record<string, string>; body?: unknown };

const tokens = (accessToken = testToken()): Reply => ({
  body: { access_token: accessToken, refresh_token: 'next' },
});

const server = (replies: { token?: Reply | 'offline'; keys?: string[][] } = {}) => {
  const keySets = [...(replies.keys ?? [['key-1']])];
  const sent: { url: string; body?: string }[] = [];
  const answer = (url: string): Reply => {
    if (url.endsWith('openid-configuration')) {
      return { body: { token_endpoint: `${AUTHORITY}/token`, jwks_uri: `${AUTHORITY}/keys` } };
    }
    if (url.endsWith('/keys')) {
      const keys = (keySets.length > 1 ? keySets.shift() : keySets[0])?.map((kid) => ({ kid }));
      return { body: { keys }, headers: { 'content-type': 'application/jwk-set+json' } };
    }
    if (replies.token === 'offline') throw new TypeError('Failed to fetch');
    return replies.token ?? tokens();
  };
  global.fetch = jest.fn(async (url: string, init?: RequestInit) => {
    sent.push({ url, body: init?.body as string | undefined });
    const { status = 200, headers = json, body = '' } = answer(url);
    return new Response(typeof body === 'string' ? body : JSON.stringify(body), { status, headers });
  }) as unknown as typeof fetch;
  return sent;
};

const manager = (authority = AUTHORITY) => new UserManager({ authority, client_id: 'app' });
const credentials = { username: 'ann@example.org', password: 'a b&c=d+e' };

it('signs in with an encoded form and asks for addresses and keys only once', async () => {
  const sent = server();
  const client = manager();
  await expect(client.signInPassword(credentials)).resolves.toMatchObject({ refresh_token: 'next' });
  await client.useRefreshToken({ refresh_token: 'old' });
  expect(sent).toEqual([
    { url: DISCOVERY },
    {
      url: `${AUTHORITY}/token`,
      body: 'username=ann%40example.org&password=a%20b%26c%3Dd%2Be&grant_type=password&scope=api%20offline_access&client_id=app',
    },
    { url: `${AUTHORITY}/keys` },
    { url: `${AUTHORITY}/token`, body: 'refresh_token=old&grant_type=refresh_token&client_id=app' },
  ]);
});

it.each([`${AUTHORITY}/`, DISCOVERY])('finds the discovery document of %s', async (authority) => {
  const sent = server();
  await manager(authority).signInPassword(credentials);
  expect(sent[0]?.url).toBe(DISCOVERY);
});

const refusal = (body: unknown): Reply => ({ status: 400, body });
const issued = (secondsAgo: number) => tokens(testToken({ iat: Math.floor(Date.now() / 1000) - secondsAgo }));

it.each<[string, Reply | 'offline', string, string]>([
  [
    'a refusal',
    refusal({ error_description: 'invalid_username_or_password' }),
    'refused',
    'invalid_username_or_password',
  ],
  ['a refusal without words', refusal({}), 'refused', 'Problem getting JSON error - none found'],
  ['a fault of the server', { status: 503 }, 'unreachable', 'Invalid status code from API: 503'],
  ['no connection', 'offline', 'unreachable', 'Network request failed'],
  [
    'a web page',
    { headers: { 'content-type': 'text/html' } },
    'unusable',
    'Didnt find a valid content type in response',
  ],
  ['broken JSON', { body: '{"access_token":"sec' }, 'unusable', 'Answer is not valid JSON'],
  ['no token', { body: {} }, 'unusable', 'No access token returned from token endpoint'],
  ['a token of an hour ago', issued(3600), 'unusable', 'jwt not active'],
  ['a token from the future', issued(-62), 'unusable', 'jwt not active'],
  ['a token without time', tokens(testToken({ iat: undefined })), 'unusable', 'jwt not active'],
  ['a token without key', tokens(testToken({}, {})), 'unusable', 'No kid property in JWT header'],
])('fails on %s', async (_name, token, kind, message) => {
  server({ token });
  await expect(manager().signInPassword(credentials)).rejects.toMatchObject({ kind, message });
});

it('accepts a token that is 59 seconds old', async () => {
  server({ token: issued(59) });
  await expect(manager().signInPassword(credentials)).resolves.toBeDefined();
});

it('fetches the keys once more when the server has changed them, and only once', async () => {
  const client = manager();
  const sent = server({ keys: [['key-0'], ['key-1']] });
  await expect(client.signInPassword(credentials)).resolves.toBeDefined();
  expect(sent.filter(({ url }) => url.endsWith('/keys'))).toHaveLength(2);

  server({ token: tokens(testToken({}, { kid: 'stranger' })) });
  await expect(client.signInPassword(credentials)).rejects.toThrow('No key found to verify token');
});

it('hands on the next refresh token when the access token can’t be checked', async () => {
  server({ keys: [['stranger']] });
  const keep = jest.fn();
  await expect(manager().useRefreshToken({ refresh_token: 'old' }, keep)).rejects.toThrow('No key found');
  expect(keep).toHaveBeenCalledWith('next');
});

it('gives up on a server that does not answer within 5 seconds', async () => {
  jest.useFakeTimers();
  global.fetch = jest.fn(
    (_url: string, init?: RequestInit) =>
      new Promise((_resolve, reject) =>
        init?.signal?.addEventListener('abort', () => reject(new Error('aborted'))),
      ),
  ) as unknown as typeof fetch;
  const outcome = expect(manager().signInPassword(credentials)).rejects.toThrow('Network request failed');
  await jest.advanceTimersByTimeAsync(5000);
  await outcome;
  jest.useRealTimers();
});

it('sends nothing without a refresh token', async () => {
  const sent = server();
  await expect(manager().useRefreshToken({ refresh_token: null })).rejects.toMatchObject({
    kind: 'refused',
    message: 'A refresh_token is required',
  });
  expect(sent).toEqual([]);
});

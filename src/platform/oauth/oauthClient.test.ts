import { authorize, type OAuthConfig, refresh, revoke } from './oauthClient';

const mockPrompt = jest.fn();
jest.mock('expo-auth-session', () => ({
  AuthRequest: jest.fn((request) => ({ codeVerifier: 'verifier', promptAsync: () => mockPrompt(request) })),
}));

const config: OAuthConfig = {
  clientId: 'app',
  clientSecret: 'hush',
  redirectUrl: 'halvora://callback',
  scopes: ['activity'],
  endpoints: { authorizationEndpoint: '/authorize', tokenEndpoint: '/token', revocationEndpoint: '/revoke' },
};

const answering = (status: number, body: unknown) =>
  jest
    .spyOn(globalThis, 'fetch')
    .mockClear()
    .mockResolvedValue({ ok: status < 300, json: async () => body } as Response);

test('the code is exchanged with its verifier, and the secret travels in the header only', async () => {
  const fetched = answering(200, { access_token: 'a', refresh_token: 'r' });
  mockPrompt.mockResolvedValue({ type: 'success', params: { code: 'c' } });

  expect(await authorize(config)).toEqual({ accessToken: 'a', refreshToken: 'r' });
  expect(fetched.mock.lastCall?.[1]).toMatchObject({
    headers: { Authorization: `Basic ${btoa('app:hush')}` },
    body: expect.stringMatching(/code=c&.*code_verifier=verifier/),
  });
  expect(JSON.stringify([mockPrompt.mock.calls, fetched.mock.calls])).not.toContain('hush');
});

test.each([
  [{ type: 'dismiss' }, 'cancelled'],
  [{ type: 'error', error: { code: 'access_denied' } }, 'access_denied'],
])('a sign-in that ends in %j asks for no tokens', async (result, code) => {
  const fetched = answering(200, {});
  mockPrompt.mockResolvedValue(result);
  await expect(authorize(config)).rejects.toMatchObject({ code });
  expect(fetched).not.toHaveBeenCalled();
});

test('a renewal without a new refresh token keeps the old one', async () => {
  answering(200, { access_token: 'new' });
  expect(await refresh(config, 'old')).toEqual({ accessToken: 'new', refreshToken: 'old' });
});

test.each([
  [refresh, 400, { error: 'invalid_grant' }, 'invalid_grant'],
  [refresh, 200, {}, 'failed'],
  [revoke, 500, null, 'failed'],
])('%p answered by %i %j is a failure', async (operation, status, body, code) => {
  answering(status, body);
  await expect(operation(config, 'token')).rejects.toMatchObject({ code });
});

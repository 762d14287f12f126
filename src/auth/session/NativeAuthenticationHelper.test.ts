import { phone } from '@tests/harness';
import { secureStore } from '@/platform/storage/secureStore';
import { storage } from '@/platform/storage/storage';
import { IdentityError } from '../identity/identityError';
import type { TokenResponse } from '../identity/userManager';
import { NativeAuthenticationHelper } from './NativeAuthenticationHelper';
import { clearRefreshToken, hasRefreshToken, storeRefreshToken } from './refreshTokenStore';

const tokens: TokenResponse = { access_token: 'access', refresh_token: 'refresh' };
const answers = jest.fn(async (): Promise<TokenResponse> => tokens);

const start = () => {
  const helper = new NativeAuthenticationHelper({ signInPassword: answers, useRefreshToken: answers });
  const events: unknown[] = [];
  for (const event of [
    'loginStart',
    'authtoken',
    'loginSuccess',
    'loginError',
    'redirectSignin',
    'redirectSplashscreen',
  ] as const) {
    helper.on(event, (payload) => events.push(payload === undefined ? event : [event, payload]));
  }
  return { helper, events };
};
const credentials = { username: 'ann', password: 'secret' };

beforeEach(async () => {
  jest.clearAllMocks();
  answers.mockImplementation(async () => tokens);
  await clearRefreshToken();
});

it('keeps the refresh token before anybody hears of the new access token', async () => {
  const { helper, events } = start();
  let storedAtHandOff: unknown;
  helper.on('authtoken', () => {
    storedAtHandOff = jest.mocked(secureStore.write).mock.calls;
  });
  await expect(helper.login(credentials)).resolves.toEqual({ isSignedIn: true });
  expect(storedAtHandOff).toEqual([['refreshtoken', 'refresh']]);
  expect(events).toEqual(['loginStart', ['authtoken', { accessToken: 'access' }], 'loginSuccess']);
});

it.each([
  ['invalid_username_or_password', 0],
  ['User exists on legacy but not on global', 0],
  ['Network request failed', 1],
])('tells a login that failed with "%s", reports: %i', async (code, reports) => {
  answers.mockRejectedValue(new IdentityError('refused', code));
  const { helper, events } = start();
  await expect(helper.login(credentials)).resolves.toEqual({ isSignedIn: false, code });
  expect(events).toEqual(['loginStart', ['loginError', code]]);
  expect(phone.reports()).toHaveLength(reports);
});

it('shares one renewal, also its failure, and starts afresh afterwards', async () => {
  const { helper, events } = start();
  const renew = () => helper.useRefreshToken({ refresh_token: 'old' });
  await expect(Promise.all([renew(), renew()])).resolves.toEqual([
    { access_token: 'access' },
    { access_token: 'access' },
  ]);
  expect(answers).toHaveBeenCalledTimes(1);
  expect(events).toHaveLength(2);

  answers.mockRejectedValueOnce(new IdentityError('unreachable', 'Network request failed'));
  const outcomes = await Promise.allSettled([renew(), renew()]);
  expect(outcomes.map(({ status }) => status)).toEqual(['rejected', 'rejected']);
  await expect(renew()).resolves.toBeDefined();
  expect(answers).toHaveBeenCalledTimes(3);
});

it('reports a refresh token that can not be kept, and resolves without a token', async () => {
  jest
    .mocked(secureStore.write)
    .mockRejectedValueOnce(new Error('full'))
    .mockRejectedValueOnce(new Error('full'));
  const { helper, events } = start();
  await expect(helper.useRefreshToken({ refresh_token: 'old' })).resolves.toBeUndefined();
  expect(events).toEqual([['loginError', 'full']]);
  expect(phone.reports()).toHaveLength(1);
});

const renew = (helper: NativeAuthenticationHelper) => helper.useRefreshToken({ refresh_token: 'old' });
const logIn = (helper: NativeAuthenticationHelper) => helper.login(credentials);

it.each([
  ['a renewal', renew, tokens, undefined],
  ['a refused renewal', renew, new IdentityError('refused', 'invalid_grant'), undefined],
  ['a log-in', logIn, tokens, { isSignedIn: false, code: 'default' }],
])('drops what comes of %s that outlives its session', async (_what, ask, outcome, expected) => {
  const { helper, events } = start();
  let answer = () => {};
  answers.mockImplementationOnce(async () => {
    await new Promise<void>((resolve) => {
      answer = resolve;
    });
    if (outcome instanceof Error) throw outcome;
    return outcome;
  });
  const asked = ask(helper);
  helper.endSession();
  await clearRefreshToken();
  answer();
  await expect(asked).resolves.toEqual(expected);
  expect(events).not.toContainEqual(['authtoken', expect.anything()]);
  await expect(hasRefreshToken()).resolves.toBeNull();
});

it('signs out once for many failures and restarts only after that', () => {
  const { helper, events } = start();
  for (let request = 0; request < 3; request += 1) {
    helper.executeRedirectSignin();
    helper.executeRedirectSplashscreen();
  }
  expect(events).toEqual(['redirectSignin']);
  helper.resetLoggingOut();
  expect(events).toEqual(['redirectSignin', 'redirectSplashscreen']);
  helper.executeRedirectSignin();
  expect(events).toHaveLength(3);
});

it('forgets an earlier installation’s session on the first launch only', async () => {
  await storage.remove('initialLoad');
  await storeRefreshToken('left over');
  await expect(start().helper.getInitialLoad()).resolves.toBe(true);
  await expect(hasRefreshToken()).resolves.toBeNull();
  await expect(start().helper.getInitialLoad()).resolves.toBe(false);
});

it('makes a token useless that the phone won’t remove', async () => {
  await storeRefreshToken('stubborn');
  jest
    .mocked(secureStore.remove)
    .mockRejectedValueOnce(new Error('busy'))
    .mockRejectedValueOnce(new Error('busy'));
  await expect(clearRefreshToken()).resolves.toBe(true);
  await expect(hasRefreshToken()).resolves.toBeNull();
});

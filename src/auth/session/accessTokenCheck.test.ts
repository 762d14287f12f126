import { club, GRANT, grantOf, openApp, type Reply, testToken } from '@tests/harness';
import { gatewayIds } from '@/gateway/gatewayIds';
import { apiGet } from '@/gateway/requests';
import { AccountState } from '../account/accountState';
import { UPDATE_ACCOUNT_TYPE } from '../device/appSlice';
import { setAuthTokens } from './authentication';
import { clearRefreshToken, hasRefreshToken, storeRefreshToken } from './refreshTokenStore';

const MEMBERSHIP = 'GET /account/v1/accounts/me/group-membership-details';
const GROUP = AccountState.GROUP_MEMBERSHIP_VALID;
const ONLINE = AccountState.ONLINE_SUBSCRIPTION_VALID;

const start = async (replies: Record<string, Reply>, accountType: string | null = 'group') => {
  await storeRefreshToken('old');
  const session = openApp();
  club.answerAll({
    [MEMBERSHIP]: { body: {} },
    'GET /food/v1/x': { body: {} },
    ...replies,
  });
  const redirects: string[] = [];
  // The app's own answer to these would empty the store under the test.
  session.helper.off('redirectSignin');
  session.helper.on('redirectSignin', () => redirects.push('sign in'));
  session.helper.on('redirectSplashscreen', () => redirects.push('restart'));
  session.store.dispatch(setAuthTokens(testToken({ exp: Math.floor(Date.now() / 1000) })));
  session.store.dispatch({ type: UPDATE_ACCOUNT_TYPE, payload: accountType });
  const request = () => session.store.dispatch(apiGet('x', gatewayIds.GATEWAY_FOOD_AUTH, '/x'));
  return { ...session, redirects, request };
};

it('sends a token that is still good as it is', async () => {
  const { store, request } = await start({});
  store.dispatch(setAuthTokens(testToken({ exp: Math.ceil(Date.now() / 1000) + 2 })));
  await request();
  expect(club.calls()).toEqual(['GET /food/v1/x']);
});

it('renews an expired token once for three requests, which all carry the new one', async () => {
  const renewed = grantOf({ account_state: GROUP });
  const { request } = await start(renewed);
  await Promise.all([request(), request(), request()]);
  const count = (wanted: string) => club.requests(wanted).length;
  expect([count(GRANT), count(MEMBERSHIP), count('GET /food/v1/x')]).toEqual([1, 3, 3]);
  const { access_token } = (renewed[GRANT] as { body: { access_token: string } }).body;
  expect(club.requests('GET /food/v1/x').map(({ token }) => token)).toEqual(Array(3).fill(access_token));
  await expect(hasRefreshToken()).resolves.toBe('next');
});

const refusal: Reply = { status: 400, body: { error_description: 'invalid_grant' } };

it.each<[string, Record<string, Reply>, string[]]>([
  ['the server refuses', { [GRANT]: refusal }, ['sign in']],
  ['there is no connection', { [GRANT]: 'offline' }, []],
  ['the server is at fault', { [GRANT]: { status: 503 } }, []],
  [
    'the membership service is at fault',
    { ...grantOf({ account_state: GROUP }), [MEMBERSHIP]: { status: 500 } },
    [],
  ],
  ['the new token has expired already', grantOf({ exp: 1, account_state: GROUP }), []],
  ['the token names no account state', grantOf(), ['sign in']],
])('fails the requests when %s', async (_case, replies, expected) => {
  const { request, redirects } = await start(replies);
  const outcomes = await Promise.allSettled([request(), request()]);
  expect(outcomes.map(({ status }) => status)).toEqual(['rejected', 'rejected']);
  expect(redirects).toEqual(expected);
  expect(club.calls()).not.toContain('GET /food/v1/x');
});

it('signs a member without a refresh token out and asks nobody', async () => {
  const { request, redirects } = await start({});
  await clearRefreshToken();
  await expect(request()).rejects.toThrow('A refresh_token is required');
  expect(redirects).toEqual(['sign in']);
  expect(club.calls()).toEqual([]);
});

it.each([
  ['group', ONLINE, 'online', true],
  [null, ONLINE, 'online', true],
  ['public', GROUP, 'group', false],
  ['group', 0, 'group', false],
  ['online', ONLINE, 'online', false],
])(
  'a member known as %s whose state is %i becomes %s, restart: %s',
  async (before, account_state, after, restarts) => {
    const { store, helper, request, redirects } = await start(grantOf({ account_state }), before);
    const [outcome] = await Promise.allSettled([request()]);
    expect(outcome.status).toBe(restarts ? 'rejected' : 'fulfilled');
    expect(store.getState().app.accountType).toBe(after);
    helper.resetLoggingOut();
    expect(redirects).toEqual(restarts ? ['sign in', 'restart'] : []);
  },
);

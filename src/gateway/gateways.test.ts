import { Platform } from 'react-native';
import { CONFIG } from '@/config/buildConfig';
import type { GetState } from '@/store/types';
import type { GatewayClient } from './GatewayClient';
import { type GatewayError, refusalOf } from './GatewayError';
import { type GatewayId, gatewayIds } from './gatewayIds';
import { paramsSerializer } from './query';
import { serviceRegistry } from './serviceRegistry';
import { setupInjects } from './setupInjects';

const fetchMock = jest.fn();
const goToSingleScreen = jest.fn(async () => undefined);
const clearUserData = jest.fn(() => async () => undefined);
const getState = (() => ({})) as unknown as GetState;
const client = (id: GatewayId) => serviceRegistry.getValue<GatewayClient>(id) as GatewayClient;
const answer = (status: number, body = '') => ({ status, text: async () => body, headers: [] });

beforeEach(() => {
  jest.clearAllMocks();
  global.fetch = fetchMock;
  const dispatch = ((thunk: () => unknown) => thunk()) as never;
  setupInjects(CONFIG, dispatch, goToSingleScreen, {
    useAuthentication: async () => 'token-1',
    clearUserData,
  });
});

test('sends the token, the query and JSON, and gives the parsed body', async () => {
  fetchMock.mockResolvedValue(answer(201, '{"data":1}'));
  const options = { getState, headers: { 'X-A': 'b' }, validateStatus: (status: number) => status === 201 };
  await expect(
    client(gatewayIds.GATEWAY_FOOD_AUTH).put('/foods?a=1', { name: 'é' }, options),
  ).resolves.toEqual({
    data: 1,
  });
  expect(fetchMock).toHaveBeenCalledWith(
    `${CONFIG.api.food.host}${CONFIG.api.food.path}/foods?a=1`,
    expect.objectContaining({
      method: 'PUT',
      body: '{"name":"é"}',
      headers: { 'Content-Type': 'application/json', 'X-A': 'b', Authorization: 'Bearer token-1' },
    }),
  );
});

test.each(['/devices', 'devices'])('the path %s stands below the service’s own', async (path) => {
  fetchMock.mockResolvedValue(answer(200));
  await client(gatewayIds.GATEWAY_ACCOUNT).get(path);
  const { host, path: base } = CONFIG.api.account;
  expect(fetchMock.mock.calls[0][0]).toBe(`${host}${base}/devices`);
});

test.each([
  ['web', [undefined, 'no-store', 'no-store', undefined]],
  // There it would change the address.
  ['ios', [undefined, undefined, undefined, undefined]],
])('on %s a reading that hangs keeps no later one of the same address waiting', async (os, caches) => {
  jest.replaceProperty(Platform, 'OS', os as never);
  let release = (_: unknown) => {};
  fetchMock.mockReturnValueOnce(new Promise((resolve) => (release = resolve)));
  fetchMock.mockResolvedValue(answer(200));
  const read = () => client(gatewayIds.GATEWAY_ACCOUNT).get('/accounts/1');
  const first = read();
  await read();
  await read();
  release(answer(200));
  await first;
  await read();
  expect(fetchMock.mock.calls.map(([, init]) => init.cache)).toEqual(caches);
});

test.each([
  '/recipes/../../../food/v1/x',
  '/profiles/..',
  '/profiles/%2E%2e/x',
  '/profiles/..\\..\\x',
  '/profiles/.\t./x',
  '/profiles/a%2F..%2Fb',
  '/profiles/1#/goals',
])('%j is no address of the service, and is not asked for', async (path) => {
  await expect(client(gatewayIds.GATEWAY_ACCOUNT).get(path)).rejects.toMatchObject({
    response: { status: 404 },
  });
  expect(fetchMock).not.toHaveBeenCalled();
});

test.each([
  ['get', 204, false],
  ['get', 200, true],
  ['post', 200, false],
  ['delete', 204, true],
] as const)('%s answered with %i succeeds: %s', async (method, status, isSuccess) => {
  fetchMock.mockResolvedValue(answer(status));
  const request = client(gatewayIds.GATEWAY_ACCOUNT)
    [method]('/x')
    .then(
      () => true,
      () => false,
    );
  await expect(request).resolves.toBe(isSuccess);
});

test('tells a refusal from no answer at all', async () => {
  fetchMock.mockResolvedValueOnce(answer(400, '{"error":{"code":"email.notconfirmed"}}'));
  const refused = await client(gatewayIds.GATEWAY_ACCOUNT).post('/x').catch(refusalOf);
  expect(refused).toEqual({ code: 'email.notconfirmed' });

  fetchMock.mockRejectedValueOnce(new TypeError('Failed to fetch'));
  const unanswered = await client(gatewayIds.GATEWAY_ACCOUNT)
    .get('/x')
    .catch((error: GatewayError) => [error.message, error.response]);
  expect(unanswered).toEqual(['Network Error', undefined]);
});

test.each<[string, (number | 'lost' | 'hangs')[], boolean]>([
  ['a first 404', [404], false],
  ['a 404 after a refusal', [403, 404], false],
  ['a 404 after a lost answer', ['lost', 404], true],
  ['a 404 after a fault and a refusal', [502, 401, 404], true],
  ['a 404 while the first is still unanswered', ['hangs', 404], true],
  ['a 404 after the removal was confirmed', ['lost', 404, 404], false],
])('%s to a removal counts as done: %s', async (_name, answers, isDone) => {
  const remove = (url: string) =>
    client(gatewayIds.GATEWAY_ACCOUNT)
      .delete(url)
      .then(
        () => true,
        () => false,
      );
  let outcome: Promise<boolean> | undefined;
  for (const reply of answers) {
    if (reply === 'hangs') fetchMock.mockReturnValueOnce(new Promise(() => {}));
    else if (reply === 'lost') fetchMock.mockRejectedValueOnce(new TypeError('Failed to fetch'));
    else fetchMock.mockResolvedValueOnce(answer(reply));
    outcome = remove('/goals/1');
    if (reply !== 'hangs') await outcome;
  }
  expect(await outcome).toBe(isDone);
  fetchMock.mockResolvedValueOnce(answer(404));
  expect(await remove('/goals/2')).toBe(false);
});

test('a token gateway without the state reader sends nothing', async () => {
  await expect(client(gatewayIds.GATEWAY_FOOD_AUTH).get('/x')).rejects.toThrow(
    'you should pass the setState',
  );
  expect(fetchMock).not.toHaveBeenCalled();
});

test('requests refused together sign the member out once', async () => {
  fetchMock.mockResolvedValue(answer(401));
  const food = client(gatewayIds.GATEWAY_FOOD_AUTH);
  await Promise.allSettled([1, 2, 3].map(() => food.get('/x', null, { getState })));
  await new Promise((resolve) => setTimeout(resolve));
  expect([clearUserData.mock.calls.length, goToSingleScreen.mock.calls]).toEqual([1, [['hv.splashscreen']]]);
});

test.each([200, 401])(
  'an answer %i for a member who has signed out meanwhile reaches nobody',
  async (status) => {
    let sub: string | undefined = '1';
    const memberState = (() => ({ authentication: { userInfo: { sub } } })) as unknown as GetState;
    fetchMock.mockImplementation(async () => {
      sub = '2';
      return answer(status, '{"data":"the first member’s"}');
    });
    const request = client(gatewayIds.GATEWAY_FOOD_AUTH).get('/x', null, { getState: memberState });
    await expect(request).rejects.toThrow('Network Error');
    expect(clearUserData).not.toHaveBeenCalled();
  },
);

test.each([
  [{ ids: [1, 2], q: 'a b' }, 'ids=1&ids=2&q=a%20b'],
  [{ filter: { kind: 'x' }, none: null, gone: undefined }, 'filter%5Bkind%5D=x&none='],
  [null, ''],
])('query %j is written %s', (params, text) => expect(paramsSerializer(params)).toBe(text));

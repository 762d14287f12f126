import { club, openAppAs } from '@tests/harness';
import { CONFIG } from '@/config/buildConfig';
import { GatewayClient } from '@/gateway/GatewayClient';
import { gatewayIds, registryKeys } from '@/gateway/gatewayIds';
import { serviceRegistry } from '@/gateway/serviceRegistry';
import { showInAppBrowser } from '@/platform/system/externalLinks';
import { setSecurityQuestion } from '../securityQuestionActions';
import * as actions from './migrationActions';
import { pollUntil, TimeoutError } from './pollUntil';
import { MigrationState, ResourceType } from './records';

const open = async (member: 'online' | 'group' = 'online') => {
  const app = await openAppAs(member);
  const baseURL = CONFIG.api.account.host.replace(/account$/, 'migration/v1');
  const withToken = serviceRegistry.getValue<GatewayClient>(gatewayIds.GATEWAY_ACCOUNT_AUTH)?.options;
  serviceRegistry.setValue(gatewayIds.GATEWAY_MIGRATION_AUTH, new GatewayClient({ ...withToken, baseURL }));
  serviceRegistry.setValue(gatewayIds.GATEWAY_ACCOUNT_MIGRATION, new GatewayClient({ baseURL }));
  const pages = () =>
    app.actions.filter(({ type }) => type === actions.GO_TO_WEB_PATH).map(({ payload }) => payload);
  return { dispatch: app.store.dispatch, getState: app.store.getState, pages };
};

test('a member accepts the lock, corrects what was read, and is moved over', async () => {
  const { dispatch, getState, pages } = await open();
  await dispatch(actions.getMigrations());
  await dispatch(actions.acceptLock());
  await dispatch(actions.getMigrationsSummary());
  expect(getState().migration.summary).toEqual({ resources: 2 });
  await dispatch(actions.getVerifiableResource(ResourceType.PERSONAL_DETAILS));
  await dispatch(actions.getVerifiableResource(ResourceType.ADDRESSES));
  dispatch(
    actions.setVerifiableResource({ type: ResourceType.PERSONAL_DETAILS, data: { lastName: 'Moor' } }),
  );
  dispatch(actions.setVerifiableResource({ type: ResourceType.ADDRESSES, data: { city: 'Leeds' } }, 0, true));
  await dispatch(actions.putVerifiableResources());

  expect(pages()).toEqual(['/information-check', '/move-you-over']);
  expect(club.state.migration.resources.map(({ verifiedData }) => verifiedData)).toEqual([
    { userName: 'owen77', firstName: 'Owen', lastName: 'Moor' },
    [{ addressLine1: '12 Mill Lane', city: 'Leeds', zip: 'WF10 1AA' }],
  ]);
});

test.each([
  [4, '/migrate/confirm'],
  [6, '/migrate/loading'],
  [13, '/migration/error/default'],
])('state %i leads to %s', async (state, page) => {
  const { dispatch, pages } = await open();
  club.state.migration.migration.state = state;
  await dispatch(actions.getMigrations());
  await dispatch(actions.pollingCurrentMigrationsState());
  expect(pages()).toEqual([page]);
});

test('a member with nothing to move over is not allowed', async () => {
  const { dispatch } = await open('group');
  await expect(dispatch(actions.getMigrations())).rejects.toMatchObject({
    path: '/migration/error/not-allowed',
  });
});

test('signing up may need a new password; the question counts as set only once both halves are stored', async () => {
  const { dispatch, pages } = await open();
  const details = { securityQuestionId: 3, securityQuestionAnswer: 'Hill Top' };
  await expect(dispatch(setSecurityQuestion('10002', details))).rejects.toThrow();
  await expect(dispatch(actions.signUp({ legacyPassword: 'a guess' }))).rejects.toThrow();
  await dispatch(actions.signUp({ legacyPassword: 'marsh77' }));
  expect(pages()).toEqual(['/migration/update-password']);
  await dispatch(actions.signUp({ legacyPassword: 'marsh77', newPassword: 'apples and 4 pears' }));
  expect(showInAppBrowser).toHaveBeenCalledWith(expect.stringMatching(/\/migration\/security-question$/));

  await expect(
    dispatch(setSecurityQuestion('10002', { ...details, securityQuestionAnswer: 'H' })),
  ).rejects.toThrow();
  await dispatch(setSecurityQuestion('10002', details));
  expect(club.requests('POST /update-state')).toHaveLength(1);
  expect(club.state.account.secrets['10002']).toMatchObject({
    securityQuestionId: 3,
    securityAnswer: 'Hill Top',
  });
  expect(club.state.migration.migration.state).toBe(MigrationState.SECURITY_ANSWER_SET);
});

test('the member site opens only on a renewed login', async () => {
  const { dispatch } = await open();
  const refreshLogin = jest.fn().mockRejectedValueOnce(new Error('Expired'));
  serviceRegistry.setValue(registryKeys.AUTHENTICATION_MANAGER, { refreshLogin });
  await expect(dispatch(actions.redirectToMember())).rejects.toThrow('Expired');
  await dispatch(actions.redirectToMember());
  expect(jest.mocked(showInAppBrowser).mock.calls).toEqual([[CONFIG.web?.member?.host]]);
});

test.each([
  ['ends with the answer that fits', 0, 3, 3, 3],
  ['stops for good when the time is up', 0, 99, new TimeoutError(), 14],
  ['goes on after the phone has slept', 60_000, 20, 20, 20],
])('polling %s', async (_what, slept, wanted, outcome, times) => {
  jest.useFakeTimers();
  const fetch = jest.fn(async (): Promise<number> => fetch.mock.calls.length);
  const polled = pollUntil(fetch, (count) => count === wanted).catch((error) => error);
  jest.setSystemTime(Date.now() + slept);
  await jest.advanceTimersByTimeAsync(10_000);
  expect([await polled, fetch.mock.calls.length]).toEqual([outcome, times]);
});

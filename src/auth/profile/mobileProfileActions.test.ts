import { setEntity } from '@/store/entities/entityActions';
import { type Reply, startTestSession } from '../../../tests/testSession';
import { testToken } from '../../../tests/testToken';
import { setAuthTokens } from '../session/authentication';
import {
  buildProfileMobile,
  checkUserNameRegistered,
  getSuggestedUsernames,
  postUserEvent,
} from './mobileProfileActions';

jest.mock('@/platform/storage/secureStore');
jest.mock('@/platform/push/push', () => ({}));
jest.mock('@/platform/reporting/crashReporter');

const signedIn = (replies: Record<string, Reply>) => {
  const session = startTestSession(replies);
  session.store.dispatch(setAuthTokens(testToken()));
  return session;
};

test.each<[Reply, boolean]>([
  [{ status: 404 }, true],
  [{ status: 204 }, false],
  [{ status: 200 }, false],
  [{ status: 500 }, false],
  ['offline', false],
])('a user name answered with %j is free: %s', async (reply, isFree) => {
  const { store } = signedIn({ 'HEAD /account/v1/accounts': reply });
  await expect(store.dispatch(checkUserNameRegistered('ann'))).resolves.toBe(isFree);
});

const BUILD = 'POST /community/v4/profiles/7/';
const values = { targetWeight: 60, weighInDay: 2, startWeight: 80, dateJoinedGroupUTC: '2026-01-05' };
const groupProfile = { dateJoinedGroupUTC: '2026-01-05', dayOfGroup: 2, weightAtStartOfGroup: 80 };

test.each([
  [true, 2, 2 + 65536, groupProfile],
  [false, 2, 3, null],
  [false, 3, 3, null],
  [true, 0, 0, groupProfile],
])(
  'group member %s with account state %i gets %i, even if nothing can be reloaded',
  async (isGroup, before, after, group) => {
    const { store, sent } = signedIn({ [BUILD]: { status: 204 } });
    store.dispatch(setEntity('account', '7', { accountState: before }, true));
    await store.dispatch(buildProfileMobile(values, isGroup));
    expect(store.getState().entities.account?.['7']).toMatchObject({ accountState: after });
    const request = sent.find(({ call }) => call === BUILD);
    expect(JSON.parse(request?.body ?? '')).toMatchObject({
      targetWeight: 60,
      consultantLedGroupProfile: group,
    });
  },
);

test.each([200, 500])('a profile answered with %i is not complete', async (status) => {
  const { store } = signedIn({ [BUILD]: { status } });
  await expect(store.dispatch(buildProfileMobile(values, true))).rejects.toThrow();
  expect(store.getState().entities.account?.['7']).toBeUndefined();
});

test('suggested names join the profile, and an event has it fetched anew', async () => {
  const { store, calls } = signedIn({
    'GET /community/v1/profiles/7/suggested-usernames': { body: { data: ['ann.1'] } },
    'POST /community/v1/profiles/7/events/18': { status: 204 },
  });
  await store.dispatch(getSuggestedUsernames());
  expect(store.getState().entities.profile?.['7']).toEqual({ suggestedUsernames: ['ann.1'] });
  await store.dispatch(postUserEvent(18));
  await new Promise(process.nextTick);
  expect(calls()).toContain('GET /community/v4/profiles/7');
});

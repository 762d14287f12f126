import { club, openAppAs, type Reply, settle } from '@tests/harness';
import { setEntity } from '@/store/entities/entityActions';
import {
  buildProfileMobile,
  checkUserNameRegistered,
  getSuggestedUsernames,
  postUserEvent,
} from './mobileProfileActions';

const ID = '10001';
const signedIn = async (replies: Record<string, Reply> = {}) => {
  const app = await openAppAs('group', { isTokenOnly: true });
  club.answerAll(replies);
  return app;
};

test.each<[Reply, boolean]>([
  [{ status: 404 }, true],
  [{ status: 204 }, false],
  [{ status: 200 }, false],
  [{ status: 500 }, false],
  ['offline', false],
])('a user name answered with %j is free: %s', async (reply, isFree) => {
  const { store } = await signedIn({ 'HEAD /account/v1/accounts': reply });
  await expect(store.dispatch(checkUserNameRegistered('ann'))).resolves.toBe(isFree);
});

const BUILD = `POST /community/v4/profiles/${ID}/`;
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
    const { store } = await signedIn({ GET: { status: 404 }, [BUILD]: { status: 204 } });
    store.dispatch(setEntity('account', ID, { accountState: before }, true));
    await store.dispatch(buildProfileMobile(values, isGroup));
    expect(store.getState().entities.account?.[ID]).toMatchObject({ accountState: after });
    expect(club.requests(BUILD)[0]?.body).toMatchObject({
      targetWeight: 60,
      consultantLedGroupProfile: group,
    });
  },
);

test.each([200, 500])('a profile answered with %i is not complete', async (status) => {
  const { store } = await signedIn({ [BUILD]: { status } });
  await expect(store.dispatch(buildProfileMobile(values, true))).rejects.toThrow();
  expect(store.getState().entities.account?.[ID]).toBeUndefined();
});

test('suggested names join the profile, and an event has it fetched anew', async () => {
  const { store } = await signedIn({
    [`GET /community/v1/profiles/${ID}/suggested-usernames`]: { body: { data: ['ann.1'] } },
  });
  await store.dispatch(getSuggestedUsernames());
  expect(store.getState().entities.profile?.[ID]).toEqual({ suggestedUsernames: ['ann.1'] });
  await store.dispatch(postUserEvent(18));
  await settle();
  expect(club.calls()).toEqual(
    expect.arrayContaining([
      `POST /community/v1/profiles/${ID}/events/18`,
      `GET /community/v4/profiles/${ID}`,
    ]),
  );
});

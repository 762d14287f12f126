import { club, openApp, openAppAs, type Reply, settle, type TestApp } from '@tests/harness';
import { entityTypes } from '@/store/entities/entityTypes';
import {
  checkUserNameRegistered,
  getPrivacySettings,
  getProfile,
  updatePrivacySettings,
} from '../profile/profileActions';
import {
  getAccount,
  getProfileProgress,
  updateAccount,
  updateAvatar,
  verifySecurityDetails,
} from './accountActions';
import { createAccount, restartJourney, updateUserName } from './accountApiActions';
import { getGroupMembershipDetails } from './groupAccountActions';

const ID = '10001';
const signedIn = async (replies: Record<string, Reply> = {}) => {
  const app = await openAppAs('group', { isTokenOnly: true });
  club.answerAll(replies);
  return app;
};
const entity = ({ store }: TestApp, type: 'ACCOUNT' | 'GROUP_MEMBERSHIP_DETAILS' | 'PRIVACY_SETTINGS') =>
  store.getState().entities[entityTypes[type]]?.[ID];

const ACCOUNT = `GET /account/v2/accounts/${ID}`;

it('asks for the account once, unless forced', async () => {
  const session = await signedIn();
  const { store } = session;
  await Promise.all([store.dispatch(getAccount()), store.dispatch(getAccount())]);
  await expect(store.dispatch(getAccount())).resolves.toMatchObject({ fromCache: true });
  expect(club.calls()).toEqual([ACCOUNT]);
  await store.dispatch(getAccount(true));
  expect(club.calls()).toHaveLength(2);
  expect(entity(session, 'ACCOUNT')).toMatchObject({ email: 'group.member@example.org' });
});

it('has changed the account, also when it can’t be fetched afterwards', async () => {
  const session = await signedIn({ [ACCOUNT]: { status: 404 } });
  await session.store.dispatch(updateAccount({ weightUnit: 1 }));
  await session.store.dispatch(updateAvatar('/9j/4AAQ'));
  expect(entity(session, 'ACCOUNT')).toEqual({ weightUnit: 1, avatar: 'data:image/jpeg;base64,/9j/4AAQ' });
});

it('stores membership details that come without a wrapping', async () => {
  const session = await signedIn({
    'GET /account/v1/accounts/me/group-membership-details': { body: { groupName: 'Town Hall' } },
  });
  await session.store.dispatch(getGroupMembershipDetails());
  expect(entity(session, 'GROUP_MEMBERSHIP_DETAILS')).toMatchObject({ groupName: 'Town Hall' });
});

it('stores a profile’s journey and weigh-ins as records of their own, and survives a failure', async () => {
  const currentJourney = { id: 3, startWeight: 90, currentWeight: 88, startDateUTC: '2026-01-01' };
  const weighIns = [1, 2].map((id) => ({ id, weight: 88, weighingDateUTC: '2026-01-08' }));
  const { store } = await signedIn({
    [`GET /community/v4/profiles/${ID}`]: {
      body: { data: { id: ID, currentJourney, weighIns } },
    },
  });
  await store.dispatch(getProfile());
  await store.dispatch(getProfile(false, 8));
  const { journey, weighIn, profile } = store.getState().entities;
  expect([journey, weighIn, profile].map((records) => Object.keys(records ?? {}))).toEqual([
    ['3'],
    ['1', '2'],
    [ID],
  ]);
});

it.each([
  [204, false],
  [404, true],
])('a user name answered with %i is free: %s', async (status, isFree) => {
  const { store } = await signedIn({ 'HEAD /account/v1/accounts': { status } });
  await expect(store.dispatch(checkUserNameRegistered('ann'))).resolves.toBe(isFree);
});

const PRIVACY = `PATCH /community/v1/profiles/${ID}/privacy-settings`;

it('takes back only the privacy setting that was refused', async () => {
  const session = await signedIn({
    'GET /community/v1/profiles/me/privacy-settings': {
      body: { data: [{ privacySetting: 1, accessLevel: 1 }] },
    },
    [PRIVACY]: { status: 500 },
  });
  const { store } = session;
  const change = (privacySetting: number, accessLevel: number) =>
    store.dispatch(updatePrivacySettings({ privacySetting, accessLevel }));
  await store.dispatch(getPrivacySettings());
  const refused = [change(1, 0), change(3, 1)];
  expect(entity(session, 'PRIVACY_SETTINGS')).toEqual({ 1: 0, 3: 1 });
  await Promise.all(refused);
  expect(entity(session, 'PRIVACY_SETTINGS')).toEqual({ 1: 1 });
});

it.each([
  [404, null],
  [500, null],
])('has no saved profile answers after status %i', async (status, answers) => {
  const { store } = await signedIn({ [`GET /community/v1/incompleteprofiles/${ID}`]: { status } });
  await expect(store.dispatch(getProfileProgress())).resolves.toBe(answers);
});

it('sends a birthday as the day that was picked', async () => {
  const verify = 'POST /account/v1/accounts/verify/name';
  const { store } = openApp();
  club.answerAll({
    [verify]: { body: { data: { securityQuestion: 'Pet?' } } },
  });
  await store.dispatch(verifySecurityDetails({ dateOfBirth: '1980-05-01T00:00:00Z' }));
  expect(club.requests(verify)[0]?.body).toEqual({ dateOfBirth: '1980-05-01' });
  expect(store.getState().view.components.membershipCardCountry).toMatchObject({ securityQuestion: 'Pet?' });
});

it.each([
  [
    { country: 'GB', state: 'NY', securityQuestionId: '7', isPregnant: 1 },
    { country: 'GB', securityQuestionId: 7, isPregnant: true },
  ],
  [
    { country: 'US', state: 'NY', isPregnant: 0 },
    { country: 'US', state: 'NY', isPregnant: false },
  ],
  [
    { firstName: 'receiveSupportEmails', receiveSupportEmails: 'receiveSupportEmails' },
    { firstName: 'receiveSupportEmails', receiveSupportEmails: true, isPregnant: false },
  ],
])('makes an account of %j', async (values, expected) => {
  const { store } = openApp();
  club.answerAll({
    'GET /content/v2/pages/terms-of-use': { body: { data: { pageVersion: '4' } } },
    'POST /account/v1/accounts/': { body: {} },
  });
  await store.dispatch(createAccount(values));
  const rest = { isBreastfeeding: false, termsOfServiceVersion: '4', isGroupRegister: false };
  expect(club.requests('POST /account/v1/accounts/')[0]?.body).toEqual({ ...expected, ...rest });
});

it('sends a user name in quotes', async () => {
  const session = await signedIn();
  await session.store.dispatch(updateUserName('ann123'));
  expect(club.requests(`PUT /accounts/${ID}/username`)[0]?.text).toBe('"ann123"');
  expect(entity(session, 'ACCOUNT')).toEqual({ userName: 'ann123' });
});

it('fetches profile and account of a new journey, also when that fails', async () => {
  const { store } = await signedIn({
    GET: { status: 404 },
    'POST /community/v2/journeys': { body: { id: 9 } },
  });
  const journey = { startDateUTC: '2026-01-01', currentHeight: 170, startWeight: 90, targetWeight: 70 };
  await store.dispatch(restartJourney(journey));
  await settle();
  expect(club.calls().sort()).toEqual([
    ACCOUNT,
    `GET /community/v4/profiles/${ID}`,
    'POST /community/v2/journeys',
  ]);
});

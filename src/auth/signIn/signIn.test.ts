import { fireEvent, waitFor } from '@testing-library/react-native';
import {
  club,
  credentialsOf,
  GRANT,
  holdTime,
  type Member,
  openApp,
  type Reply,
  settle,
} from '@tests/harness';
import { screenIds } from '@/config/screenIds';
import { getMessage } from '@/messages/catalogue';
import { storage } from '@/platform/storage/storage';
import type { AppStore } from '@/store/buildStore';
import { testIds } from '@/ui/testIds';
import { checkIsFirstTimeLoggingIn, clearStoredUserId } from '../session/firstLogin';
import { hasRefreshToken } from '../session/refreshTokenStore';
import { EnterCredentials } from './EnterCredentials';
import { loginErrorCodes } from './loginErrorCodes';
import { signIn } from './signIn';

const ACCOUNT = 'GET /account/v2/accounts/';
const MEMBERSHIP = 'GET /account/v1/accounts/me/group-membership-details';

const play = async (member: Member, replies: Record<string, Reply> = {}) => {
  const session = openApp();
  club.answerAll(replies);
  const shown: unknown[] = [];
  const screen = {
    getMessage,
    goToTabBarScreen: async () => shown.push('tabs'),
    goToSingleScreen: async (id: string, _props?: object) => void shown.push(id),
  };
  const outcome = await session.store.dispatch(signIn(credentialsOf(member), screen)).then(
    () => 'in',
    (refusal) => refusal.response.data.error,
  );
  return { ...session, shown, outcome };
};

// The token names what an account leaves out, or says in a way that the app can't read.
const strangeAccount = {
  id: '10001',
  roles: {},
  initialUserState: 'new',
  addressLine1: { street: 'Mill Lane' },
};

it.each<[string, Member, string, string, Record<string, Reply>]>([
  ['a group member', 'group', 'tabs', 'group', {}],
  ['an online member', 'online', 'tabs', 'online', {}],
  ['a member without a profile', 'newGroup', screenIds.ACCOUNT_STATUS_CHECK, 'group', {}],
  ['a member with empty membership details', 'group', 'tabs', 'group', { [MEMBERSHIP]: { body: undefined } }],
  [
    'a member with a strange account',
    'group',
    'tabs',
    'group',
    { [ACCOUNT]: { body: { data: strangeAccount } } },
  ],
])('lets %s in', async (_who, member, screen, accountType, replies) => {
  const { outcome, shown, store } = await play(member, replies);
  expect([outcome, shown, store.getState().app.accountType]).toEqual(['in', [screen], accountType]);
});

const tokensLeft = async ({ getState }: Pick<AppStore, 'getState'>) => [
  await hasRefreshToken(),
  getState().authentication.accessToken,
];

const atPassword = (locale: string) => ({ fields: [{ field: 'password', message: { locale } }] });
const refused = (error_description: string): Record<string, Reply> => ({
  [GRANT]: { status: 400, body: { error_description } },
});

it.each<[string, Record<string, Reply>, unknown]>([
  [
    'a wrong password',
    refused(loginErrorCodes.INVALID_USERNAME),
    atPassword('enterCredentials.errors.noMatch.message'),
  ],
  [
    'an archived account',
    refused(loginErrorCodes.ARCHIVED),
    atPassword('enterCredentials.errors.archived.message'),
  ],
  [
    'a member of the earlier app',
    refused(loginErrorCodes.LEGACY),
    { code: loginErrorCodes.LEGACY, message: { locale: 'enterCredentials.errors.legacy.title' } },
  ],
  [
    'no connection',
    { [GRANT]: 'offline' },
    atPassword('enterCredentials.errors.networkRequestFailed.message'),
  ],
  ['a server at fault', { [GRANT]: { status: 500 } }, atPassword('enterCredentials.errors.general.message')],
  [
    'an account that can’t be fetched',
    { [ACCOUNT]: 'offline' },
    atPassword('enterCredentials.errors.networkRequestFailed.message'),
  ],
  [
    'an account that can’t be read',
    { [ACCOUNT]: { body: { data: { accountState: 'valid' } } } },
    atPassword('enterCredentials.errors.general.message'),
  ],
  [
    'missing membership details',
    { [MEMBERSHIP]: { status: 500 } },
    atPassword('enterCredentials.errors.general.message'),
  ],
])('tells the form of %s, and keeps nobody signed in', async (_case, replies, expected) => {
  const { outcome, shown, store } = await play('group', replies);
  expect(outcome).toEqual(expected);
  expect(shown).toEqual([]);
  expect(await tokensLeft(store)).toEqual([null, null]);
});

const fillIn = async () => {
  const app = openApp();
  const form = await app.showScreen(EnterCredentials, {});
  const { username, password } = credentialsOf('group');
  fireEvent.changeText(form.getByTestId(testIds.USERNAME_FIELD), username);
  fireEvent.changeText(form.getByTestId(testIds.PASSWORD_FIELD), password);
  const send = async () => {
    fireEvent(form.getByTestId(testIds.PASSWORD_FIELD), 'submitEditing');
    await settle();
  };
  return { ...app, ...form, send };
};

it.each([GRANT, ACCOUNT, 'GET /community/v4/profiles/', MEMBERSHIP])(
  'lets nobody in who left the form before the answer to %s',
  async (call) => {
    const { store, navigation, send, unmount } = await fillIn();
    const arrive = club.delayOnce(call);
    await send();
    unmount();
    await settle();
    arrive();
    await settle();
    expect(await tokensLeft(store)).toEqual([null, null]);
    expect([navigation.goToTabBarScreen.mock.calls, navigation.goToSingleScreen.mock.calls]).toEqual([
      [],
      [],
    ]);
  },
);

it.each([
  getMessage('enterCredentials.forgotPassword'),
  getMessage('enterCredentials.registerGroupCard'),
  getMessage('enterCredentials.joinOnline'),
])('gives a sign-in without an answer up before "%s" opens, and can begin another', async (link) => {
  const { store, navigation, send, getByText } = await fillIn();
  const tokensAtOpening: unknown[] = [];
  const note = () => tokensAtOpening.push(store.getState().authentication.accessToken);
  navigation.goToPage.mockImplementation(note as never);
  navigation.showModal.mockImplementation(note as never);
  const pass = holdTime();
  club.answerOnce(ACCOUNT, 'hangs');
  await send();
  pass(10_000);
  fireEvent.press(getByText(link));
  pass(0);
  await waitFor(() => expect(tokensAtOpening).toEqual([null]));
  await send();
  expect(navigation.goToTabBarScreen).toHaveBeenCalledTimes(1);
});

it('tries again when a sign-in is overdue', async () => {
  const { navigation, send } = await fillIn();
  const pass = holdTime();
  club.answerOnce(ACCOUNT, 'hangs');
  await send();
  pass(10_000);
  await send();
  pass(0);
  await settle();
  expect(navigation.goToTabBarScreen).toHaveBeenCalledTimes(1);
});

it('keeps what was typed when the account can’t be fetched, so that the next try succeeds', async () => {
  const { navigation, send, findByTestId } = await fillIn();
  club.answerOnce(ACCOUNT, { status: 500 });
  await send();
  await findByTestId(testIds.LOGIN_ERROR);
  await send();
  expect(navigation.goToTabBarScreen).toHaveBeenCalled();
});

it('keeps nobody out whose profile never comes', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  const played = play('group', { 'GET /community/v4/profiles/': 'hangs' });
  await settle();
  await jest.advanceTimersByTimeAsync(10_000);
  expect((await played).shown).toEqual(['tabs']);
});

it('notes a first login only once the member is in', async () => {
  await clearStoredUserId();
  await play('group', { [MEMBERSHIP]: { status: 500 } });
  await expect(checkIsFirstTimeLoggingIn('10001')).resolves.toBe(true);
});

it('says so when the phone fails before the login', async () => {
  const reading = jest.spyOn(storage, 'get').mockRejectedValue(new Error('storage'));
  const { outcome } = await play('group');
  reading.mockRestore();
  expect(outcome).toEqual(atPassword('enterCredentials.errors.general.message'));
  expect(club.calls()).toEqual([]);
});

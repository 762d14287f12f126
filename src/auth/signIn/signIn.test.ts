import { screenIds } from '@/config/screenIds';
import { getMessage } from '@/messages/catalogue';
import { storage } from '@/platform/storage/storage';
import { newTokens, type Reply, startTestSession } from '../../../tests/testSession';
import { AccountState, MemberType } from '../account/accountState';
import { checkIsFirstTimeLoggingIn, clearStoredUserId } from '../session/firstLogin';
import { loginErrorCodes } from './loginErrorCodes';
import { signIn } from './signIn';

jest.mock('@/platform/storage/secureStore');
jest.mock('@/platform/push/push', () => ({}));

const credentials = { username: 'ann', password: 'secret' };
const GRANT = 'POST /identity/token';
const ACCOUNT = 'GET /account/v2/accounts/7';
const MEMBERSHIP = 'GET /account/v1/accounts/me/group-membership-details';

const play = async (replies: Record<string, Reply>) => {
  const session = startTestSession(replies);
  const shown: unknown[] = [];
  const screen = {
    getMessage,
    goToTabBarScreen: async () => shown.push('tabs'),
    goToSingleScreen: async (id: string, _props?: object) => void shown.push(id),
  };
  const outcome = await session.store.dispatch(signIn(credentials, screen)).then(
    () => 'in',
    (refusal) => refusal.response.data.error,
  );
  return { ...session, shown, outcome };
};

const member = (memberType: number, accountState: number): Record<string, Reply> => ({
  [GRANT]: newTokens({ account_state: accountState }),
  [ACCOUNT]: { body: { data: { id: 7, memberType, accountState } } },
  [MEMBERSHIP]: { body: {} },
});

it.each([
  ['a group member', MemberType.GROUP, AccountState.GROUP_ALL_SET, 'tabs', 'group'],
  ['an online member', MemberType.ONLINE, AccountState.ONLINE_ALL_SET, 'tabs', 'online'],
  [
    'a member without a profile',
    MemberType.GROUP,
    AccountState.GROUP_MEMBERSHIP_VALID,
    screenIds.ACCOUNT_STATUS_CHECK,
    'group',
  ],
])('lets %s in', async (_who, memberType, accountState, screen, accountType) => {
  const { outcome, shown, store } = await play(member(memberType, accountState));
  expect([outcome, shown, store.getState().app.accountType]).toEqual(['in', [screen], accountType]);
});

const atPassword = (locale: string) => ({ fields: [{ field: 'password', message: { locale } }] });
const refused = (error_description: string): Record<string, Reply> => ({
  [GRANT]: { status: 400, body: { error_description } },
});
const groupMember = member(MemberType.GROUP, AccountState.GROUP_ALL_SET);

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
    { ...groupMember, [ACCOUNT]: 'offline' },
    atPassword('enterCredentials.errors.networkRequestFailed.message'),
  ],
  [
    'missing membership details',
    { ...groupMember, [MEMBERSHIP]: { status: 500 } },
    atPassword('enterCredentials.errors.general.message'),
  ],
])('tells the form of %s', async (_case, replies, expected) => {
  const { outcome, shown } = await play(replies);
  expect(outcome).toEqual(expected);
  expect(shown).toEqual([]);
});

it('notes a first login only once the member is in', async () => {
  await clearStoredUserId();
  await play({ ...groupMember, [MEMBERSHIP]: { status: 500 } });
  await expect(checkIsFirstTimeLoggingIn(7)).resolves.toBe(true);
});

it('says so when the phone fails before the login', async () => {
  const reading = jest.spyOn(storage, 'get').mockRejectedValue(new Error('storage'));
  const { outcome, calls } = await play(groupMember);
  reading.mockRestore();
  expect(outcome).toEqual(atPassword('enterCredentials.errors.general.message'));
  expect(calls()).toEqual([]);
});

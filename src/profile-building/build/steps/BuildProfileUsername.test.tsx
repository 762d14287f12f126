import { fireEvent, screen } from '@testing-library/react-native';
import { club, holdTime, openAppAs, settle } from '@tests/harness';
import { BuildProfileContainer } from '../BuildProfileContainer';
import { PROGRESS_ZERO_STATE } from '../values';

const FREE = /^Yay!/;
const TAKEN = /^Drat!/;
const FAILED = /^Oops/;

const answersBefore = {
  ...{ previousMember: 1, weighInDay: '4', dateJoinedGroupUTC: '2026-03-05T12:00:00.000Z' },
  ...{ diet: 'Vegan', cookingAbility: 1, medical: 'None', activityLevel: 1 },
};

const show = async (app: Awaited<ReturnType<typeof openAppAs>>) => {
  const profileProgressData = { ...PROGRESS_ZERO_STATE, ...answersBefore };
  const shown = await app.showScreen(BuildProfileContainer, { profileProgressData, isGroupMember: true });
  const input = screen.getByTestId('UsernameTextInput');
  fireEvent.changeText(input, 'Fresh.Start');
  fireEvent(input, 'blur');
  await settle();
  return shown;
};

const saveName = async () => {
  fireEvent.press(screen.getByTestId('buildProfileNextButton'));
  await settle();
};

const told = () => [FREE, TAKEN, FAILED].filter((text) => screen.queryByText(text));

test('a name that was taken since its check is told as taken, and the next one isn’t blamed for it', async () => {
  const app = await openAppAs('newGroup');
  await show(app);
  expect(told()).toEqual([FREE]);
  Object.assign(club.state.account.accounts['10001'] ?? {}, { userName: 'Fresh.Start' });
  await saveName();
  expect(told()).toEqual([TAKEN]);
  fireEvent.press(screen.getByTestId('SuggestedUsernameOptions0'));
  await settle();
  expect(told()).toEqual([FREE]);
});

test.each([
  [{ error: { message: 'Please be kind' } }, 'Please be kind'],
  [undefined, 'Please choose an available username.'],
])(
  'a name that nobody has and the service refuses isn’t called available again: %j',
  async (body, reason) => {
    const app = await openAppAs('newGroup');
    const pass = holdTime();
    await show(app);
    club.answer('PUT /username', { status: 400, body });
    await saveName();
    fireEvent(screen.getByTestId('UsernameTextInput'), 'blur');
    pass(2000);
    await saveName();
    expect(told()).toEqual([]);
    expect(screen.getByText(reason)).toBeTruthy();
    expect(club.requests('PUT /username')).toHaveLength(1);

    club.heal();
    fireEvent.press(screen.getByTestId('SuggestedUsernameOptions0'));
    pass(2000);
    await saveName();
    expect(screen.queryByTestId('UsernameTextInput')).toBeNull();
  },
);

test('a name whose save lost its answer is the member’s own, and the way on', async () => {
  const app = await openAppAs('newGroup');
  const { unmount } = await show(app);
  club.answer('GET /accounts/', 'offline');
  club.answerOnce('PUT /username', 'lost');
  await saveName();
  expect(told()).toEqual([FREE, FAILED]);
  club.heal();
  unmount();
  await show(app);
  expect(told()).toEqual([FREE]);

  club.answerOnce('PUT /username', 'lost');
  await saveName();
  expect(screen.queryByTestId('UsernameTextInput')).toBeNull();
});

test.each(['HEAD /accounts', 'PUT /username'])(
  'a name for which %s gets no answer can be changed, or sent again',
  async (call) => {
    const app = await openAppAs('newGroup');
    const pass = holdTime();
    club.answerOnce(call, 'hangs');
    await show(app);
    await saveName();
    const type = (name: string) => {
      fireEvent.changeText(screen.getByTestId('UsernameTextInput'), name);
      return screen.getByTestId('UsernameTextInput').props.value;
    };
    expect(type('New.Start')).toBe('Fresh.Start');
    pass(10_000);
    expect(type('New.Start')).toBe('New.Start');
    type('Fresh.Start');
    await settle();
    expect(told()).toContain(FAILED);
    await saveName();
    expect(screen.queryByTestId('UsernameTextInput')).toBeNull();
  },
);

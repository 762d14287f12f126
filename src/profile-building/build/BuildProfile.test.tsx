import { fireEvent, screen } from '@testing-library/react-native';
import { club, holdTime, openAppAs, settle } from '@tests/harness';
import { hasCompletedProfileSelector } from '@/auth/account/accountSelectors';
import { isVegan } from '@/auth/profile/profileSelectors';
import { BuildProfileContainer } from './BuildProfileContainer';
import { type BuildProfileValues, PROGRESS_ZERO_STATE } from './values';

/** A group member who has only the weights left, and what is given here. */
const openLastSteps = async (unanswered: Partial<BuildProfileValues> = {}) => {
  const app = await openAppAs('newGroup');
  const profileProgressData = {
    ...PROGRESS_ZERO_STATE,
    ...{ previousMember: 1, weighInDay: '4', dateJoinedGroupUTC: '2026-03-05T12:00:00.000Z', diet: 'Vegan' },
    ...{ cookingAbility: 1, medical: 'None', activityLevel: 1, userName: 'niall.c', joiningMotivation: 1 },
    targetWeight: 30,
    ...unanswered,
  };
  await app.showScreen(BuildProfileContainer, { profileProgressData, isGroupMember: true });
  return app;
};

test('without a start weight the profile is finished at once, and no unchecked target goes with it', async () => {
  const app = await openLastSteps();
  fireEvent.press(screen.getByText('Get set for success'));
  await settle();
  expect(club.requests('POST /profiles/').map(({ body }) => body)).toMatchObject([
    { targetWeight: null, consultantLedGroupProfile: { weightAtStartOfGroup: null } },
  ]);
  expect(hasCompletedProfileSelector(app.store.getState())).toBe(true);
  expect(isVegan(app.store.getState())).toBe(true);
});

test('a save of answers that is never answered holds the profile back for seconds only', async () => {
  await openLastSteps({ joiningMotivation: null });
  const pass = holdTime();
  club.answer('PUT /incompleteprofiles', 'hangs');
  fireEvent.press(screen.getByTestId('MotivationOptions0'));
  fireEvent.press(screen.getByTestId('buildProfileNextButton'));
  await settle();
  fireEvent.press(screen.getByText('Get set for success'));
  await settle();
  expect(club.calls('POST /profiles/')).toHaveLength(0);
  pass(5_000);
  await settle();
  expect(club.calls('POST /profiles/')).toHaveLength(1);
});

test.each([
  ['is lost', () => club.answerOnce('POST /profiles/', 'lost')],
  ['doesn’t come', () => club.delayOnce('POST /profiles/')],
])('a profile that was taken is finished, though its answer %s', async (_how, arrange) => {
  const app = await openLastSteps();
  const pass = holdTime();
  arrange();
  fireEvent.press(screen.getByText('Get set for success'));
  await settle();
  pass(10_000);
  await settle();
  expect(screen.queryByText(/^Oops/)).toBeNull();
  expect(hasCompletedProfileSelector(app.store.getState())).toBe(true);
  expect(club.calls('POST /profiles/')).toHaveLength(1);
});

test('a profile that never arrived can be sent again', async () => {
  const app = await openLastSteps();
  const pass = holdTime();
  club.answerOnce('POST /profiles/', 'hangs');
  fireEvent.press(screen.getByText('Get set for success'));
  await settle();
  pass(10_000);
  await settle();
  expect(screen.getByText(/^Oops/)).toBeTruthy();
  fireEvent.press(screen.getByText('Get set for success'));
  await settle();
  expect(hasCompletedProfileSelector(app.store.getState())).toBe(true);
});

test('while the profile gets no answer the way back is free, and a second one is barred', async () => {
  const { navigation } = await openLastSteps();
  const pass = holdTime();
  club.answer('POST /profiles/', 'hangs');
  const finish = () => fireEvent.press(screen.getByText('Get set for success'));
  const isBack = () => {
    fireEvent.press(screen.getByTestId('PageHeaderBackButton'));
    return screen.queryByText('Get set for success') === null;
  };
  finish();
  await settle();
  expect(isBack()).toBe(false);
  pass(10_000);
  finish();
  await settle();
  expect(club.calls('POST /profiles/')).toHaveLength(1);
  expect(isBack()).toBe(true);
  expect(navigation.dismissModal).not.toHaveBeenCalled();
});

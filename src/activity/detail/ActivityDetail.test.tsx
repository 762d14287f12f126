import { act, fireEvent, screen } from '@testing-library/react-native';
import { arrangeWin, NEVER_ACTIVE, planActivity, pressAndSettle, walking } from '@tests/activities';
import { club, type Member, openAppAs, phone, type Reply, settle, type TestApp } from '@tests/harness';
import { setIfStridonAwardAwarded } from '@/common/awards/awardActions';
import { updateActiveDate } from '@/common/diary/plannerActions';
import { showPicker } from '@/ui/inputs/dataPicker';
import { checkAnyExistingCompletedActivities } from '../activities/appActivityActions';
import { ActivityDetailContainer } from './ActivityDetailContainer';

jest.mock('@/ui/inputs/dataPicker');
jest.mock('@/ui/buttons/usePressLimit', () => ({ usePressLimit: (press: () => void) => () => press() }));

const TOO_SHORT = 'Activity entries need to be 1 minute or more';

const press = (text: string) => pressAndSettle(screen.queryByTestId(text) ?? screen.getByText(text));
const pick = (...value: string[]) => {
  jest.mocked(showPicker).mockResolvedValueOnce({ type: 'confirm', value });
  return press('ActivityDurationButton');
};
const open = async (member: Member) => {
  const app = await openAppAs(member);
  await app.store.dispatch(checkAnyExistingCompletedActivities());
  return app;
};
const flagOf = ({ store }: TestApp) => store.getState().plannerNative.hasAnyCompletedActivityAwards;
const DONE = 'ActivityCompleteCheckbox';
const HABIT = 'MovessaMoverCheckbox';

test.each<[string, Member, string[], ((app: TestApp) => unknown) | undefined, string | undefined]>([
  ['a first activity', NEVER_ACTIVE, [DONE], undefined, 'MovessaMoverAward'],
  ['a first activity that is only planned', NEVER_ACTIVE, [], undefined, undefined],
  ['an old habit', 'group', [DONE], undefined, undefined],
  ['a new habit', 'group', [DONE, HABIT], undefined, 'MovessaMoverAward'],
  ['a new habit that wins the goal', 'group', [DONE, HABIT], arrangeWin, 'MovessaAward'],
  [
    'with the entry award held',
    NEVER_ACTIVE,
    [DONE],
    ({ store }) => store.dispatch(setIfStridonAwardAwarded(true)),
    undefined,
  ],
])('adding %s', async (_name, member, ticks, arrange, flag) => {
  const app = await open(member);
  arrange?.(app);
  await app.showScreen(ActivityDetailContainer, { itemToDisplay: walking });
  await pick('0 hrs', '20 mins');
  for (const tick of ticks) await press(tick);
  await press('Add to Planner');
  await press('Add to Planner');
  expect(club.requests('POST /activities')).toHaveLength(1);
  expect(flagOf(app)).toBe(flag);
  expect(app.navigation.popTo.mock.calls).toEqual(flag ? [['hv.planner']] : []);
  expect(app.navigation.goBack).toHaveBeenCalledTimes(flag ? 0 : 1);
});

test.each([
  ['left alone', []],
  ['moved away and back', ['IncreaseDateButton', 'DecreaseDateButton']],
])('a day that was %s follows the planner when the app has slept over midnight', async (_name, presses) => {
  const app = await open('group');
  app.store.dispatch(updateActiveDate('2026-03-05'));
  await app.showScreen(ActivityDetailContainer, { itemToDisplay: walking });
  for (const button of presses) await press(button);
  act(() => void app.store.dispatch(updateActiveDate('2026-03-06')));
  await pick('0 hrs', '20 mins');
  await press('Add to Planner');
  expect(club.requests('POST /activities')).toMatchObject([{ body: { plannedDate: '2026-03-06' } }]);
});

test('the entry award is not offered to who holds it, also before the planner has been seen', async () => {
  const app = await open('award.ready@example.org');
  const arrive = club.delayOnce('HEAD /profiles');
  await app.showScreen(ActivityDetailContainer, { itemToDisplay: walking });
  expect(screen.queryByTestId(HABIT)).toBeNull();
  arrive();
  await settle();
  expect(screen.queryByTestId(HABIT)).toBeNull();
  await pick('0 hrs', '20 mins');
  await press(DONE);
  await press('Add to Planner');
  expect(flagOf(app)).toBeUndefined();
});

test.each<[string, Reply, string, string]>([
  ['its answer is lost', 'lost', '20', 'PT20M'],
  ['it is changed before the retry', 'lost', '25', 'PT25M'],
  ['it never arrived', 'offline', '20', 'PT20M'],
])('an activity is logged once when %s and nobody can look', async (_name, reply, minutes, duration) => {
  const app = await open(NEVER_ACTIVE);
  await app.showScreen(ActivityDetailContainer, { itemToDisplay: walking });
  await pick('0 hrs', '20 mins');
  club.answerOnce('POST /activities', reply);
  club.answer('GET /activities', 'offline');
  await press('Add to Planner');
  club.heal();
  await pick('0 hrs', `${minutes} mins`);
  expect(app.navigation.goBack).not.toHaveBeenCalled();
  await press(DONE);
  await press('Add to Planner');
  const own = club.state.activity.activities.filter(({ profileId }) => profileId === app.memberId);
  expect(own).toMatchObject([{ duration, status: 1 }]);
  expect(own).toHaveLength(1);
});

test('an award is flagged even if the member has left before the answer', async () => {
  const app = await open(NEVER_ACTIVE);
  arrangeWin(app);
  const { unmount } = await app.showScreen(ActivityDetailContainer, { itemToDisplay: walking });
  await pick('0 hrs', '20 mins');
  const arrive = club.delayOnce('POST /activities');
  await press('Add to Planner');
  unmount();
  arrive();
  await settle();
  expect([flagOf(app), app.navigation.popTo.mock.calls]).toEqual(['MovessaAward', []]);
});

test('the duration is checked, weighed against the award, and refused in the club’s words', async () => {
  const app = await open('group');
  arrangeWin(app);
  await app.showScreen(ActivityDetailContainer, { itemToDisplay: walking });
  await pick('0 hrs', '0 mins');
  await press('Add to Planner');
  expect(screen.getByText(TOO_SHORT)).toBeOnTheScreen();
  expect(club.calls('POST /activities')).toEqual([]);

  await pick('0 hrs', '9 mins');
  expect(screen.queryByText(TOO_SHORT)).toBeNull();
  expect(screen.getByText(/needs to be at least 10 min/)).toBeOnTheScreen();
  await pick('0 hrs', '10 mins');
  expect(screen.getByText('This qualifies towards your Bronze award')).toBeOnTheScreen();

  club.answer('POST /activities', { status: 400, body: { error: { fields: [{ message: 'Too much' }] } } });
  await press('Add to Planner');
  expect(screen.getByText('Too much')).toBeOnTheScreen();
});

test('a day in the future takes the tick away for good', async () => {
  await (await open('group')).showScreen(ActivityDetailContainer, { itemToDisplay: walking });
  const tick = () => screen.getByLabelText('Activity completed, checkbox');
  await press(DONE);
  await press('IncreaseDateButton');
  expect(tick()).toBeDisabled();
  await press('DecreaseDateButton');
  expect(tick()).toBeEnabled();
  expect(tick()).not.toBeChecked();
});

test('a failed save stays and says so; the stored duration goes back unchanged', async () => {
  const app = await open(NEVER_ACTIVE);
  const itemToDisplay = planActivity(app, { duration: 'PT45M10S', isNewActivity: true });
  await app.showScreen(ActivityDetailContainer, { itemToDisplay, plannerAreaType: 'summary' });
  expect(screen.getByText('0 hrs 45 mins')).toBeOnTheScreen();
  expect(screen.getByTestId('IncreaseDateButton')).toBeDisabled();
  await press(DONE);
  club.answerOnce('PATCH /activities', { status: 500 });
  await press('Save');
  expect(screen.getByText(/something's gone wrong/)).toBeOnTheScreen();
  expect([flagOf(app), app.navigation.popTo.mock.calls]).toEqual([undefined, []]);

  await press('Save');
  expect(club.requests('PATCH')[1]?.body).toEqual({ duration: 'PT45M10S', status: 1, isNewActivity: true });
  expect([flagOf(app), app.navigation.popTo.mock.calls]).toEqual(['MovessaMoverAward', [['hv.planner']]]);
});

test('of a tracker’s workout only the answer about the habit is saved', async () => {
  const app = await open('group');
  const itemToDisplay = planActivity(app, {
    activitySource: 2,
    isReadOnly: true,
    activityTypeDescription: '',
    activityTypeCategories: 3,
  });
  await app.showScreen(ActivityDetailContainer, { itemToDisplay, plannerAreaType: 'summary' });
  expect(screen.getByText(/recorded on your fitness app/)).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('tab', { name: 'muscle' }));
  expect(screen.getByText('This is a muscle strengthening activity')).toBeOnTheScreen();
  expect(screen.getByTestId('ActivityDurationButton')).toBeDisabled();
  expect(screen.queryByText('Remove')).toBeNull();
  await press(HABIT);
  await press('Save');
  expect(club.requests('PATCH')[0]?.body).toEqual({ isNewActivity: true });
});

test('a removal leaves at once, and its failure is told', async () => {
  const app = await open('group');
  await app.showScreen(ActivityDetailContainer, {
    itemToDisplay: planActivity(app),
    plannerAreaType: 'summary',
  });
  club.answer('DELETE', { status: 500 });
  await press('Remove');
  act(() => phone.alerts()[0]?.buttons?.[1]?.onPress?.());
  expect(app.navigation.goBack).toHaveBeenCalled();
  await settle();
  expect(app.store.getState().plannerNative.bannerInfo.localeId).toBe('plannerBanner.syncFailed');
});

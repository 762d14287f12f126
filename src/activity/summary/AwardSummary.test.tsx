import { act, fireEvent, screen } from '@testing-library/react-native';
import { pressAndSettle } from '@tests/activities';
import { collectEvents } from '@tests/analytics';
import { club, holdTime, openAppAs, settle } from '@tests/harness';
import { today } from '@/common/diary/dates';
import { setIfTheMemberHasAnyCompletedAwards } from '../activities/appActivityActions';
import { trackMemberWeekDays } from '../goals/activityAwardTrackingActions';
import { activeAwardSelector } from '../goals/activitySelectors';
import {
  cancelActivityGoal,
  checkActivitiesInProgress,
  getActivityGoals,
  postActivityGoal,
  setCriteriaWarningModalDisplayed,
} from '../goals/plannerActivityAwardsActions';
import { AwardSummaryContainer } from './AwardSummaryContainer';

const openAs = async (member: string) => {
  const app = await openAppAs(`award.${member}@example.org`);
  await app.store.dispatch(getActivityGoals());
  return { ...app, show: () => app.showScreen(AwardSummaryContainer, {}) };
};
const changeGoal = (id: unknown, change: object) =>
  Object.assign(club.state.activity.activityGoals.find((goal) => goal.id === id) ?? {}, change);
const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
};
const popUp = (key: string) => [
  'popUpIconViewed',
  expect.objectContaining({ category: 'movessa', [key]: 'Bronze award' }),
];

test.each([
  ['under.way', 3],
  ['expired', 4],
  ['ready', null],
])('the list of goals tells the running week of the member who is %s', async (member, week) => {
  const { store } = await openAs(member);
  expect(store.getState().planner.awardProgressActiveWeek).toBe(week);
});

test('a member on target is not warned, not even after a failed load, and sees this week', async () => {
  const app = await openAs('under.way');
  club.answer('GET /activities', { status: 500 });
  await app.show();
  expect(screen.queryByText('Nearly There!')).toBeNull();
  club.heal();
  await press('Try again');
  expect(screen.queryByText('Nearly There!')).toBeNull();
  expect(screen.getByText('Week 3')).toBeTruthy();
  expect(screen.getByText('0 min to go!')).toBeTruthy();
});

test('a member who is behind is warned once, and shown the first week that lacks something', async () => {
  const app = await openAs('behind');
  const events = await collectEvents();
  const { unmount } = await app.show();
  await press('Add more activity');
  expect(screen.getByText('20 min to go!')).toBeTruthy();
  unmount();
  await app.show();
  expect(screen.getByText('Week 2')).toBeTruthy();
  expect(await events()).toEqual([popUp('awardCriteriaNotMetPopUp')]);
});

test('a summary that is left open moves on to the week that has begun', async () => {
  const app = await openAs('under.way');
  app.store.dispatch(setCriteriaWarningModalDisplayed());
  const { rerender } = await app.show();
  expect(screen.getByText('Week 3')).toBeTruthy();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 7 * 86_400_000);
  rerender(<AwardSummaryContainer />);
  clock.mockRestore();
  expect(screen.getByText('Week 4')).toBeTruthy();
});

test('a win that its check missed is told by the next list of goals, once, and the summary stays', async () => {
  const { store, show } = await openAs('nearly.gold');
  const flag = () => store.getState().plannerNative.hasAnyCompletedActivityAwards;
  await show();
  await press('Add more activity');
  club.answerOnce('GET /activity-goals/', { status: 500 });
  await pressAndSettle(screen.getByRole('checkbox', { checked: false }));
  expect([flag(), activeAwardSelector(store.getState())]).toEqual([undefined, expect.anything()]);

  await act(() => store.dispatch(checkActivitiesInProgress()));
  expect(flag()).toBe('MovessaAward');
  expect(screen.getByTestId('MovessaAwardSummary')).toBeTruthy();
  store.dispatch(setIfTheMemberHasAnyCompletedAwards(null));
  await act(() => store.dispatch(checkActivitiesInProgress()));
  expect(flag()).toBeNull();
});

test('a win that its check missed is told once the summary is opened, which no longer offers to give it up', async () => {
  const { store, show } = await openAs('nearly.gold');
  const menu = () => screen.queryByRole('button', { name: 'Extra options menu' });
  changeGoal(activeAwardSelector(store.getState())?.id, { status: 1 });
  const arrive = club.delayOnce('GET /activity-goals');
  await show();
  expect(menu()).toBeTruthy();
  await act(async () => arrive());
  await settle();
  expect(menu()).toBeNull();
  expect(store.getState().plannerNative.hasAnyCompletedActivityAwards).toBe('MovessaAward');
  expect(screen.getByTestId('MovessaAwardSummary')).toBeTruthy();
});

test('a restart whose answer is lost has begun, and is what a cancel then ends', async () => {
  const { store } = await openAs('under.way');
  const running = () => activeAwardSelector(store.getState());
  const old = running();
  const start = { activityGoalType: 3, startDateUTC: today(), restartGoalId: old?.id };
  club.answerOnce('POST /activity-goals', 'lost');
  expect(await store.dispatch(postActivityGoal(start))).toMatchObject({ id: running()?.id });
  expect(running()?.id).not.toBe(old?.id);

  club.answerOnce('PUT /activity-goals', 'lost');
  expect(await store.dispatch(cancelActivityGoal(running()?.id ?? ''))).toBe(true);
  await settle();
  expect(running()).toBeUndefined();
});

test('an expired award is restarted from today, in place of the old one', async () => {
  const app = await openAs('expired');
  const old = activeAwardSelector(app.store.getState());
  const events = await collectEvents();
  await app.show();
  await press('Restart award');
  expect(activeAwardSelector(app.store.getState())?.id).not.toBe(old?.id);
  expect(screen.getByText('Add at least 5 min of activity.')).toBeTruthy();
  expect(await events()).toEqual([
    popUp('awardFailedPopUp'),
    ['awardRestarted', expect.objectContaining({ awardRestarted: 'Bronze award' })],
  ]);
});

test.each([
  ['on its last day', true],
  ['from the menu', false],
])('an award restarted %s opens on its first week', async (_, isLastDay) => {
  const app = await openAs('under.way');
  const running = () => activeAwardSelector(app.store.getState())?.id ?? '';
  const old = running();
  const soon = new Date(Date.now() + 3_600_000).toISOString();
  if (isLastDay) {
    changeGoal(old, { endDateUTC: soon });
    await app.store.dispatch(checkActivitiesInProgress());
  }
  await app.show();
  if (!isLastDay) {
    await press('Extra options menu');
    fireEvent.press(screen.getByTestId('RestartAwardEditMenuButton'));
  }
  // The open menu says that it is modal, as the card over it does: by roles one would hide the other.
  const texts = screen.getAllByText('Restart award', { includeHiddenElements: true });
  fireEvent.press(texts.at(-1) as never);
  await settle();
  expect(running()).not.toBe(old);
  expect(screen.getByText('Week 1')).toBeTruthy();
});

test('the expired card cancels without waiting for the move, and is free again after a refusal', async () => {
  const app = await openAs('expired');
  await app.show();
  const events = await collectEvents();
  club.answerOnce('PUT /activity-goals', { status: 200 });
  await press('Cancel award');
  expect(activeAwardSelector(app.store.getState())).toBeDefined();
  jest.spyOn(performance, 'now').mockReturnValueOnce(Number.MAX_SAFE_INTEGER);
  await press('Cancel award');
  expect(activeAwardSelector(app.store.getState())).toBeUndefined();
  expect((await events()).filter(([name]) => name === 'awardCancelled')).toEqual([
    ['awardCancelled', expect.objectContaining({ awardCancelled: 'Bronze award' })],
  ]);
});

test('the expired card can be closed once its restart is overdue, which still takes effect', async () => {
  const app = await openAs('expired');
  const old = activeAwardSelector(app.store.getState());
  const pass = holdTime();
  await app.show();
  const answer = club.holdOnce('POST /activity-goals');
  await press('Restart award');
  expect(screen.queryByTestId('closeButton')).toBeNull();
  pass(10_000);
  fireEvent.press(screen.getByTestId('closeButton'));
  expect(screen.queryByText('Restart award')).toBeNull();
  answer();
  await settle();
  expect(activeAwardSelector(app.store.getState())?.id).not.toBe(old?.id);
});

test('a member’s days in the club are whole ones', async () => {
  const { store, memberId } = await openAs('ready');
  const events = await collectEvents();
  const created = Date.parse(club.state.community.profiles[memberId]?.createdDateUTC ?? '');
  const clock = jest.spyOn(Date, 'now').mockReturnValue(created + (7 * 24 - 1) * 3_600_000);
  store.dispatch(trackMemberWeekDays());
  clock.mockRestore();
  expect(await events()).toEqual([
    ['memberWeekDays', expect.objectContaining({ memberWeekDays: 6, category: 'homepage' })],
  ]);
});

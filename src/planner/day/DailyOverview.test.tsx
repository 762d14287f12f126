import { act, fireEvent, screen } from '@testing-library/react-native';
import { planDay } from '@tests/diary';
import { club, openAppAs, settle } from '@tests/harness';
import type { ReactTestInstance } from 'react-test-renderer';
import { nextDay, today } from '@/common/diary/dates';
import { onDay } from '@/common/diary/dayChanges';
import { updateFood } from '@/common/diary/foodActions';
import { updateActiveDate } from '@/common/diary/plannerActions';
import { DailyOverviewContainer } from './DailyOverviewContainer';

const press = async (element: Parameters<typeof fireEvent.press>[0]) => {
  // A button takes one press in 600 ms.
  jest.spyOn(performance, 'now').mockReturnValue(performance.now() + 1000);
  fireEvent.press(element);
  await settle();
};
const hidden = { includeHiddenElements: true };
const option = (label: string) => screen.getByLabelText(label, hidden);
const isDisabled = (label: string) => option(label).props.accessibilityState.disabled;

const confirm = () => screen.getAllByTestId('ConfirmAlert')[0] as ReactTestInstance;

const open = async () => {
  const app = await openAppAs('newGroup');
  const [day] = [today(), nextDay(today())].map((date) => planDay(app.memberId, date, ['Apple', 'Banana']));
  await app.showScreen(DailyOverviewContainer, {});
  return { ...app, foodId: day?.food[0]?.id ?? '' };
};

test('a menu, the ways to add something and edit mode take each other’s place; none covers another’s way out', async () => {
  await open();
  await press(screen.getByLabelText('Planner options'));
  await press(option('add to Breakfast'));
  expect(screen.queryByText('Vittara view')).toBeNull();
  // The other menu hides it while it slides away.
  expect(await screen.findByLabelText('Close menu')).toBeTruthy();
  // The menu that slides away still takes a tap.
  await press(option('Edit your foods'));
  expect(screen.getByText(/Apple/)).toBeTruthy();
  await press(screen.getByLabelText('Cancel editing foods'));
  expect(screen.queryByLabelText('Close menu')).toBeNull();
});

test('a reset that is never answered holds up its own date only', async () => {
  await open();
  club.answerOnce('DELETE /days/', 'hangs');
  await press(option('Reset your plan'));
  await press(screen.getByText('Reset my plan'));
  expect(isDisabled('Reset your plan')).toBe(true);
  await press(screen.getByTestId('dailyOverview.moveForward'));
  expect(isDisabled('Reset your plan')).toBe(false);
  await press(screen.getByTestId('dailyOverview.moveBack'));
  expect(isDisabled('Reset your plan')).toBe(true);
});

test('after a deletion that is never answered the next one can be confirmed, and the late answer ends nothing', async () => {
  await open();
  const arrive = club.delayOnce('DELETE /plannedfoods');
  await press(option('Edit your foods'));
  await press(screen.getByTestId('DeleteAllItems'));
  await press(confirm());
  await press(screen.getAllByText('Cancel').at(-1) as never);
  await press(screen.getByTestId('DeleteAllItems'));
  expect(confirm().props.accessibilityState).toMatchObject({ disabled: false });
  arrive();
  await settle();
  expect(screen.getByText(/^You’d like to delete all items/)).toBeTruthy();
});

test('the late refusal to cancel an award leaves the card open that the member has opened since', async () => {
  const app = await openAppAs('award.nearly.gold@example.org');
  await app.showScreen(DailyOverviewContainer, {});
  const answer = club.holdOnce('PUT /activity-goals/');
  await press(option('Cancel award'));
  await press(screen.getByText('Yes'));
  await press(screen.getByText('No'));
  await press(option('Restart award'));
  answer({ status: 400 });
  await settle();
  expect(screen.getByText('Restart your award')).toBeTruthy();
});

test('who was offered a PX day while the day was loading gets one, though it was one already', async () => {
  const { memberId, showScreen, store } = await openAppAs('newGroup');
  planDay(memberId, today(), ['Apple']).isPX = true;
  const arrive = club.delayOnce('GET /days/');
  await showScreen(DailyOverviewContainer, {});
  await press(option('Switch to Vittara PX'));
  arrive();
  await settle();
  await press(screen.getByText('Switch plan'));
  expect(store.getState().entities.plannedDay?.[today()]?.isPX).toBe(true);
});

test('the figures that a change without a connection has cost come back with it', async () => {
  const { store, setConnected, foodId } = await open();
  club.answer('/food/', 'offline');
  setConnected(false);
  await store.dispatch(onDay(today(), updateFood(foodId, 1, 2)));
  await settle();
  expect(screen.queryByTestId('dailyOverviewRoundels0')).toBeNull();
  club.heal();
  setConnected(true);
  await settle();
  expect(screen.getByTestId('dailyOverviewRoundels0')).toBeTruthy();
});

test('the shown date, chosen again, has what was planned elsewhere meanwhile', async () => {
  const { memberId } = await open();
  planDay(memberId, today(), ['Apple', 'Strawberries']);
  await press(screen.getByTestId('dailyOverview.openCalendar'));
  await press(screen.getByText('Today'));
  expect(screen.getByText('Strawberries')).toBeTruthy();
});

test.each([
  ['Reset your plan', 'Reset my plan'],
  ['Edit your foods', /^You’d like to delete all items/],
])('the question that follows “%s” goes with its day', async (label, question) => {
  const { store } = await open();
  await press(option(label));
  if (label === 'Edit your foods') await press(screen.getByTestId('DeleteAllItems'));
  expect(screen.getByText(question)).toBeTruthy();
  act(() => void store.dispatch(updateActiveDate(nextDay(today()))));
  await settle();
  expect(screen.queryByText(question)).toBeNull();
});

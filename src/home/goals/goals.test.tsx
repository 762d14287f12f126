import { act, fireEvent, screen } from '@testing-library/react-native';
import { club, openAppAs, settle } from '@tests/harness';
import { deleteGoal, getGoals } from '@/common/goals/goalActions';
import { goalEntriesSelector, ownGoalsSelector } from '@/common/goals/goalSelectors';
import { SHOW_BANNER } from '@/ui/banner/bannerActions';
import { getCurrentWeighIn, saveGoals } from '@/weighin/weighInActions';
import { GoalListContainer } from './GoalListContainer';
import { HomeTodoListContainer } from './HomeTodoListContainer';
import { WeighInTodoListContainer } from './WeighInTodoListContainer';

/** With the four goals as the home screen hands them to the editor. */
const openAppWithGoals = async () => {
  const app = await openAppAs('group');
  await app.store.dispatch(getGoals());
  const goals = ownGoalsSelector(app.store.getState()).map(({ id, value }) => ({ id, text: value }));
  return { app, goals };
};

const inputs = () => screen.queryAllByPlaceholderText(/^Example/);
const type = (position: number, text: string) => fireEvent.changeText(inputs()[position] as never, text);
const add = () => fireEvent.press(screen.getByText('What I’m going to do to stay on track'));
const apply = async () => {
  // A button takes one press in 600 ms.
  jest.spyOn(performance, 'now').mockReturnValue(performance.now() + 1000);
  fireEvent.press(screen.getByText('Apply'));
  await settle();
};

afterEach(() => jest.spyOn(performance, 'now').mockRestore());

test('a tick that the service refuses is taken back, and told', async () => {
  const app = await openAppAs('group');
  await app.showScreen(GoalListContainer, {});
  const arrive = club.delayOnce('PATCH /goals/');
  club.answerOnce('PATCH /goals/', { status: 500 });

  fireEvent.press(screen.getByLabelText('Keep the fruit bowl full. Not completed.'));
  expect(screen.getByLabelText('Keep the fruit bowl full. Completed.')).toBeTruthy();
  arrive();
  await settle();
  expect(screen.getByLabelText('Keep the fruit bowl full. Not completed.')).toBeTruthy();
  expect(app.actions.some(({ type }) => type === SHOW_BANNER)).toBe(true);
});

test('the weigh-in’s goals are listed once home is back in view, if they couldn’t be read before', async () => {
  const app = await openAppAs('week.half.done@example.org');
  await app.store.dispatch(getCurrentWeighIn());
  await app.showScreen(GoalListContainer, {});
  club.answerOnce('GET /goals', { status: 500 });
  await act(() => app.store.dispatch(saveGoals([{ text: 'Walk daily' }])));
  expect(screen.queryByText('Walk daily')).toBeNull();
  app.appear();
  await settle();
  expect(screen.getByText('Walk daily')).toBeTruthy();
  club.forgetRequests();
  app.appear();
  expect(club.calls()).toEqual([]);
});

test.each([
  ['POST /goals', { status: 500 }],
  ['PATCH /goals/', { status: 500 }],
  ['DELETE /goals/', { status: 500 }],
  ['POST /goals', 'lost'],
  ['PATCH /goals/', 'lost'],
  ['DELETE /goals/', 'lost'],
] as const)(
  'new, reworded and emptied goals are saved once each, though %s is at first answered %j',
  async (call, reply) => {
    const { app, goals } = await openAppWithGoals();
    await app.showScreen(HomeTodoListContainer, { initialValues: { goals }, isUpdatingGoals: true });
    add();
    type(0, '  Walk   daily ');
    type(2, 'Make soup twice');
    type(3, ' ');

    club.answerOnce(call, reply);
    club.answerOnce('GET /goals', 'offline');
    await apply();
    expect(screen.getByRole('alert')).toBeTruthy();
    expect(app.navigation.dismissModal).not.toHaveBeenCalled();

    await apply();
    expect(app.navigation.dismissModal).toHaveBeenCalledTimes(1);
    const saved = club.state.community.goals[app.memberId]?.map(({ text, achieved }) => [text, achieved]);
    expect(saved).toEqual([
      ['Make soup twice', true],
      ['Walk daily', false],
      ['Take the long way round with the dog', false],
      ['Stay to the end of group night', false],
    ]);
    expect(
      ownGoalsSelector(app.store.getState()).map(({ value, isFinished }) => [value, isFinished]),
    ).toEqual(saved);
  },
);

test('a save that outlives its editor leaves nothing for the weigh-in to save again', async () => {
  const app = await openAppAs('group');
  const editor = await app.showScreen(HomeTodoListContainer, {
    initialValues: { goals: [] },
    isUpdatingGoals: true,
  });
  add();
  type(0, 'Walk daily');
  const arrive = club.delayOnce('POST /goals');
  fireEvent.press(screen.getByText('Apply'));
  editor.unmount();
  arrive();
  await settle();
  expect(club.state.community.goals[app.memberId]?.[0]?.text).toBe('Walk daily');
  expect(goalEntriesSelector(app.store.getState())).toEqual([]);
});

test.each([
  [undefined, 0],
  [500, 1],
])('the editor’s bin answered %s leaves %i rows, and says why', async (status, left) => {
  const { app, goals } = await openAppWithGoals();
  await app.showScreen(HomeTodoListContainer, {
    initialValues: { goals: goals.slice(0, 1) },
    isUpdatingGoals: true,
  });
  if (status) club.answerOnce('DELETE /goals/', { status });
  fireEvent.press(screen.getByLabelText('Delete this goal'));
  await settle();
  expect([inputs().length, screen.queryAllByRole('alert').length]).toEqual([left, left]);
  expect(club.state.community.goals[app.memberId]).toHaveLength(goals.length - 1 + left);
});

test('a row keeps its input while others go, come back and are added', async () => {
  const { app, goals } = await openAppWithGoals();
  await app.showScreen(HomeTodoListContainer, { initialValues: { goals }, isUpdatingGoals: true });
  const bin = (position: number) =>
    fireEvent.press(screen.getAllByLabelText('Delete this goal')[position] as never);
  const typedIn = inputs()[1] as never;
  const place = () => inputs().indexOf(typedIn);

  type(1, 'Make soup');
  club.answerOnce('DELETE /goals/', { status: 500 });
  bin(2);
  expect([place(), inputs().length]).toEqual([1, 3]);
  await settle();
  expect([place(), inputs().length]).toEqual([1, 4]);
  bin(0);
  expect(place()).toBe(0);
  add();
  expect(place()).toBe(1);
  await settle();
});

test.each([
  ['stays away', []],
  ['is a new one once it is reworded', ['Make soup']],
])('a goal that was being deleted when the editor opened %s', async (_case, reworded) => {
  const { app, goals } = await openAppWithGoals();
  const arrive = club.delayOnce('DELETE /goals/');
  const deletion = app.store.dispatch(deleteGoal(goals[0]?.id ?? ''));
  await app.showScreen(HomeTodoListContainer, { initialValues: { goals }, isUpdatingGoals: true });
  for (const text of reworded) type(0, text);
  arrive();
  await deletion;
  await apply();
  expect(club.state.community.goals[app.memberId]?.map(({ text }) => text)).toEqual([
    ...reworded,
    ...goals.slice(1).map(({ text }) => text),
  ]);
});

test('the weigh-in’s editor adds no row beside an empty one, and keeps the written ones unsent', async () => {
  const app = await openAppAs('group');
  const editor = await app.showScreen(WeighInTodoListContainer, {});
  add();
  add();
  expect(inputs()).toHaveLength(1);
  type(0, ' Drink  water');
  add();
  await apply();
  editor.unmount();
  expect(goalEntriesSelector(app.store.getState())).toEqual([{ text: 'Drink water', achieved: false }]);
  expect(club.calls()).toEqual([]);
});

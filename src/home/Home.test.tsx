import { act, fireEvent, screen } from '@testing-library/react-native';
import { collectEvents } from '@tests/analytics';
import { club, openAppAs, phone, settle } from '@tests/harness';
import { AppState, RefreshControl } from 'react-native';
import { updateActiveDate } from '@/common/diary/plannerActions';
import { saveGoal, updateGoalAchieved } from '@/common/goals/goalActions';
import { dayjs } from '@/platform/dates';
import { getInitialQuickAction, onQuickActionPress, setUpQuickActions } from '@/platform/system/quickActions';
import { requestReview } from '@/platform/system/storeReview';
import { removeEntities, setEntity } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import { LOCATION_CHANGE } from '@/store/slices/routeHistory';
import { HomeContainer } from './HomeContainer';
import { hadBadExperience, hadGoodExperience } from './homeActions';
import { SmartPromptContainer } from './prompts/SmartPromptContainer';

afterEach(() => jest.useRealTimers());

test.each([
  ['group', 'hv.weigh_in', true],
  ['online', 'hv.weigh_in', true],
  ['first.weigh.in@example.org', 'hv.first_weigh_in', false],
  ['pregnant.member@example.org', 'hv.pregnant_weigh_in', false],
  ['no.journey@example.org', undefined, false],
] as const)('%s weighs in on %s', async (member, screenId, hasAwards) => {
  const app = await openAppAs(member);
  app.store.dispatch(updateActiveDate('2020-01-01'));
  await app.showScreen(HomeContainer, {});
  const button = screen.queryByTestId('WeighInButton');
  if (button) fireEvent.press(button);

  expect(app.navigation.goToPage.mock.lastCall?.[0]).toBe(screenId);
  expect(!!screen.queryByText('Start my journey')).toBe(!screenId);
  expect(!!screen.queryByTestId('Awards')).toBe(hasAwards);
  expect(app.store.getState().planner.activePlannedDay).toBe(dayjs().format('YYYY-MM-DD'));
  expect(phone.reports()).toEqual([]);
});

test.each([true, false])(
  'a pull and a return to the app ask again only when connected (%s)',
  async (isConnected) => {
    const app = await openAppAs('online');
    const listen = jest.spyOn(AppState, 'addEventListener');
    listen.mockClear();
    await app.showScreen(HomeContainer, {});
    app.setConnected(isConnected);
    club.forgetRequests();

    fireEvent(screen.UNSAFE_getByType(RefreshControl), 'refresh');
    for (const [, listener] of listen.mock.calls) act(() => listener('active'));
    await settle();
    const asked = (['GET /weigh-ins/current', 'GET /api-clients'] as const).map(
      (call) => club.requests(call).length,
    );
    expect(asked).toEqual(isConnected ? [1, 1] : [0, 0]);
    expect(screen.UNSAFE_getByType(RefreshControl).props.refreshing).toBe(false);
  },
);

test.each(['a pull', 'a return to the app', 'a connection that comes late'])(
  '%s opens the weigh-in of a week that has begun meanwhile',
  async (what) => {
    const app = await openAppAs('week.finished@example.org');
    const listen = jest.spyOn(AppState, 'addEventListener');
    listen.mockClear();
    await app.showScreen(HomeContainer, {});
    expect(screen.getByTestId('WeighInButton')).toBeDisabled();

    club.state.community.profiles[app.memberId]?.weighIns.shift();
    const weighInSituation = {
      isCurrentWeighInFinished: true,
      nextPossibleWeighInDate: '2020-01-01T00:00:00Z',
    };
    act(
      () => void app.store.dispatch(setEntity(entityTypes.PROFILE, app.memberId, { weighInSituation }, true)),
    );
    const isConnected = what !== 'a connection that comes late';
    app.setConnected(isConnected);
    if (what === 'a pull') fireEvent(screen.UNSAFE_getByType(RefreshControl), 'refresh');
    else for (const [, listener] of listen.mock.calls) act(() => listener('active'));
    if (!isConnected) app.setConnected(true);
    await settle();
    expect(screen.getByTestId('WeighInButton')).toBeEnabled();
  },
);

test.each([
  ['group', 'Try again'],
  ['online', 'Try again'],
  ['group', 'a pull'],
  ['online', 'a return to the app'],
] as const)('%s: a profile that failed to load is told as such, and %s brings it', async (member, what) => {
  const app = await openAppAs(member);
  const listen = jest.spyOn(AppState, 'addEventListener');
  listen.mockClear();
  app.store.dispatch(removeEntities(app.memberId, entityTypes.PROFILE));
  club.answer('GET /community/v4/profiles/', { status: 500 });
  await app.showScreen(HomeContainer, {});
  expect(screen.queryByTestId('WeighInButton')).toBeNull();
  expect(screen.queryByText('Start my journey')).toBeNull();

  club.heal();
  if (what === 'Try again') fireEvent.press(screen.getByRole('button', { name: what }));
  else if (what === 'a pull') fireEvent(screen.UNSAFE_getByType(RefreshControl), 'refresh');
  else for (const [, listener] of listen.mock.calls) act(() => listener('active'));
  await settle();
  expect(screen.getByTestId('WeighInButton')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull();
});

test.each([
  [8, 'Start your weigh-in'],
  [6, 'Finish your weigh-in'],
])('a week whose weigh-in was begun %i days ago: %s', async (days, label) => {
  const app = await openAppAs('online');
  const opensAt = dayjs().subtract(days, 'day').toISOString();
  const weighInSituation = {
    isWeighInAllowed: true,
    isCurrentWeighInFinished: false,
    nextPossibleWeighInDate: opensAt,
    dateOfNextWeighInDay: opensAt,
  };
  app.store.dispatch(setEntity(entityTypes.PROFILE, app.memberId, { weighInSituation }, true));
  const listen = jest.spyOn(AppState, 'addEventListener');
  listen.mockClear();
  await app.showScreen(HomeContainer, {});
  for (const [, listener] of listen.mock.calls) act(() => listener('active'));
  await settle();
  expect(screen.getByTestId('WeighInButton')).toHaveTextContent(label);
});

test('the button no longer says “tomorrow” when the member comes back on weigh-in day', async () => {
  const app = await openAppAs('online');
  const dayBegins = Date.now() + 300_000;
  const weighInSituation = {
    isWeighInAllowed: true,
    isCurrentWeighInFinished: null,
    dateOfNextWeighInDay: new Date(dayBegins).toISOString(),
  };
  app.store.dispatch(setEntity(entityTypes.PROFILE, app.memberId, { weighInSituation }, true));
  const listen = jest.spyOn(AppState, 'addEventListener');
  listen.mockClear();
  await app.showScreen(HomeContainer, {});
  expect(screen.getByTestId('WeighInButton')).toHaveTextContent(/tomorrow/);

  const clock = jest.spyOn(Date, 'now').mockReturnValue(dayBegins + 120_000);
  for (const [, listener] of listen.mock.calls) act(() => listener('active'));
  expect(screen.getByTestId('WeighInButton')).toHaveTextContent('Start your weigh-in');
  clock.mockRestore();
  await settle();
});

test.each([
  ['today', 0, 1, 1],
  ['today, for two nights,', 0, 2, 2],
  ['tomorrow', 1, 1, 1],
  ['a day further on', 2, 1, 1],
  ['an earlier day', -1, 1, 1],
  ['an earlier day, for no night,', -1, 0, -1],
])('a planner left on %s shows the right day when the app has slept', async (_, left, nights, found) => {
  jest.useFakeTimers({
    now: new Date(2026, 2, 5, 7),
    doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'],
  });
  const dateAfter = (days: number) => `2026-03-${String(5 + days).padStart(2, '0')}`;
  const app = await openAppAs('online');
  const listen = jest.spyOn(AppState, 'addEventListener');
  listen.mockClear();
  await app.showScreen(HomeContainer, {});
  act(() => void app.store.dispatch(updateActiveDate(dateAfter(left))));

  const tell = (state: 'background' | 'active') => {
    for (const [, listener] of listen.mock.calls) act(() => listener(state));
  };
  tell('background');
  jest.setSystemTime(new Date(2026, 2, 5 + nights, 8));
  tell('active');
  await settle();
  expect(app.store.getState().planner.activePlannedDay).toBe(dateAfter(found));
});

test('the shortcut that launched the app opens its screen, but not again for the next member', async () => {
  const app = await openAppAs('online');
  for (const _visit of ['first', 'second']) {
    jest.mocked(getInitialQuickAction).mockResolvedValueOnce('post');
    (await app.showScreen(HomeContainer, {})).unmount();
  }
  expect(app.navigation.showModal.mock.calls).toEqual([['hv.create_post']]);
});

test('analytics hears the smart prompt’s answers, and of goals that were saved or achieved', async () => {
  const { store } = await openAppAs('online');
  const events = await collectEvents();
  store.dispatch(hadGoodExperience());
  store.dispatch(hadBadExperience());
  club.answerOnce('POST /goals', { status: 500 });
  await expect(store.dispatch(saveGoal('Swim'))).rejects.toThrow();
  for (const { id } of await store.dispatch(saveGoal('Walk'))) {
    await store.dispatch(updateGoalAchieved(id));
    await store.dispatch(updateGoalAchieved(id));
  }
  const category = 'global-app';
  expect(await events()).toMatchObject([
    ['goodExperience', { category }],
    ['badExperience', { category }],
    ['toDoTask', { category }],
    ['toDoAchieved', { category, actionPlan: 1 }],
  ]);
});

test.each([
  ['recipe', '/home', 'hv.recipes_from_planner'],
  ['recipe', '/recipes', undefined],
  ['post', '/recipes', 'hv.create_post'],
  ['post', '/add_photo', undefined],
])('the shortcut %s on %s opens %s', async (type, pathname, screenId) => {
  const app = await openAppAs('online');
  await app.showScreen(HomeContainer, {});
  act(() => void app.store.dispatch({ type: LOCATION_CHANGE, payload: { pathname, search: '' } }));
  jest.mocked(onQuickActionPress).mock.lastCall?.[0](type);
  expect(setUpQuickActions).toHaveBeenCalledWith(true);
  expect(app.navigation.showModal.mock.lastCall?.[0]).toBe(screenId);
});

test.each([
  [['I’m pleased'], 1, undefined],
  [['I’m disappointed', 'Contact us'], 0, 'hv.contact_us'],
  [['I’m disappointed', 'Close'], 0, undefined],
])('the smart prompt follows %s up once it has gone', async (presses, reviews, screenId) => {
  const app = await openAppAs('online');
  const onClose = jest.fn();
  jest.useFakeTimers();
  app.render(<SmartPromptContainer visible onClose={onClose} />);
  for (const name of presses) fireEvent.press(screen.getByRole('button', { name }));
  const followUps = () => [
    jest.mocked(requestReview).mock.calls.length,
    app.navigation.showModal.mock.lastCall?.[0],
  ];

  act(() => jest.advanceTimersByTime(699));
  expect([onClose.mock.calls.length, ...followUps()]).toEqual([1, 0, undefined]);
  act(() => jest.advanceTimersByTime(1));
  expect(followUps()).toEqual([reviews, screenId]);
});

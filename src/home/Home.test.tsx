import { act, fireEvent, screen } from '@testing-library/react-native';
import { club, openAppAs, phone, settle } from '@tests/harness';
import { AppState, RefreshControl } from 'react-native';
import { updateActiveDate } from '@/common/diary/plannerActions';
import { dayjs } from '@/platform/dates';
import { onQuickActionPress, setUpQuickActions } from '@/platform/system/quickActions';
import { requestReview } from '@/platform/system/storeReview';
import { LOCATION_CHANGE } from '@/store/slices/routeHistory';
import { HomeContainer } from './HomeContainer';
import { SmartPromptContainer } from './prompts/SmartPromptContainer';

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
  jest.useRealTimers();
});

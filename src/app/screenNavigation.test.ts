import { screenIds } from '@/config/screenIds';
import { isInView, navigation } from '@/navigation/layer';
import { createScreenNavigation } from './screenNavigation';

jest.mock('@/navigation/layer', () => {
  const move = () => jest.fn().mockResolvedValue(undefined);
  return {
    isInView: jest.fn(() => true),
    navigation: {
      push: move(),
      pop: move(),
      popTo: move(),
      popToRoot: move(),
      showModal: move(),
      dismissModal: move(),
      mergeOptions: move(),
      setRoot: move(),
    },
  };
});

const layer = jest.mocked(navigation);
const create = (situation = {}) =>
  createScreenNavigation('hv.home', () => ({ isConnected: true, isOnlineMember: false, ...situation }));
const open = (situation = {}) => create(situation).context;
const settle = () => jest.advanceTimersByTimeAsync(0);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('a second move within two seconds is dropped, whatever it is; other screens have gates of their own', () => {
  const screen = open();
  screen.goToPage(screenIds.SETTINGS);
  screen.goToPage(screenIds.SETTINGS);
  screen.goBack();
  expect(layer.push).toHaveBeenCalledTimes(1);
  expect(layer.pop).not.toHaveBeenCalled();
  open().goToPage(screenIds.SETTINGS);
  expect(layer.push).toHaveBeenCalledTimes(2);
  jest.advanceTimersByTime(2000);
  screen.goToPage(screenIds.SETTINGS);
  expect(layer.push).toHaveBeenCalledTimes(3);
});

test('a screen that comes back into view takes the next tap at once', () => {
  const { context, reopen } = create();
  context.goToPage(screenIds.SETTINGS);
  reopen();
  context.goToPage(screenIds.SETTINGS);
  context.goToPage(screenIds.SETTINGS);
  expect(layer.push).toHaveBeenCalledTimes(2);
});

test('a screen that a tap has just covered can still be closed by an answer', () => {
  const { context } = create();
  context.goToPage(screenIds.SETTINGS);
  context.goBack();
  expect(layer.pop).not.toHaveBeenCalled();
  jest.mocked(isInView).mockReturnValueOnce(false);
  context.goBack();
  expect(layer.pop).toHaveBeenCalledTimes(1);
});

test('the late answer of a closed screen moves nobody', () => {
  const { context, follow } = create();
  const close = follow();
  close();
  context.popTo(screenIds.PLANNER);
  context.goToPage(screenIds.SETTINGS);
  expect(layer.popTo).not.toHaveBeenCalled();
  expect(layer.push).not.toHaveBeenCalled();
});

test('what follows a closed modal runs also when closing failed', async () => {
  layer.dismissModal.mockRejectedValueOnce(new Error('gone'));
  const then = jest.fn();
  open().dismissModal('', then);
  await settle();
  expect(then).toHaveBeenCalledTimes(1);
});

test.each([
  ['a page', () => open({ isConnected: false }).goToPage(screenIds.SETTINGS), true],
  ['a modal', () => open({ isConnected: false }).showModal(screenIds.SETTINGS), true],
  ['a tab', () => open({ isConnected: false }).switchToTab(2), true],
  ['the landing page', () => open({ isConnected: false }).goToPage(screenIds.PUBLIC), false],
])('offline, %s gives way to the no-network screen: %#', async (_case, move, isReplaced) => {
  move();
  await settle();
  const shown = layer.showModal.mock.calls.map(([{ stack }]) => stack.children[0]?.component.name);
  expect(shown).toEqual(isReplaced ? [screenIds.NO_NETWORK] : []);
  expect(layer.push).toHaveBeenCalledTimes(isReplaced ? 0 : 1);
  expect(layer.mergeOptions).not.toHaveBeenCalled();
});

test.each([
  [true, 'hv.community'],
  [false, 'hv.success_stories'],
])('online member %s: the fourth tab is %s', async (isOnlineMember, fourth) => {
  await open({ isOnlineMember }).goToTabBarScreen(true);
  const [layout] = layer.setRoot.mock.calls[0] ?? [];
  const roots = layout && 'bottomTabs' in layout ? layout.bottomTabs.children : [];
  expect(roots.map(({ stack }) => stack.children[0]?.component.name)).toEqual([
    'hv.home',
    'hv.recipes',
    'hv.planner',
    fourth,
    'hv.more',
  ]);
  expect(roots[0]?.stack.children[0]?.component.passProps).toMatchObject({ isFirstTimeLoggingIn: true });
});

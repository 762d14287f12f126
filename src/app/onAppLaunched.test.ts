import { navigation } from '@/navigation/layer';
import { restartApp } from '@/platform/system/restart';
import type { GetState } from '@/store/types';
import { onAppLaunched, onWindowRenewed } from './onAppLaunched';

jest.mock('@/navigation/layer', () => {
  const move = () => jest.fn().mockResolvedValue(undefined);
  return { navigation: { setRoot: move(), showModal: move(), setDefaultOptions: jest.fn(), on: jest.fn() } };
});

const layer = jest.mocked(navigation);

test.each([
  [true, 'hv.splashscreen', 0],
  [false, 'hv.startup_no_network', 1],
])('last known as connected: %s, the app starts with %s', (isConnected, screen, modals) => {
  jest.clearAllMocks();
  onAppLaunched({ getState: (() => ({ network: { isConnected } })) as unknown as GetState });
  expect(layer.setRoot).toHaveBeenCalledWith({ component: expect.objectContaining({ name: screen }) });

  const [event, selectTab] = layer.on.mock.calls[0] ?? [];
  expect(event).toBe('tabSelected');
  selectTab?.({ selectedTabIndex: 1, unselectedTabIndex: 0 } as never);
  expect(layer.showModal).toHaveBeenCalledTimes(modals);
});

test.each([
  ['restarts the app', async () => {}, 0],
  ['shows the first screen if that fails', () => Promise.reject(new Error('No activity')), 1],
])('a new window %s', async (_does, restart, roots) => {
  jest.clearAllMocks();
  jest.mocked(restartApp).mockImplementationOnce(restart);
  const getState = (() => ({ network: { isConnected: true } })) as unknown as GetState;
  await onWindowRenewed({ getState, save: async () => {} });
  expect(restartApp).toHaveBeenCalledTimes(1);
  expect(layer.setRoot).toHaveBeenCalledTimes(roots);
});

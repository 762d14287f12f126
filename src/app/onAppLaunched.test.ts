import { navigation } from '@/navigation/layer';
import type { GetState } from '@/store/types';
import { onAppLaunched } from './onAppLaunched';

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

import { holdTime, openApp } from '@tests/harness';
import { navigation } from '@/navigation/layer';
import { StartupNoNetwork } from './StartupNoNetwork';

test.each([
  ['at once when the network is back', false, [false, true], 0],
  ['at once when it was the network that failed', true, [false, true], 0],
  ['after ten seconds when the services failed', true, [true], 10_000],
])('the start goes on %s', (_when, isAfterFailure, connections, wait) => {
  const setRoot = jest
    .spyOn(navigation, 'setRoot')
    .mockClear()
    .mockResolvedValue('' as never);
  const pass = holdTime();
  const app = openApp();
  app.render(<StartupNoNetwork isAfterFailure={isAfterFailure} />);
  for (const isConnected of connections) app.setConnected(isConnected);
  if (wait) pass(wait - 1);
  expect(setRoot).not.toHaveBeenCalled();
  pass(1);
  expect(setRoot).toHaveBeenCalledTimes(1);
});

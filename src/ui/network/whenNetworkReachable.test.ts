import { fetchReachability } from '@/platform/connectivity';
import { whenNetworkReachable } from './whenNetworkReachable';

test('connected, the load runs at once and gives its result', () => {
  expect(whenNetworkReachable(true, () => 'loaded')).toBe('loaded');
});

test('offline, the load waits for the internet, whatever the monitor answers, and runs once', async () => {
  jest.useFakeTimers();
  jest
    .mocked(fetchReachability)
    .mockResolvedValueOnce(false)
    .mockResolvedValueOnce(null)
    .mockRejectedValueOnce(new Error('no answer'))
    .mockResolvedValue(true);
  const load = jest.fn().mockRejectedValue(new Error('caught'));
  await whenNetworkReachable(false, load);
  await jest.advanceTimersByTimeAsync(8999);
  expect(load).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(load).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

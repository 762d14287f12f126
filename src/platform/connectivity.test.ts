import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { configureReachability, type Reachability, subscribeReachability } from './connectivity';

jest.unmock('./connectivity');

const probe = jest.fn<Promise<{ status: number }>, []>();

/** The phone comes to a network of this kind, which Android never finds good. */
const moveTo = (type: string) =>
  jest
    .mocked(NetInfo.addEventListener)
    .mock.lastCall?.[0]({ type, isConnected: type === 'wifi', isInternetReachable: false } as NetInfoState);

const listen = () => {
  jest.useFakeTimers();
  globalThis.fetch = probe as never;
  const told: Reachability[] = [];
  configureReachability('https://club.example/monitor');
  moveTo('none');
  subscribeReachability((news) => told.push(news));
  return told;
};

test('until the phone has told of its network there is nothing to report', () => {
  const listener = jest.fn();
  subscribeReachability(listener)();
  expect(listener).not.toHaveBeenCalled();
});

test.each<[string, string, () => Promise<{ status: number }>, boolean, null[]?]>([
  ['wifi', 'answers', async () => ({ status: 200 }), true],
  ['unknown', 'answers', async () => ({ status: 200 }), true, []],
  ['wifi', 'is hidden by a sign-in page', async () => ({ status: 302 }), false],
  ['wifi', 'can’t be reached', async () => Promise.reject(new Error('No route')), false],
  ['wifi', 'is silent', () => new Promise<never>(() => {}), false],
])('by a network of the type %s the club %s', async (type, _what, answer, isReachable, hope = [null]) => {
  probe.mockImplementation(answer);
  const told = listen();
  moveTo(type);
  await jest.advanceTimersByTimeAsync(15_000);
  expect(told).toEqual([false, ...hope, isReachable]);
});

test('it is asked again sooner while it is silent, one miss is no loss, and an answer by an earlier network counts for nothing', async () => {
  probe.mockReset().mockResolvedValueOnce({ status: 503 }).mockResolvedValue({ status: 200 });
  const told = listen();
  moveTo('wifi');
  await jest.advanceTimersByTimeAsync(5_000);
  expect(told).toEqual([false, null, false, true]);
  await jest.advanceTimersByTimeAsync(59_000);
  expect(probe).toHaveBeenCalledTimes(2);

  probe.mockResolvedValueOnce({ status: 503 });
  await jest.advanceTimersByTimeAsync(1_000);
  expect(probe).toHaveBeenCalledTimes(4);

  // Phones tell of a network more than once.
  moveTo('wifi');
  moveTo('wifi');
  jest.advanceTimersByTime(0);
  moveTo('none');
  await jest.advanceTimersByTimeAsync(60_000);
  expect(told).toEqual([false, null, false, true, false]);
  expect(probe).toHaveBeenCalledTimes(5);
});

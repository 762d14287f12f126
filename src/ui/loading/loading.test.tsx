import { act } from '@testing-library/react-native';
import { openApp } from '@tests/harness';
import { setUserInfo } from '@/auth/session/authentication';
import { LOGOUT_USER } from '@/store/logout';
import { useLoad } from './useLoad';
import { useWrite, type WriteOptions } from './useWrite';

const GENERAL = 'plannerBanner.syncFailed';
const refusal = new Error('refused');

/** Draws a hook for a member, around work that the test ends by hand: with a result, or with an error. */
const open = <Hook,>(useHook: (work: () => Promise<unknown>, subject: string) => Hook) => {
  const { store, renderHook, setConnected } = openApp();
  store.dispatch(setUserInfo({ sub: 'ann' } as never));
  const started: ((outcome: unknown) => void)[] = [];
  const work = () =>
    new Promise((resolve, reject) => {
      started.push((outcome) => (outcome instanceof Error ? reject(outcome) : resolve(outcome)));
    });
  const draw = () => renderHook((subject: string) => useHook(work, subject), 'monday' as string);
  return {
    ...draw(),
    openAgain: draw,
    started,
    end: (index: number, outcome: unknown) => act(async () => started[index]?.(outcome)),
    banner: () => store.getState().plannerNative.bannerInfo.localeId,
    connect: setConnected,
    signOut: () => act(() => void store.dispatch({ type: LOGOUT_USER })),
  };
};

describe('loading', () => {
  const openLoad = () => open((work, subject) => useLoad(work, [{ subject }]));

  test('only the last subject counts, however late the answers come', async () => {
    const { result, rerender, end, started } = openLoad();
    rerender('tuesday');
    rerender('tuesday');
    await end(1, 'soup');
    await end(0, refusal);
    expect([result.current.status, result.current.data, started.length]).toEqual(['loaded', 'soup', 2]);
    rerender('monday');
    expect([result.current.status, result.current.data]).toEqual(['loading', undefined]);
  });

  test.each([refusal, false])('%s is a failure, until a retry succeeds', async (outcome) => {
    const { result, end } = openLoad();
    await end(0, outcome);
    expect(result.current.status).toBe('failed');
    act(() => result.current.retry());
    await end(1, 'soup');
    expect(result.current).toMatchObject({ status: 'loaded', data: 'soup' });
  });

  test('a refresh that fails keeps what is shown, and says so', async () => {
    const { result, end, banner } = openLoad();
    await end(0, 'soup');
    act(() => result.current.refresh());
    await end(1, refusal);
    expect([result.current.status, result.current.data, banner()]).toEqual(['loaded', 'soup', GENERAL]);
  });

  test('offline it waits for the connection', () => {
    const { result, rerender, connect, started } = openLoad();
    connect(false);
    rerender('tuesday');
    expect([result.current.status, started.length]).toEqual(['offline', 1]);
    connect(true);
    expect([result.current.status, started.length]).toEqual(['loading', 2]);
  });

  test('once the member has gone nothing fails, and nothing starts', async () => {
    const { result, rerender, end, signOut, started } = openLoad();
    signOut();
    await end(0, refusal);
    rerender('tuesday');
    act(() => result.current.retry());
    expect([result.current.status, started.length]).toEqual(['loading', 1]);
  });
});

describe('writing', () => {
  test('runs once at a time', async () => {
    const onDone = jest.fn();
    const { result, end, started } = open((work) => useWrite(work, { onDone }));
    act(() => {
      result.current.run();
      result.current.run();
    });
    expect([result.current.isPending, started.length]).toEqual([true, 1]);
    await end(0, 'saved');
    expect([result.current.status, onDone.mock.calls]).toEqual(['done', [['saved']]]);
  });

  test('holds the member for ten seconds at most, and bars a second write for as long as it takes', async () => {
    jest.useFakeTimers();
    const { result, started, end } = open((work) => useWrite(work));
    const now = () => [result.current.mustWait, result.current.isPending];
    act(() => result.current.run());
    expect(now()).toEqual([true, true]);
    act(() => jest.advanceTimersByTime(10_000));
    act(() => result.current.run());
    expect([...now(), started.length]).toEqual([false, true, 1]);
    await end(0, 'saved');
    expect([...now(), result.current.status]).toEqual([false, false, 'done']);
  });

  test.each([
    [undefined, 'stays', false],
    ['deletion', 'stays', true],
    ['deletion', 'signs out', false],
  ])(
    'with the lock %s, while she %s, a later opening waits for the first write: %s',
    async (lock, does, waits) => {
      const first = open((work) => useWrite(work, { lock }));
      act(() => first.result.current.run());
      first.unmount();
      if (does === 'signs out') first.signOut();
      const { result } = first.openAgain();
      act(() => result.current.run());
      expect([result.current.isPending, result.current.mustWait, first.started.length]).toEqual([
        true,
        !waits,
        waits ? 1 : 2,
      ]);
      await first.end(0, refusal);
      expect(result.current.isPending).toBe(!waits);
    },
  );

  type Meanwhile = 'stays' | 'leaves' | 'signs out';
  test.each<[WriteOptions<unknown>['failure'], unknown, Meanwhile, string]>([
    [undefined, refusal, 'stays', GENERAL],
    [undefined, false, 'leaves', GENERAL],
    [undefined, refusal, 'signs out', ''],
    [undefined, 'saved', 'leaves', ''],
    ['plannerBanner.unsuccessfulCopy', false, 'stays', 'plannerBanner.unsuccessfulCopy'],
    ['shownByScreen', refusal, 'stays', ''],
    ['shownByScreen', refusal, 'leaves', GENERAL],
    ['toldByThunk', false, 'stays', ''],
    ['toldByThunk', refusal, 'stays', GENERAL],
  ])('failure %s, outcome %s, the member %s: banner "%s"', async (failure, outcome, meanwhile, told) => {
    const [onDone, onFailed] = [jest.fn(), jest.fn()];
    const write = open((work) => useWrite(work, { failure, onDone, onFailed }));
    act(() => write.result.current.run());
    if (meanwhile === 'leaves') write.unmount();
    if (meanwhile === 'signs out') write.signOut();
    await write.end(0, outcome);
    expect(write.banner()).toBe(told);
    expect(onDone).not.toHaveBeenCalled();
    expect(onFailed).toHaveBeenCalledTimes(meanwhile === 'stays' ? 1 : 0);
  });
});

import { storage } from '@/platform/storage/storage';
import type { AppStore } from './buildStore';
import { buildStore } from './buildStore';
import { combineReducersNamed } from './combineReducersNamed';
import { dedupeAsyncThunk, noteWrite, UNTIL_WRITTEN } from './dedupeAsyncThunk';
import { handleActionsAsync } from './handleActionsAsync';
import { isFulfilled, type ListenerRegistrar } from './listeners';
import { LOGOUT_USER } from './logout';
import type { Savings } from './savedSlices';
import { asyncReducer, makeIsLoadingSelector } from './slices/async';
import { connectionChange, networkReducer, savedNetwork } from './slices/network';
import { nonSerializableReducer } from './slices/nonSerializable';
import type { RootState, StoreAction, StoreMiddleware } from './types';

declare module './actions' {
  interface Payloads {
    'test/GET': Promise<string>;
  }
}

const passOn: StoreMiddleware = () => (next) => (action) => next(action);

/** A store of a few slices; ready once its saved slices are back. */
const createTestStore = async (
  reducers: Partial<Parameters<typeof combineReducersNamed<RootState>>[0]>,
  savedSlices: Savings = {},
  registrars: ListenerRegistrar[] = [],
): Promise<AppStore> => {
  const reducer = combineReducersNamed<RootState>(reducers as never);
  return new Promise((resolve) => {
    const store: AppStore = buildStore(
      { reducer, savedSlices, formLayerMiddleware: passOn },
      () => resolve(store),
      registrars,
    );
  });
};

const settled = () => new Promise((resolve) => setTimeout(resolve));

describe('promise actions', () => {
  const seen: string[] = [];
  const chat = handleActionsAsync<string>(
    {
      'test/GET': {
        pending: (state: string) => `${state}p`,
        resolved: (state, { payload }) => state + payload,
        rejected: (state, { payload }) => state + (payload as Error).message,
      },
    },
    '',
  );
  const watch: ListenerRegistrar = (addListener) =>
    addListener({ actionType: 'test/GET', filter: isFulfilled }, ({ error }, getState) =>
      seen.push(`${error ? 'failed' : 'answered'} before "${getState().chat}"`),
    );
  const create = () =>
    createTestStore(
      { chat: chat as never, async: asyncReducer, nonSerializable: nonSerializableReducer },
      {},
      [watch],
    );

  test('go through pending to their outcome, which the caller and listeners see', async () => {
    const store = await create();
    const isLoading = makeIsLoadingSelector('OTHER', 'test/GET');
    const answer = store.dispatch({ type: 'test/GET', payload: Promise.resolve('ok') });
    const failure = store.dispatch({ type: 'test/GET', payload: Promise.reject(new Error('no')) });
    expect([isLoading(store.getState()), store.getState().async.actions.length]).toEqual([true, 2]);

    await expect(answer).resolves.toBe('ok');
    await expect(failure).rejects.toThrow('no');
    expect(store.getState().chat).toBe('ppokno');
    expect([isLoading(store.getState()), store.getState().async.actions]).toEqual([false, []]);
    expect(seen).toEqual(['answered before "pp"', 'failed before "ppok"']);
  });

  test('an outcome that arrives after a logout leaves no loading flag behind', async () => {
    const store = await create();
    const answer = store.dispatch({ type: 'test/GET', payload: Promise.resolve('late') });
    store.dispatch({ type: LOGOUT_USER });
    await answer;
    store.dispatch({ type: 'test/GET', payload: new Promise<string>(() => {}) });
    expect(makeIsLoadingSelector('test/GET')(store.getState())).toBe(true);
  });

  test('callers of the same fetch share it until it has ended, also when it fails', async () => {
    const store = await create();
    let runs = 0;
    const fetchOnce = dedupeAsyncThunk(
      (_id: string) => async () => {
        runs += 1;
        await settled();
        if (runs === 1) throw new Error('down');
        return runs;
      },
      true,
    );
    const first = store.dispatch(fetchOnce('me'));
    expect(store.dispatch(fetchOnce('me'))).toBe(first);
    await expect(first).rejects.toThrow('down');
    await expect(store.dispatch(fetchOnce('me'))).resolves.toBe(2);
  });

  describe('a fetch that may never be answered', () => {
    /** Each answer is given by hand. */
    const open = async (sharedFor?: number | typeof UNTIL_WRITTEN) => {
      const store = await create();
      const answers: ((answer: string) => void)[] = [];
      const request = dedupeAsyncThunk(
        () => (dispatch) =>
          dispatch({ type: 'test/GET', payload: new Promise<string>((resolve) => answers.push(resolve)) }),
        false,
        sharedFor,
      );
      const time = jest.spyOn(Date, 'now').mockReturnValue(0);
      const ask = (at: number) => {
        time.mockReturnValue(at);
        return store.dispatch(request());
      };
      return { store, ask, answers };
    };
    afterEach(() => jest.restoreAllMocks());

    test.each([
      [9_999, undefined, 1],
      [10_000, undefined, 2],
      [10_000, Number.POSITIVE_INFINITY, 1],
    ])('%i ms later, shared for %s: %i requests', async (later, sharedFor, count) => {
      const { ask, answers } = await open(sharedFor);
      void ask(0);
      void ask(later);
      expect(answers).toHaveLength(count);
    });

    test.each([
      [undefined, 1],
      [UNTIL_WRITTEN, 2],
    ] as const)('after a write, shared %s: %i requests', async (sharedFor, count) => {
      const { ask, answers } = await open(sharedFor);
      for (const hasWritten of [false, true, false]) {
        if (hasWritten) noteWrite();
        void ask(0);
      }
      expect(answers).toHaveLength(count);
    });

    test.each([
      ['first', ['old', 'new'], ['old', 'new'], 'ppoldnew'],
      ['last', ['new', 'old'], ['new', 'new'], 'ppnewA later request was answered first'],
    ])('answered %s, its answer replaces no newer one', async (_, arriving, given, stored) => {
      const { store, ask, answers } = await open();
      const asked = [ask(0), ask(10_000)];
      for (const answer of arriving) {
        answers[answer === 'old' ? 0 : 1]?.(answer);
        await settled();
      }
      expect(await Promise.all(asked)).toEqual(given);
      expect(store.getState().chat).toBe(stored);
    });
  });
});

describe('saved slices', () => {
  const create = () => createTestStore({ network: networkReducer }, { network: savedNetwork });

  test('come back field by field over the initial values, and are emptied by a logout', async () => {
    const store = await create();
    store.dispatch(connectionChange({ isConnected: false }));
    await store.save();
    const next = await create();
    expect(next.getState().network).toEqual({ isConnected: false });

    next.dispatch({ type: LOGOUT_USER });
    await settled();
    expect((await create()).getState().network).toEqual({ isConnected: true });
  });

  const convert = (old: unknown) => ({ isConnected: (old as { line: string }).line === 'up' });
  test.each([
    ['saved bare', { isConnected: false }, savedNetwork, false],
    [
      'of an older version, converted',
      { version: 1, state: { line: 'down' } },
      { version: 2, convert },
      false,
    ],
    ['of an older version', { version: 1, state: { isConnected: false } }, { version: 2 }, true],
    ['of a newer version', { version: 3, state: { isConnected: false } }, { version: 2, convert }, true],
    ['whose conversion fails', { version: 1, state: null }, { version: 2, convert }, true],
    ['with an odd field', { version: 1, state: { isConnected: 0 } }, savedNetwork, true],
    ['of another kind', { version: 1, state: [false] }, savedNetwork, true],
  ])('%s', async (_name, stored, saving, isConnected) => {
    await storage.set('store:network', JSON.stringify(stored));
    const store = await createTestStore(
      { network: networkReducer },
      { network: { ...savedNetwork, ...saving } },
    );
    expect(store.getState().network).toEqual({ isConnected });
  });

  test('that cannot be read count as never saved', async () => {
    await storage.set('store:network', '{"isConn');
    expect((await create()).getState().network).toEqual({ isConnected: true });
  });
});

test('a listener for all actions runs before those of the type, all before the reducers', async () => {
  const order: string[] = [];
  const register: ListenerRegistrar = (addListener) => {
    addListener({ actionType: ['A', 'B'] }, ({ type }: StoreAction) => order.push(`typed ${type}`));
    addListener({}, ({ type }) => type.length === 1 && order.push(`any ${type}`));
  };
  const store = await createTestStore({ network: networkReducer }, {}, [register]);
  store.dispatch({ type: 'B' } as never);
  expect(order).toEqual(['any B', 'typed B']);
});

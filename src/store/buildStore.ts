import { applyMiddleware, legacy_createStore, type Middleware } from 'redux';
import { isAction } from './actions';
import { noteChanges } from './changesMeanwhile';
import type { NamedReducer } from './combineReducersNamed';
import { createActionListener, type ListenerRegistrar } from './listeners';
import { LOGOUT_USER } from './logout';
import { asyncAction } from './promiseActions';
import { createSliceWriter, readSlices, type Savings } from './savedSlices';
import { createSessions } from './sessions';
import type { AppDispatch, GetState, Reducer, RootState, StoreAction, StoreMiddleware } from './types';

const SLICES_RESTORED = 'store/SLICES_RESTORED';

declare module './actions' {
  interface Payloads {
    [SLICES_RESTORED]: Partial<RootState>;
  }
}

export type AppStore = {
  dispatch: AppDispatch;
  getState: GetState;
  subscribe: (listener: () => void) => () => void;
  /** Writes what has changed to storage now; for whoever is about to end the run. */
  save: () => Promise<void>;
};

type StoreParts = {
  reducer: NamedReducer<RootState>;
  savedSlices: Savings;
  formLayerMiddleware: StoreMiddleware;
};

/** The other slices begin anew. */
const pick = (state: RootState | undefined, names: (keyof RootState)[] = []) =>
  state && (Object.fromEntries(names.map((name) => [name, state[name]])) as unknown as RootState);

const withRestoreAndLogout =
  (reducer: Reducer<RootState>, savedSlices: Savings): Reducer<RootState> =>
  (state, action) => {
    if (action.type === LOGOUT_USER) return reducer(pick(state, action.meta?.kept), action);
    if (isAction(action, SLICES_RESTORED) && state) return { ...state, ...action.payload };
    const next = reducer(state, action);
    if (!state?.lastMember?.id || next.lastMember === state.lastMember) return next;
    // Another member signs in: what the last one left in the saved slices is not theirs.
    const names = Object.keys(state) as (keyof RootState)[];
    return reducer(
      pick(
        state,
        names.filter((name) => !(name in savedSlices)),
      ),
      action,
    );
  };

/** What a member leaves behind is gone from the phone at once, also when the app is closed right after. */
const saveAfterLogout =
  (save: () => Promise<void>) => () => (next: (action: StoreAction) => unknown) => (action: StoreAction) => {
    const result = next(action);
    if (action.type === LOGOUT_USER) void save();
    return result;
  };

/**
 * The one store. `onRehydrated` runs once the saved slices are back, so that whoever starts the app then
 * finds them in place.
 */
export const buildStore = (
  { reducer, savedSlices, formLayerMiddleware }: StoreParts,
  onRehydrated: () => void,
  registrars: ListenerRegistrar | ListenerRegistrar[] = [],
): AppStore => {
  let save = async () => {};
  const sessions = createSessions();
  const middleware = [
    sessions.runThunk,
    asyncAction(sessions),
    formLayerMiddleware,
    createActionListener(registrars),
    noteChanges,
    saveAfterLogout(() => save()),
  ];
  const redux = legacy_createStore(
    withRestoreAndLogout(reducer(''), savedSlices) as never,
    applyMiddleware(...(middleware as Middleware[])),
  );
  const store = redux as unknown as Omit<AppStore, 'save'>;

  const getSlices = () => ({ ...store.getState() });
  // Reading never fails, and a start that throws has no app left to tell: it stays an unhandled rejection.
  void readSlices(savedSlices, getSlices()).then((saved) => {
    store.dispatch({ type: SLICES_RESTORED, payload: saved });
    // From here on: what was just read needs no writing, whatever replaces it does.
    const writer = createSliceWriter(savedSlices, getSlices);
    save = writer.flush;
    store.subscribe(writer.onChange);
    onRehydrated();
  });
  return Object.assign(store, { save: () => save() });
};

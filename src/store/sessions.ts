import { LOGOUT_USER } from './logout';
import { signedInMemberOf } from './member';
import { isPromise } from './promiseActions';
import type { AppDispatch, AppThunk, GetState, StoreAction } from './types';

/** What a thunk is told when there is nobody to tell of its outcome, which is then nobody's failure. */
export class StaleError extends Error {
  readonly kind = 'stale';
}

const ended = (): Promise<never> => {
  const refusal = Promise.reject(new StaleError('The member has signed out'));
  // Many don't wait for what they dispatch.
  refusal.catch(() => {});
  return refusal;
};

type Dispatchable = StoreAction | AppThunk<unknown>;
type Store = { dispatch: AppDispatch; getState: GetState };

/** Runs thunks, each for the member who is signed in when it begins: once she has gone it dispatches nothing. */
export const createSessions = () => {
  let signOuts = 0;

  /** Tells later whether the member of this moment has signed out since; nothing if there is none. */
  const watch = (getState: GetState): (() => boolean) | undefined => {
    if (signedInMemberOf(getState()) === undefined) return undefined;
    const before = signOuts;
    return () => before !== signOuts;
  };

  const runThunk = ({ dispatch, getState }: Store) => {
    const pass = dispatch as (action: Dispatchable) => unknown;
    const dispatchOfNow = (): AppDispatch => {
      let hasEnded = watch(getState);
      const own = (action: Dispatchable): unknown => {
        const isThunk = typeof action === 'function';
        if (hasEnded?.()) return isThunk || isPromise(action.payload) ? ended() : action;
        if (isThunk && hasEnded) return action(own as AppDispatch, getState);
        const result = pass(action);
        // Whoever signs her out has more to do.
        if (!isThunk && action.type === LOGOUT_USER) hasEnded = undefined;
        return result;
      };
      return own as AppDispatch;
    };

    return (next: (action: StoreAction) => unknown) =>
      (action: Dispatchable): unknown => {
        if (typeof action === 'function') return action(dispatchOfNow(), getState);
        if (action.type === LOGOUT_USER) signOuts += 1;
        return next(action);
      };
  };

  return { watch, runThunk };
};

export type Sessions = ReturnType<typeof createSessions>;

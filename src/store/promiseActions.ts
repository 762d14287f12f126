import type { Sessions } from './sessions';
import type { AppDispatch, GetState, StoreAction } from './types';

let lastAsyncId = 0;

export const isPromise = (value: unknown): value is Promise<unknown> =>
  typeof (value as Promise<unknown> | undefined)?.then === 'function';

export const isAsyncAction = (action: StoreAction): boolean => action.meta?.isAsync === true;
/** Both outcomes: the answer and the failure. */
export const isFulfilledAsyncAction = (action: StoreAction): boolean =>
  isAsyncAction(action) && action.meta?.isFulfilled === true;
export const isResolvedAsyncAction = (action: StoreAction): boolean =>
  isFulfilledAsyncAction(action) && !action.error;

export type Phase = 'pending' | 'resolved' | 'rejected';

/** Nothing for an action that is no request. */
export const phaseOf = ({ error, meta }: StoreAction): Phase | undefined => {
  if (!meta?.isAsync) return undefined;
  return error ? 'rejected' : meta.isFulfilled ? 'resolved' : 'pending';
};

/**
 * Splits an action whose payload is a promise into a pending action and, once it has settled, a resolved or
 * a rejected one, tied together by one id. The dispatch gives the promise of the outcome. The store hears of
 * none that comes after the member has signed out.
 */
export const asyncAction =
  ({ watch }: Sessions) =>
  ({ dispatch, getState }: { dispatch: AppDispatch; getState: GetState }) =>
  (next: (action: StoreAction) => unknown) =>
  (action: StoreAction): unknown => {
    const { payload, meta } = action;
    if (!isPromise(payload) || meta?.isAsync) return next(action);

    // The halves carry what the type's promise stands for, which nobody else may dispatch.
    const tell = dispatch as (half: StoreAction) => unknown;
    lastAsyncId += 1;
    const asyncId = `a${lastAsyncId}`;
    const half = (isFulfilled: boolean) => ({ ...meta, isAsync: true, isFulfilled, asyncId });

    const hasEnded = watch(getState);
    tell({ ...action, meta: half(false) });
    return payload.then(
      (result) => {
        if (!hasEnded?.()) tell({ ...action, payload: result, meta: half(true) });
        return result;
      },
      (error: unknown) => {
        if (!hasEnded?.()) tell({ ...action, payload: error, error: true, meta: half(true) });
        throw error;
      },
    );
  };

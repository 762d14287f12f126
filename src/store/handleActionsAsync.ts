import { debugLog } from '@/platform/reporting/debugLog';
import type { ActionMeta, Reducer, StoreAction } from './types';

/** The action as a handler sees it: its payload is what the type's contract says. */
export type Handled<P> = { type: string; payload: P; error?: boolean; meta?: ActionMeta };
type Handler<S> = (state: S, action: Handled<never>) => S;

export const pending = 'pending';
export const resolved = 'resolved';
export const rejected = 'rejected';

export type HandlerPhases<S> = { pending?: Handler<S>; resolved?: Handler<S>; rejected?: Handler<S> };

const log = debugLog('asyncReducer');

/** One action type, told apart by phase: the request under way, its answer, its failure. */
export const createAsyncActionHandler =
  <S>(phases: HandlerPhases<S>) =>
  (state: S, action: StoreAction): S => {
    if (!action.meta?.isAsync) {
      log('Async action handler ignored action with no isAsync property on meta');
      return state;
    }
    const phase = action.error ? rejected : action.meta.isFulfilled ? resolved : pending;
    return phases[phase]?.(state, action as Handled<never>) ?? state;
  };

/**
 * A slice's reducer by action type. A plain function runs on every action of its type, also on all three
 * halves of a request; phases tell them apart.
 */
export const handleActionsAsync = <S>(
  handlers: Record<string, Handler<S> | HandlerPhases<S>>,
  defaultState: S,
): Reducer<S> => {
  const byType = new Map(
    Object.entries(handlers).map(([type, handler]) => [
      type,
      typeof handler === 'function'
        ? (state: S, action: StoreAction) => handler(state, action as Handled<never>)
        : createAsyncActionHandler(handler),
    ]),
  );
  return (state = defaultState, action) => byType.get(action.type)?.(state, action) ?? state;
};

/** Handlers that store the payload, or an answer's `data`, in one field. */
export const fieldHandlers = <S>() => ({
  set:
    <K extends keyof S>(field: K) =>
    (state: S, { payload }: Handled<S[K]>): S => ({ ...state, [field]: payload }),
  setData:
    <K extends keyof S>(field: K) =>
    (state: S, { payload }: Handled<{ data?: S[K] } | undefined>): S => ({
      ...state,
      [field]: payload?.data,
    }),
});

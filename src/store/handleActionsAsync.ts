import { debugLog } from '@/platform/reporting/debugLog';
import type { ActionType, AnswerOf, Handled, PayloadOf } from './actions';
import { phaseOf } from './promiseActions';
import type { Reducer, StoreAction } from './types';

type Handler<S, P> = (state: S, action: Handled<P>) => S;

export const pending = 'pending';
export const resolved = 'resolved';
export const rejected = 'rejected';

type HandlerPhases<S, Answer> = {
  pending?: Handler<S, unknown>;
  resolved?: Handler<S, Answer>;
  rejected?: Handler<S, unknown>;
};

/** Only a request has phases. */
type Handlers<S> = {
  [K in ActionType]?:
    | Handler<S, PayloadOf<K>>
    | ([AnswerOf<K>] extends [never] ? never : HandlerPhases<S, AnswerOf<K>>);
};

const log = debugLog('asyncReducer');

/** One action type, told apart by phase: the request under way, its answer, its failure. */
export const createAsyncActionHandler =
  <S, Answer>(phases: HandlerPhases<S, Answer>) =>
  (state: S, action: StoreAction): S => {
    const phase = phaseOf(action);
    if (!phase) {
      log('Async action handler ignored action with no isAsync property on meta');
      return state;
    }
    return phases[phase]?.(state, action as Handled<Answer>) ?? state;
  };

/**
 * A slice's reducer by action type, which decides the handler's payload. A plain function runs on every
 * action of its type, also on all three halves of a request; phases tell them apart.
 */
export const handleActionsAsync = <S>(handlers: Handlers<NoInfer<S>>, defaultState: S): Reducer<S> => {
  const byType = new Map(
    Object.entries(handlers as Record<string, Handler<S, unknown> | HandlerPhases<S, unknown>>).map(
      ([type, handler]) => [
        type,
        typeof handler === 'function' ? handler : createAsyncActionHandler(handler),
      ],
    ),
  );
  return (state = defaultState, action) =>
    byType.get(action.type)?.(state, action as Handled<unknown>) ?? state;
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

import { createSelector } from 'reselect';
import { isAsyncAction } from '../promiseActions';
import type { Reducer, RootState } from '../types';

type AsyncEntry = { id: string; isFulfilled: boolean; error: boolean };

export type AsyncState = {
  /** One entry per request since none was under way. */
  actions: AsyncEntry[];
  /** How many requests of a type are under way. */
  counts: Record<string, number>;
  actionTypes: Record<string, boolean>;
};

const initialState: AsyncState = { actions: [], counts: {}, actionTypes: {} };

const asyncActions: Reducer<AsyncEntry[]> = (state = initialState.actions, action) => {
  const id = action.meta?.asyncId;
  if (!isAsyncAction(action) || !id) return state;
  if (!action.meta?.isFulfilled) return [...state, { id, isFulfilled: false, error: false }];

  const next = state.map((entry) =>
    entry.id === id ? { ...entry, isFulfilled: true, error: action.error === true } : entry,
  );
  return next.every((entry) => entry.isFulfilled) ? initialState.actions : next;
};

export const asyncReducer: Reducer<AsyncState> = (state = initialState, action) => {
  if (!isAsyncAction(action)) return state;
  const { type, meta } = action;
  // An outcome may arrive after a logout has emptied the slice: never count below zero.
  const count = Math.max(0, (state.counts[type] ?? 0) + (meta?.isFulfilled ? -1 : 1));
  const isPending = count > 0;
  return {
    actions: asyncActions(state.actions, action),
    counts: { ...state.counts, [type]: count },
    actionTypes:
      state.actionTypes[type] === isPending ? state.actionTypes : { ...state.actionTypes, [type]: isPending },
  };
};

export const pendingActionsSelector = createSelector(
  (state: AsyncState) => state.actions,
  (actions) => actions.filter((entry) => !entry.isFulfilled),
);
export const numTotalActionsSelector = (state: AsyncState) => state.actions.length;
export const numPendingActionsSelector = (state: AsyncState) => pendingActionsSelector(state).length;

/** Whether a request of any of these types is under way. */
export const makeIsLoadingSelector =
  (...types: string[]) =>
  (state: Pick<RootState, 'async'>): boolean =>
    types.some((type) => state.async.actionTypes[type] === true);

import { createSelector } from 'reselect';
import type { Handled } from '@/store/actions';
import { handleActionsAsync } from '@/store/handleActionsAsync';
import { isResolvedAsyncAction } from '@/store/promiseActions';
import type { Reducer } from '@/store/types';

export const ADD_INTERACTION = 'interactionActions/ADD_INTERACTION';
export const REMOVE_INTERACTION = 'interactionActions/REMOVE_INTERACTION';
export const ADD_INTERACTIONS = 'interactionActions/ADD_INTERACTIONS';
export const GET_USER_INTERACTIONS = 'interactionActions/GET_USER_INTERACTIONS';
export const WISH_INTERACTION = 'interactionActions/WISH_INTERACTION';

type SubjectId = string | number;
type PendingInteraction = { action: string; id: SubjectId };
/** One kind of interaction: what the member has done, and what is on its way. */
type InteractionEntry = {
  done: SubjectId[];
  pending: PendingInteraction[];
  /** By subject, what the last tap asked for, until the service has caught up with it. */
  wishes: Partial<Record<SubjectId, boolean>>;
};
type InteractionsState = { loadedInitial: boolean; interactions: Record<string, InteractionEntry> };

declare module '@/store/actions' {
  interface Payloads {
    [ADD_INTERACTION]: Promise<unknown>;
    [REMOVE_INTERACTION]: Promise<unknown>;
    [ADD_INTERACTIONS]: { interactions: SubjectId[] };
    [WISH_INTERACTION]: { id: SubjectId; wish: boolean | undefined };
  }
}

declare module '@/store/rootState' {
  interface RootState {
    interactions: InteractionsState;
  }
}

const idsOf = ({ meta }: Handled<unknown>) =>
  ([] as SubjectId[]).concat(meta?.interactionSubjectId as SubjectId | SubjectId[]);

const start = (state: InteractionEntry, action: Handled<unknown>): InteractionEntry => ({
  ...state,
  pending: [...state.pending, ...idsOf(action).map((id) => ({ action: action.type, id }))],
});

const settle = (state: InteractionEntry, action: Handled<unknown>): InteractionEntry => {
  const ids = idsOf(action);
  return {
    ...state,
    pending: state.pending.filter((entry) => entry.action !== action.type || !ids.includes(entry.id)),
  };
};

const kindReducer = handleActionsAsync<InteractionEntry>(
  {
    [ADD_INTERACTIONS]: (state, { payload }) => ({
      ...state,
      done: [...state.done, ...payload.interactions],
    }),
    [WISH_INTERACTION]: (state, { payload: { id, wish } }) => {
      const { [id]: _earlier, ...others } = state.wishes;
      return { ...state, wishes: wish === undefined ? others : { ...others, [id]: wish } };
    },
    [ADD_INTERACTION]: {
      pending: start,
      rejected: settle,
      resolved: (state, action) => ({
        ...settle(state, action),
        done: [...new Set([...state.done, ...idsOf(action)])],
      }),
    },
    [REMOVE_INTERACTION]: {
      pending: start,
      rejected: settle,
      resolved: (state, action) => ({
        ...settle(state, action),
        done: state.done.filter((id) => !idsOf(action).includes(id)),
      }),
    },
  },
  { done: [], pending: [], wishes: {} },
);

const initialState: InteractionsState = { loadedInitial: false, interactions: {} };

export const interactionsReducer: Reducer<InteractionsState> = (state = initialState, action) => {
  const kind = action.meta?.interactionType;
  if (!kind) {
    const isLoaded = action.type === GET_USER_INTERACTIONS && isResolvedAsyncAction(action);
    return isLoaded ? { ...state, loadedInitial: true } : state;
  }
  const entry = kindReducer(state.interactions[kind], action);
  return entry === state.interactions[kind]
    ? state
    : { ...state, interactions: { ...state.interactions, [kind]: entry } };
};

type InteractionTarget = { interactionType: string; targetId: SubjectId };

const fromEntry =
  <T>(read: (entry: InteractionEntry | undefined, id: SubjectId) => T) =>
  (slice: InteractionsState, { interactionType, targetId }: InteractionTarget) =>
    read(slice.interactions[interactionType], targetId);

/** Its inputs are the subject's own facts, so what happens to any other subject leaves the result as it is. */
export const makeInteractionTargetStateSelector = () =>
  createSelector(
    [
      fromEntry((entry, id) => entry?.done.includes(id) ?? false),
      fromEntry((entry, id) => entry?.pending.find((pending) => pending.id === id)),
      fromEntry((entry, id) => entry?.wishes[id]),
    ],
    (isDone, pendingAction, wish) => ({ isDone, pendingAction, wish }),
  );

/** A subject looks as it will once the service has answered. */
export const makeInteractionStateSelector = () =>
  createSelector([makeInteractionTargetStateSelector()], ({ isDone, pendingAction, wish }) => ({
    isActive: wish ?? (pendingAction ? pendingAction.action === ADD_INTERACTION : isDone),
    actionIsPending: wish !== undefined || pendingAction !== undefined,
  }));

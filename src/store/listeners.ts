import type { AnswerOf, Handled, PayloadOf } from './actions';
import { isFulfilledAsyncAction, type Phase, phaseOf } from './promiseActions';
import type { AppDispatch, GetState, StoreAction } from './types';

type ActionFilter = (action: StoreAction, getState: GetState, dispatch: AppDispatch) => boolean;
export type ActionHandler<P = unknown> = (
  action: Handled<P>,
  getState: GetState,
  dispatch: AppDispatch,
) => void;
type ListenerSpec<K extends string, In extends Phase | undefined> = {
  actionType?: K | readonly K[];
  /** Only this half of a request. */
  phase?: In;
  filter?: ActionFilter | ActionFilter[];
};
type Heard<K extends string, In> = In extends 'resolved'
  ? AnswerOf<K>
  : In extends Phase
    ? unknown
    : PayloadOf<K>;

/** The action type and the phase decide the payload that the handler is given. */
export type AddListener<Extra = unknown> = <K extends string, In extends Phase | undefined = undefined>(
  spec: ListenerSpec<K, In> & Extra,
  handler: ActionHandler<NoInfer<Heard<K, In>>>,
) => void;
export type ListenerRegistrar = (addListener: AddListener) => void;

type Listener = { filters: ActionFilter[]; handler: ActionHandler };

const listOf = <T>(value: T | readonly T[] | undefined) => (value === undefined ? [] : [value].flat()) as T[];

/** Lets others observe actions, before the reducers see them, without the features knowing. */
export const createActionListener = (registrars: ListenerRegistrar | ListenerRegistrar[] = []) => {
  const forAll: Listener[] = [];
  const byType = new Map<string, Listener[]>();

  const addListener: AddListener = ({ actionType, phase, filter }, handler) => {
    const inPhase: ActionFilter[] = phase ? [(action) => phaseOf(action) === phase] : [];
    const listener = { filters: [...inPhase, ...listOf(filter)], handler: handler as ActionHandler };
    if (actionType === undefined) forAll.push(listener);
    for (const type of listOf(actionType)) byType.set(type, [...(byType.get(type) ?? []), listener]);
  };
  for (const register of listOf(registrars)) register(addListener);

  return ({ dispatch, getState }: { dispatch: AppDispatch; getState: GetState }) =>
    (next: (action: StoreAction) => unknown) =>
    (action: StoreAction): unknown => {
      for (const { filters, handler } of [...forAll, ...(byType.get(action.type) ?? [])]) {
        if (filters.every((filter) => filter(action, getState, dispatch)))
          handler(action as Handled<unknown>, getState, dispatch);
      }
      return next(action);
    };
};

export const metaHasForm =
  (formName: string): ActionFilter =>
  (action) =>
    action.meta?.form === formName;

export const isInteraction =
  (interactionType: string): ActionFilter =>
  (action) =>
    action.meta?.interactionType === interactionType;

/** The outcome of a request, resolved or rejected alike. */
export const isFulfilled: ActionFilter = isFulfilledAsyncAction;

import { isFulfilledAsyncAction } from './promiseActions';
import type { AppDispatch, GetState, StoreAction } from './types';

export type ActionFilter = (action: StoreAction, getState: GetState, dispatch: AppDispatch) => boolean;
export type ActionHandler = (action: StoreAction, getState: GetState, dispatch: AppDispatch) => void;
export type ListenerSpec = { actionType?: string | string[]; filter?: ActionFilter | ActionFilter[] };
export type AddListener = (spec: ListenerSpec, handler: ActionHandler) => void;
export type ListenerRegistrar = (addListener: AddListener) => void;

type Listener = { filters: ActionFilter[]; handler: ActionHandler };

const listOf = <T>(value: T | T[] | undefined): T[] =>
  value === undefined ? [] : Array.isArray(value) ? value : [value];

/** Lets others observe actions, before the reducers see them, without the features knowing. */
export const createActionListener = (registrars: ListenerRegistrar | ListenerRegistrar[] = []) => {
  const forAll: Listener[] = [];
  const byType = new Map<string, Listener[]>();

  const addListener: AddListener = ({ actionType, filter }, handler) => {
    const listener = { filters: listOf(filter), handler };
    if (actionType === undefined) forAll.push(listener);
    for (const type of listOf(actionType)) byType.set(type, [...(byType.get(type) ?? []), listener]);
  };
  for (const register of listOf(registrars)) register(addListener);

  return ({ dispatch, getState }: { dispatch: AppDispatch; getState: GetState }) =>
    (next: (action: StoreAction) => unknown) =>
    (action: StoreAction): unknown => {
      for (const { filters, handler } of [...forAll, ...(byType.get(action.type) ?? [])]) {
        if (filters.every((filter) => filter(action, getState, dispatch)))
          handler(action, getState, dispatch);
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

import type { Action, RequestType } from './actions';
import type { EntityType } from './entities/entityTypes';
import type { RootState } from './rootState';

export type { RootState } from './rootState';

/** What was sent, kept on every half of a request's action for reducers and listeners to read. */
type ApiRequestRecord = { data: unknown; options: unknown; path: string };

export type ActionMeta = {
  isAsync?: boolean;
  isFulfilled?: boolean;
  asyncId?: string;
  api?: ApiRequestRecord;
  entityType?: EntityType;
  entityId?: string | number;
  /** Dotted path of the one place in the state tree that should take the action. */
  target?: string;
  form?: string;
  field?: string;
  interactionType?: string;
  collectionId?: string;
  paginationView?: string;
  kept?: (keyof RootState)[];
  [key: string]: unknown;
};

/** Any action on its way through the store. */
export type StoreAction<P = unknown> = { type: string; payload?: P; error?: boolean; meta?: ActionMeta };

/** A reducer that is also given actions whose payload it doesn't know. */
export type Reducer<S> = (state: S | undefined, action: StoreAction) => S;

export type GetState = () => RootState;

/** Dispatching a thunk gives its result, a promise action the promise of its outcome, else the action. */
export type AppDispatch = {
  <R>(thunk: AppThunk<R>): R;
  <K extends string, T>(request: {
    type: RequestType<K, T>;
    payload: Promise<T>;
    meta?: ActionMeta;
  }): Promise<T>;
  <A extends Action>(action: A): A;
};

export type AppThunk<R = void> = (dispatch: AppDispatch, getState: GetState) => R;

export type StoreMiddleware = (store: {
  dispatch: AppDispatch;
  getState: GetState;
}) => (next: (action: StoreAction) => unknown) => (action: StoreAction) => unknown;

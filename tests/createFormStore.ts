/*
 * Builds a Redux store in which the form reducers and form middleware really run, while the other
 * slices stay as a test gives them. A dispatched function is run with dispatch and getState; other
 * actions go through the middleware in turn, then a recorder, to the reducers. The recorder's
 * array is handed out on the store itself.
 */
import {
  applyMiddleware,
  combineReducers,
  legacy_createStore,
  type Middleware,
  type Store,
} from '@reduxjs/toolkit';
import { enhancedFormReducer } from '../src/forms/core/enhancedFormReducer';
import { formLayerMiddleware } from '../src/forms/core/formLayerMiddleware';
import { formReducer } from '../src/forms/core/formState';
import { asyncAction } from '../src/store/promiseActions';
import type { AppDispatch, RootState, StoreAction } from '../src/store/types';

export type FormStore = Omit<Store, 'dispatch' | 'getState'> & {
  dispatch: AppDispatch;
  getState: () => RootState;
  /** Every action that reached the reducers. */
  actions: StoreAction[];
};

/** The real form layer in a store that otherwise holds only what a test says. */
export const createFormStore = (slices: Partial<RootState> = {}): FormStore => {
  const actions: StoreAction[] = [];
  const thunks =
    ({ dispatch, getState }: Pick<FormStore, 'dispatch' | 'getState'>) =>
    (next: (action: unknown) => unknown) =>
    (action: unknown) =>
      typeof action === 'function' ? action(dispatch, getState) : next(action);
  const record = () => (next: (action: StoreAction) => unknown) => (action: StoreAction) => {
    actions.push(action);
    return next(action);
  };
  // A slice becomes a reducer that returns the same value whatever the action. The two form
  // reducers are set after these, so a slice given as form or enhancedForm has no effect.
  const fixed = Object.fromEntries(Object.entries(slices).map(([name, slice]) => [name, () => slice]));
  const reducer = combineReducers({
    ...fixed,
    form: formReducer,
    enhancedForm: enhancedFormReducer,
  } as never);
  // The order matters: record stands last, so it notes what the others let through, and not the
  // functions that thunks has run.
  const middleware = [thunks, asyncAction, formLayerMiddleware, record] as unknown as Middleware[];
  const store = legacy_createStore(reducer, applyMiddleware(...middleware)) as unknown as FormStore;
  return Object.assign(store, { actions });
};

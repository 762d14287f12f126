/*
 * Builds a store with buildStore around the real form reducers and form middleware, with the other
 * slices fixed at the values a test gives. A listener registered while the store is built collects
 * actions in an array, and that same array is attached to the store.
 */
import { enhancedFormReducer } from '@/forms/state/enhancedFormReducer';
import { formLayerMiddleware } from '@/forms/state/formLayerMiddleware';
import { formReducer } from '@/forms/state/formState';
import { type AppStore, buildStore } from '@/store/buildStore';
import { combineReducersNamed } from '@/store/combineReducersNamed';
import type { RootState, StoreAction } from '@/store/types';

/** A store with the form layer and fixed other slices, for tests; it tells which actions it has seen. */
export const createFormStore = (slices: Partial<RootState> = {}): AppStore & { actions: StoreAction[] } => {
  const actions: StoreAction[] = [];
  // These reducers ignore the action and return the given value. form and enhancedForm come after
  // them below, so values given for those two are replaced.
  const fixed = Object.entries(slices).map(([name, slice]) => [name, () => slice]);
  const reducer = combineReducersNamed<RootState>({
    ...Object.fromEntries(fixed),
    form: formReducer,
    enhancedForm: enhancedFormReducer,
  });
  const store = buildStore(
    { reducer, savedSlices: {}, formLayerMiddleware },
    () => undefined,
    (addListener) => addListener({}, (action) => actions.push(action)),
  );
  return Object.assign(store, { actions });
};

import { enhancedFormReducer } from '../src/forms/core/enhancedFormReducer';
import { formLayerMiddleware } from '../src/forms/core/formLayerMiddleware';
import { formReducer } from '../src/forms/core/formState';
import { type AppStore, buildStore } from '../src/store/buildStore';
import { combineReducersNamed } from '../src/store/combineReducersNamed';
import type { RootState, StoreAction } from '../src/store/types';

/** A store with the form layer and fixed other slices, for tests; it tells which actions it has seen. */
export const createFormStore = (slices: Partial<RootState> = {}): AppStore & { actions: StoreAction[] } => {
  const actions: StoreAction[] = [];
  const fixed = Object.entries(slices).map(([name, slice]) => [name, () => slice]);
  const reducer = combineReducersNamed<RootState>({
    ...Object.fromEntries(fixed),
    form: formReducer,
    enhancedForm: enhancedFormReducer,
  });
  const store = buildStore(
    { reducer, savedSlices: [], formLayerMiddleware },
    () => undefined,
    (addListener) => addListener({}, (action) => actions.push(action)),
  );
  return Object.assign(store, { actions });
};

import type { AppStore } from '@/store/buildStore';
import { buildStore } from '@/store/buildStore';
import { combineReducersNamed } from '@/store/combineReducersNamed';
import type { ListenerRegistrar } from '@/store/listeners';
import type { Savings } from '@/store/savedSlices';
import type { RootState, StoreMiddleware } from '@/store/types';

const passOn: StoreMiddleware = () => (next) => (action) => next(action);

/** A store of a few slices, for tests; ready once its saved slices are back. */
export const createTestStore = async (
  reducers: Partial<Parameters<typeof combineReducersNamed<RootState>>[0]>,
  savedSlices: Savings = {},
  registrars: ListenerRegistrar[] = [],
): Promise<AppStore> => {
  const reducer = combineReducersNamed<RootState>(reducers as never);
  return new Promise((resolve) => {
    const store: AppStore = buildStore(
      { reducer, savedSlices, formLayerMiddleware: passOn },
      () => resolve(store),
      registrars,
    );
  });
};

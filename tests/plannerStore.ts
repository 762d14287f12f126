import { plannerNativeReducer } from '../src/planner/plannerNativeSlice';
import { plannerReducer } from '../src/planner/plannerSlice';
import { collectionsReducer } from '../src/store/collections/collectionsReducer';
import { entitiesReducer } from '../src/store/entities/entitiesReducer';
import { asyncReducer } from '../src/store/slices/async';
import { networkReducer } from '../src/store/slices/network';
import { viewReducer } from '../src/store/view/view';
import { createTestStore } from './testStore';

/** What the planner needs of the store, with the member "m1" signed in. */
export const createPlannerStore = () =>
  createTestStore({
    async: asyncReducer,
    authentication: () => ({ accessToken: null, userInfo: { sub: 'm1' } }),
    collections: collectionsReducer,
    entities: entitiesReducer,
    network: networkReducer,
    planner: plannerReducer,
    plannerNative: plannerNativeReducer,
    view: viewReducer,
  });

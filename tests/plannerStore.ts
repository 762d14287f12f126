/*
 * Builds a test store from the app's real reducers for the planner and the data it draws on, so
 * that dispatched actions change these slices as they do in the app. Only authentication is made
 * up.
 */
import { viewReducer } from '@/app/store';
import { plannerNativeReducer } from '@/common/diary/plannerNativeSlice';
import { plannerReducer } from '@/common/diary/plannerSlice';
import { collectionsReducer } from '@/store/collections/collectionsReducer';
import { entitiesReducer } from '@/store/entities/entitiesReducer';
import { asyncReducer } from '@/store/slices/async';
import { networkReducer } from '@/store/slices/network';
import { createTestStore } from './testStore';

/** What the planner needs of the store, with the member "m1" signed in. */
export const createPlannerStore = () =>
  createTestStore({
    async: asyncReducer,
    // No action changes this: the member stays "m1", without an access token. The object is built
    // anew at each call, so compare its contents and not its identity.
    authentication: () => ({ accessToken: null, userInfo: { sub: 'm1' } }),
    collections: collectionsReducer,
    entities: entitiesReducer,
    network: networkReducer,
    planner: plannerReducer,
    plannerNative: plannerNativeReducer,
    view: viewReducer,
  });

import type { CollectionsState } from './collections/collectionsReducer';
import type { EntitiesState } from './entities/entitiesReducer';
import type { AsyncState } from './slices/async';
import type { ConfigState } from './slices/config';
import type { ErrorEntry } from './slices/error';
import type { InitState } from './slices/init';
import type { NetworkState } from './slices/network';
import type { NonSerializableState } from './slices/nonSerializable';
import type { PageLocation, RoutingState } from './slices/routeHistory';
import type { ViewState } from './view/view';

/**
 * All shared state, by slice. Every later room adds its own with `declare module './rootState'`;
 * which slices outlive the run is told where the store is put together.
 */
export interface RootState {
  config: ConfigState;
  async: AsyncState;
  init: InitState;
  collections: CollectionsState;
  nonSerializable: NonSerializableState;
  entities: EntitiesState;
  error: ErrorEntry[];
  view: ViewState;
  routing: RoutingState;
  routeHistory: PageLocation[];
  network: NetworkState;
}

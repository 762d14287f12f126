import { type Handled, handleActionsAsync } from '../handleActionsAsync';
import type { RootState } from '../types';

export const CONNECTION_CHANGE = 'networkActions/CONNECTION_CHANGE';

export type NetworkState = { isConnected: boolean };

export const connectionChange = (payload: NetworkState) => ({ type: CONNECTION_CHANGE, payload });

export const networkReducer = handleActionsAsync<NetworkState>(
  {
    [CONNECTION_CHANGE]: (_state, { payload }: Handled<NetworkState>) => ({
      isConnected: payload.isConnected,
    }),
  },
  { isConnected: true },
);

/** For containers: the same record while the slice is the same. */
export const isConnectedSelector = (state: Pick<RootState, 'network'>): NetworkState => state.network;

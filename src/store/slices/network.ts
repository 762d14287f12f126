import * as v from 'valibot';
import { creatorOf } from '../actions';
import { handleActionsAsync } from '../handleActionsAsync';
import { savedAs } from '../savedSlices';
import type { RootState } from '../types';

export const CONNECTION_CHANGE = 'networkActions/CONNECTION_CHANGE';

const stateShape = v.object({ isConnected: v.boolean() });
export type NetworkState = v.InferOutput<typeof stateShape>;
export const savedNetwork = savedAs(1, stateShape);

declare module '../actions' {
  interface Payloads {
    [CONNECTION_CHANGE]: NetworkState;
  }
}

export const connectionChange = creatorOf(CONNECTION_CHANGE);

export const networkReducer = handleActionsAsync<NetworkState>(
  {
    [CONNECTION_CHANGE]: (_state, { payload }) => ({
      isConnected: payload.isConnected,
    }),
  },
  { isConnected: true },
);

/** For containers: the same record while the slice is the same. */
export const isConnectedSelector = (state: Pick<RootState, 'network'>): NetworkState => state.network;

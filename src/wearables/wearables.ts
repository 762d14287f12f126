import { handleActionsAsync } from '@/store/handleActionsAsync';
import type { WearableDevice } from './records';

export const SET_WEARABLE_DETAILS = 'wearableActions/SET_WEARABLE_DETAILS';
export const SET_WEARABLE_ANNOUNCEMENT = 'wearableActions/SET_WEARABLE_ANNOUNCEMENT';

type WearablesState = { connectedDevice: WearableDevice | null; dismissedAnnouncement?: boolean };

declare module '@/store/actions' {
  interface Payloads {
    [SET_WEARABLE_DETAILS]: WearableDevice | null;
    [SET_WEARABLE_ANNOUNCEMENT]: Partial<WearablesState>;
  }
}

declare module '@/store/rootState' {
  interface RootState {
    wearables: WearablesState;
  }
}

export const wearablesReducer = handleActionsAsync<WearablesState>(
  {
    [SET_WEARABLE_DETAILS]: (state, { payload }) => ({
      ...state,
      connectedDevice: payload,
    }),
    [SET_WEARABLE_ANNOUNCEMENT]: (state, { payload }) => ({
      ...state,
      ...payload,
    }),
  },
  { connectedDevice: null },
);

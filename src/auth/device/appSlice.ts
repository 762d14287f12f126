/*
 * Keeps what the app knows of its push registration, its version and the member's account type
 * under `app` in the store. The module declarations add the payload of each action and the `app`
 * branch to the shared store types, so dispatches and selectors elsewhere are checked against
 * them. Each handler copies the state and replaces only its own fields.
 */
import { createStructuredSelector } from 'reselect';
import { handleActionsAsync } from '@/store/handleActionsAsync';
import type { RootState } from '@/store/types';

export const REGISTER_DEVICE_ID = 'appActions/REGISTER_DEVICE_ID';
export const REGISTER_UPDATE = 'appActions/REGISTER_UPDATE';
export const GET_UPDATE_VERSION = 'appActions/GET_UPDATE_VERSION';
export const UPDATE_ACCOUNT_TYPE = 'appActions/UPDATE_ACCOUNT_STATE';

type AppState = {
  /** Id that the message service gave this phone's push registration. */
  deviceId: string | null;
  /**
   * The token that deviceId was registered with. The phone is registered again when the current
   * token differs from it.
   */
  pushToken?: string;
  /** Member type seen in this run: "group", "online" or "public". */
  accountType: string | null;
  version: string | null;
  updateAvailable?: boolean;
  updateRequired?: boolean;
};

declare module '@/store/actions' {
  interface Payloads {
    [REGISTER_DEVICE_ID]: Pick<AppState, 'deviceId' | 'pushToken'>;
    [REGISTER_UPDATE]: Pick<AppState, 'updateAvailable' | 'updateRequired'>;
    [GET_UPDATE_VERSION]: string;
    [UPDATE_ACCOUNT_TYPE]: string | null;
  }
}

declare module '@/store/rootState' {
  interface RootState {
    app: AppState;
  }
}

const initialState: AppState = {
  deviceId: null,
  accountType: null,
  version: null,
  updateAvailable: false,
  updateRequired: false,
};

export const appReducer = handleActionsAsync<AppState>(
  {
    // Id and token change in one action, so they describe the same registration.
    [REGISTER_DEVICE_ID]: (state, { payload }) => ({
      ...state,
      deviceId: payload.deviceId,
      pushToken: payload.pushToken,
    }),
    // Both flags are copied: a payload with only updateAvailable sets updateRequired to undefined.
    [REGISTER_UPDATE]: (state, { payload }) => ({
      ...state,
      updateAvailable: payload.updateAvailable,
      updateRequired: payload.updateRequired,
    }),
    [GET_UPDATE_VERSION]: (state, { payload }) => ({ ...state, version: payload }),
    [UPDATE_ACCOUNT_TYPE]: (state, { payload }) => ({ ...state, accountType: payload }),
  },
  initialState,
);

export const updatesSelector = createStructuredSelector({
  updateAvailable: ({ app }: RootState) => app.updateAvailable,
  updateRequired: ({ app }: RootState) => app.updateRequired,
});

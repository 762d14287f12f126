import { type Handled, handleActionsAsync } from '../handleActionsAsync';

export const REGISTER_DEVICE_ID = 'appActions/REGISTER_DEVICE_ID';
export const REGISTER_UPDATE = 'appActions/REGISTER_UPDATE';
export const GET_UPDATE_VERSION = 'appActions/GET_UPDATE_VERSION';
export const UPDATE_ACCOUNT_TYPE = 'appActions/UPDATE_ACCOUNT_STATE';

export type AppState = {
  /** Id that the message service gave this phone's push registration. */
  deviceId: string | null;
  pushToken?: string;
  /** Member type seen in this run: "group", "online" or "public". */
  accountType: string | null;
  version: string | null;
  updateAvailable?: boolean;
  updateRequired?: boolean;
};

const initialState: AppState = {
  deviceId: null,
  accountType: null,
  version: null,
  updateAvailable: false,
  updateRequired: false,
};

export const appReducer = handleActionsAsync<AppState>(
  {
    [REGISTER_DEVICE_ID]: (state, { payload }: Handled<Pick<AppState, 'deviceId' | 'pushToken'>>) => ({
      ...state,
      deviceId: payload.deviceId,
      pushToken: payload.pushToken,
    }),
    [REGISTER_UPDATE]: (
      state,
      { payload }: Handled<Pick<AppState, 'updateAvailable' | 'updateRequired'>>,
    ) => ({
      ...state,
      updateAvailable: payload.updateAvailable,
      updateRequired: payload.updateRequired,
    }),
    [GET_UPDATE_VERSION]: (state, { payload }: Handled<string>) => ({ ...state, version: payload }),
    [UPDATE_ACCOUNT_TYPE]: (state, { payload }: Handled<string>) => ({ ...state, accountType: payload }),
  },
  initialState,
);

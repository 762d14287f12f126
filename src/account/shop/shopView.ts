import { createAction, creatorOf } from '@/store/actions';
import { handleActionsAsync } from '@/store/handleActionsAsync';
import type { CrispaAllowance } from './records';

const UPDATE_DELIVERY_ADDRESS = 'shopActions/UPDATE_DELIVERY_ADDRESS';
const SET_CURRENT_DELIVERY_REGION = 'shopActions/SET_CURRENT_DELIVERY_REGION';
const ADD_USER_CRISPA_LIMITS = 'shopActions/ADD_USER_CRISPA_LIMITS';

type ShopView = { currentDeliveryRegion?: number; regionUpdated: boolean; crispaAllowance?: CrispaAllowance };

declare module '@/store/actions' {
  interface Payloads {
    [UPDATE_DELIVERY_ADDRESS]: { regionUpdated: boolean };
    [SET_CURRENT_DELIVERY_REGION]: number;
    [ADD_USER_CRISPA_LIMITS]: CrispaAllowance;
  }
}

declare module '@/store/view/view' {
  interface ViewPages {
    shop: ShopView;
  }
}

export const deliveryRegionUpdated = (regionUpdated: boolean) =>
  createAction(UPDATE_DELIVERY_ADDRESS, { regionUpdated });
export const setCurrentDeliveryRegion = creatorOf(SET_CURRENT_DELIVERY_REGION);
export const addUserCrispaLimits = creatorOf(ADD_USER_CRISPA_LIMITS);

export const shopReducer = handleActionsAsync<ShopView>(
  {
    [UPDATE_DELIVERY_ADDRESS]: (state, { payload }) => ({ ...state, ...payload }),
    [SET_CURRENT_DELIVERY_REGION]: (state, { payload }) => ({ ...state, currentDeliveryRegion: payload }),
    [ADD_USER_CRISPA_LIMITS]: (state, { payload }) => ({ ...state, crispaAllowance: payload }),
  },
  { regionUpdated: false },
);

import { fieldHandlers, handleActionsAsync } from '@/store/handleActionsAsync';
import type { NutritionalInfo, ZetsEstimate } from './records';

const ADD_ZETS_ESTIMATOR_PRODUCT = 'zetsEstimatorActions/ADD_ZETS_ESTIMATOR_PRODUCT';
export const ADD_ZETS_ESTIMATOR_NUTRITIONAL_INFO = 'zetsEstimatorActions/ADD_ZETS_ESTIMATOR_NUTRITIONAL_INFO';
export const ADD_ZETS_ESTIMATE = 'zetsEstimatorActions/ADD_ZETS_ESTIMATE';
const SET_DAILY_ZETS_ESTIMATE_REQUESTS_DATA = 'zetsEstimatorActions/SET_DAILY_ZETS_ESTIMATE_REQUESTS_DATA';
const UPDATE_PRODUCT_NAME = 'plannerSearchActions/UPDATE_PRODUCT_NAME';

type ZetsEstimatorState = {
  zetsEstimatorProduct: { productName?: string; [field: string]: unknown } | null;
  nutritionalInfo: NutritionalInfo | null;
  zetsEstimate: ZetsEstimate | null;
  dailyZetsRequestsData: {
    firstRequestInDayDate: Date | string;
    requestsCount: number;
    dailyLimitReached: boolean;
  };
};

declare module '@/store/actions' {
  interface Payloads {
    [ADD_ZETS_ESTIMATOR_PRODUCT]: ZetsEstimatorState['zetsEstimatorProduct'];
    [ADD_ZETS_ESTIMATOR_NUTRITIONAL_INFO]: NutritionalInfo;
    [ADD_ZETS_ESTIMATE]: ZetsEstimate;
    [SET_DAILY_ZETS_ESTIMATE_REQUESTS_DATA]: ZetsEstimatorState['dailyZetsRequestsData'];
    [UPDATE_PRODUCT_NAME]: string;
  }
}

declare module '@/store/view/view' {
  interface ViewPages {
    zetsEstimator: ZetsEstimatorState;
  }
}

const { set } = fieldHandlers<ZetsEstimatorState>();

export const zetsEstimatorReducer = handleActionsAsync<ZetsEstimatorState>(
  {
    [ADD_ZETS_ESTIMATOR_PRODUCT]: set('zetsEstimatorProduct'),
    [ADD_ZETS_ESTIMATOR_NUTRITIONAL_INFO]: set('nutritionalInfo'),
    [ADD_ZETS_ESTIMATE]: set('zetsEstimate'),
    [SET_DAILY_ZETS_ESTIMATE_REQUESTS_DATA]: set('dailyZetsRequestsData'),
    [UPDATE_PRODUCT_NAME]: (state, { payload }) => ({
      ...state,
      zetsEstimatorProduct: { ...state.zetsEstimatorProduct, productName: payload },
    }),
  },
  {
    zetsEstimatorProduct: null,
    nutritionalInfo: null,
    zetsEstimate: null,
    dailyZetsRequestsData: { firstRequestInDayDate: new Date(), requestsCount: 0, dailyLimitReached: false },
  },
);

import { createSelector } from 'reselect';
import { apiGetCollection } from '@/gateway/apiGetCollection';
import { gatewayIds } from '@/gateway/gatewayIds';
import { apiGet } from '@/gateway/requests';
import { creatorOf } from '@/store/actions';
import { collectionIds } from '@/store/collections/collectionIds';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk, RootState } from '@/store/types';
import type { NutritionalInfo, ZerofoodOption, ZetsEstimate } from './records';
import { ADD_ZETS_ESTIMATE, ADD_ZETS_ESTIMATOR_NUTRITIONAL_INFO } from './zetsEstimatorSlice';

const GET_ALLOWANCES = 'zetsEstimatorActions/GET_ALLOWANCES';
const GET_ZETS_ESTIMATE = 'zetsEstimatorActions/GET_ZETS_ESTIMATE';

const FOOD = gatewayIds.GATEWAY_FOOD_AUTH;

export const addZetsEstimate = creatorOf(ADD_ZETS_ESTIMATE);
export const addZetsEstimatorNutritionalInfo = creatorOf(ADD_ZETS_ESTIMATOR_NUTRITIONAL_INFO);

export const getZerofoodAllowance = () =>
  apiGetCollection(
    GET_ALLOWANCES,
    FOOD,
    '/ZetsEstimator/Allowances',
    collectionIds.ZEROFOOD_ALLOWANCE,
    {},
    { entityType: entityTypes.ALLOWANCE, caching: false },
  );

/** Resolves with the estimate for this very query; the store keeps whichever came last. */
export const getZetsEstimate =
  (query: NutritionalInfo): AppThunk<Promise<ZetsEstimate>> =>
  async (dispatch) => {
    const { data } = await dispatch(
      apiGet<{ data: ZetsEstimate }>(GET_ZETS_ESTIMATE, FOOD, '/ZetsEstimator/Estimate', query),
    );
    dispatch(addZetsEstimate(data));
    return data;
  };

export const noZerofood: ZerofoodOption = { title: 'No Zerofood', value: 0 };

const compareTitles = (a: ZerofoodOption, b: ZerofoodOption) =>
  Number(a.title > b.title) - Number(a.title < b.title);

/** Nothing until the service has told of any. */
export const zerofoodAllowanceOptionsSelector = createSelector(
  [({ entities }: Pick<RootState, 'entities'>) => entities.zerofoodAllowance],
  (allowances): ZerofoodOption[] | undefined => {
    if (!allowances) return undefined;
    const options = Object.values(allowances).map(
      ({ id, description }) => ({ title: description, value: id }) as ZerofoodOption,
    );
    return [noZerofood, ...options.sort(compareTitles)];
  },
);

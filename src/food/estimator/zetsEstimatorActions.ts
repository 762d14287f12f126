import { createSelector } from 'reselect';
import { apiGetCollection } from '@/gateway/apiGetCollection';
import { gatewayIds } from '@/gateway/gatewayIds';
import { apiGet } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { creatorOf } from '@/store/actions';
import { collectionIds } from '@/store/collections/collectionIds';
import { recordsOf } from '@/store/entities/entitiesReducer';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk, RootState } from '@/store/types';
import {
  allowanceSchema,
  type NutritionalInfo,
  type ZerofoodOption,
  type ZetsEstimate,
  zetsEstimateSchema,
} from './records';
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
    { answer: s.page(s.feed(allowanceSchema)), entityType: entityTypes.ALLOWANCE, caching: false },
  );

/** Resolves with the estimate for this very query; the store keeps whichever came last. */
export const getZetsEstimate =
  (query: NutritionalInfo): AppThunk<Promise<ZetsEstimate>> =>
  async (dispatch) => {
    const { data } = await dispatch(
      apiGet(GET_ZETS_ESTIMATE, FOOD, '/ZetsEstimator/Estimate', query, {
        answer: s.wrapped(zetsEstimateSchema),
      }),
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
    const options = recordsOf(allowances).map(({ id, description }) => ({ title: description, value: id }));
    return [noZerofood, ...options.sort(compareTitles)];
  },
);

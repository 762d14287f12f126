import { requireOwnId } from '@/auth/account/requireOwnId';
import { correctId, getOffset } from '@/common/search/listQueries';
import { apiGetCollection, type CollectionFetchResult } from '@/gateway/apiGetCollection';
import { gatewayIds } from '@/gateway/gatewayIds';
import * as s from '@/gateway/schema';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import {
  foodCustomResultsCollectionId,
  foodRecentResultsCollectionId,
} from '@/store/collections/collectionIds';
import { collectionViewIds } from '@/store/collections/collectionViewIds';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';
import { type FoodListQuery, withProductDetails } from './foodListQueries';
import {
  type CustomFoodRow,
  customFoodSchema,
  type FoodRecord,
  listedFoodSchema,
  VittaraCategory,
} from './records';

export const GET_RECENT_FOOD = 'appFoodActions/GET_RECENT_FOOD';
export const GET_CUSTOM_FOOD = 'plannerFoodActions/GET_CUSTOM_FOOD';

const FOOD = gatewayIds.GATEWAY_FOOD_AUTH;
const { RECENT_FOOD, CUSTOM_FOOD } = entityTypes;

export const getRecentFoods =
  (
    params: FoodListQuery,
    loadMore = false,
    force = false,
  ): AppThunk<Promise<CollectionFetchResult<'recentFood', unknown>>> =>
  (dispatch, getState) => {
    const path = `/members/${requireOwnId(getState)}/plannedfoods/recent`;
    const collectionId = foodRecentResultsCollectionId({ ...params });
    const page = { limit: params.limit, offset: getOffset(params, loadMore) };
    return dispatch(
      apiGetCollection(GET_RECENT_FOOD, FOOD, path, collectionId, page, {
        answer: s.page(s.feed(listedFoodSchema)),
        entityType: RECENT_FOOD,
        getId: (item) => correctId('foods', item.portionId),
        transformEntity: withProductDetails,
        caching: force ? false : undefined,
        updatePaginationView: { target: collectionViewIds.PLANNER_FOODS_RECENT, extend: true },
      }),
    );
  };

/** A member's own food, from the service's answer to the record that is kept. */
export const asCustomFood = ({ name, id, ...food }: CustomFoodRow & { id: string }): FoodRecord => {
  const category = Number(food.vittaraCategory);
  return {
    ...food,
    displayName: name,
    customFoodId: id,
    portionId: 0,
    isBonavitA: category === VittaraCategory.BONAVIT_A,
    isBonavitB: category === VittaraCategory.BONAVIT_B,
    isBonavitC: category === VittaraCategory.BONAVIT_C,
  };
};

export const getCustomFoods =
  (
    params: FoodListQuery,
    loadMore = false,
    force = false,
  ): AppThunk<Promise<CollectionFetchResult<'customFood', unknown> | undefined>> =>
  async (dispatch, getState) => {
    const path = `/members/${requireOwnId(getState)}/custom-foods`;
    const page = { limit: params.limit, offset: getOffset(params, loadMore) };
    try {
      return await dispatch(
        apiGetCollection(GET_CUSTOM_FOOD, FOOD, path, foodCustomResultsCollectionId(params), page, {
          requestData: { sort: params.sort },
          answer: s.page(s.feed(s.record({ ...customFoodSchema.entries, id: s.text }))),
          entityType: CUSTOM_FOOD,
          transformEntity: asCustomFood,
          caching: force ? false : undefined,
          updatePaginationView: { target: collectionViewIds.PLANNER_FOODS_CUSTOM, extend: true },
        }),
      );
    } catch (errorObject) {
      captureErrorReport({ errorMessage: 'Error with getCustomFoods', errorObject });
      return undefined;
    }
  };

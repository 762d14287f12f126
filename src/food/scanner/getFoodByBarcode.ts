import { GET_SEARCH_FOOD } from '@/common/diary/foodSearchActions';
import { type FoodRecord, foundFoodSchema } from '@/common/diary/records';
import { correctId } from '@/common/search/listQueries';
import { apiGetCollection } from '@/gateway/apiGetCollection';
import { gatewayIds } from '@/gateway/gatewayIds';
import * as s from '@/gateway/schema';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { foodPlannerResultsCollectionId } from '@/store/collections/collectionIds';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';

/** The codes that were read, as a JSON list. */
export type BarcodeRequest = { barcodes: string };

/** Never rejects: a lookup that failed has found nothing. */
export const getFoodByBarcode =
  (request: BarcodeRequest): AppThunk<Promise<FoodRecord[]>> =>
  async (dispatch) => {
    try {
      const { result, fromCache } = await dispatch(
        apiGetCollection(
          GET_SEARCH_FOOD,
          gatewayIds.GATEWAY_FOOD_AUTH,
          '/search/food',
          foodPlannerResultsCollectionId({}),
          {},
          {
            answer: s.page(s.feed(foundFoodSchema)),
            requestData: request,
            entityType: entityTypes.FOOD_PLANNER,
            getId: ({ portionId }) => correctId('foods', portionId),
            // All lookups share one list, which would answer the next barcode with the last one's food.
            caching: false,
          },
        ),
      );
      return fromCache ? [] : result.data;
    } catch (errorObject) {
      captureErrorReport({ errorMessage: 'Error to request foods', errorObject });
      return [];
    }
  };

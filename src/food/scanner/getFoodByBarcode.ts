import { GET_SEARCH_FOOD } from '@/common/diary/foodSearchActions';
import { correctId } from '@/common/search/listQueries';
import { apiGetCollection } from '@/gateway/apiGetCollection';
import { gatewayIds } from '@/gateway/gatewayIds';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { foodPlannerResultsCollectionId } from '@/store/collections/collectionIds';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';
import type { FoodRecord } from '../foodRecord';

/** The codes that were read, as a JSON list. */
export type BarcodeRequest = { barcodes: string };

/** Never rejects: a lookup that failed has found nothing. */
export const getFoodByBarcode =
  (request: BarcodeRequest): AppThunk<Promise<FoodRecord[]>> =>
  async (dispatch) => {
    try {
      const { result } = await dispatch(
        apiGetCollection<FoodRecord>(
          GET_SEARCH_FOOD,
          gatewayIds.GATEWAY_FOOD_AUTH,
          '/search/food',
          foodPlannerResultsCollectionId({}),
          {},
          {
            requestData: request,
            entityType: entityTypes.FOOD_PLANNER,
            getId: ({ portionId }) => correctId('foods', portionId as string),
            // All lookups share one list, which would answer the next barcode with the last one's food.
            caching: false,
          },
        ),
      );
      return result.data ?? [];
    } catch (errorObject) {
      captureErrorReport({ errorMessage: 'Error to request foods', errorObject });
      return [];
    }
  };

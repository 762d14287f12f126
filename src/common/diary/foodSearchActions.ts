import { requireOwnId } from '@/auth/account/requireOwnId';
import { correctId, Filters, getOffset } from '@/common/search/listQueries';
import { apiGetCollection, type CollectionAnswer } from '@/gateway/apiGetCollection';
import { gatewayIds } from '@/gateway/gatewayIds';
import * as s from '@/gateway/schema';
import { creatorOf } from '@/store/actions';
import {
  foodBookmarkResultsCollectionId,
  foodSearchResultsCollectionId,
} from '@/store/collections/collectionIds';
import { collectionViewIds } from '@/store/collections/collectionViewIds';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk, StoreAction } from '@/store/types';
import { type FoodListQuery, withProductDetails } from './foodListQueries';
import { plannerTypes, searchExplanationSchema } from './plannerSlice';
import { debug, type FoodRecord, foundFoodSchema, listedFoodSchema } from './records';

export const GET_SEARCH_FOOD = 'plannerActions/GET_SEARCH_FOOD';
/** The list of bookmarked foods; its twin in `foodBookmarkActions` asks for one food's bookmark. */
export const GET_BOOKMARK_FOOD = 'plannerActions/GET_BOOKMARK_FOOD';

declare module '@/store/actions' {
  interface Payloads {
    [GET_SEARCH_FOOD]: Promise<CollectionAnswer<FoodRecord>>;
  }
}

export type FoodSearchExplanation = s.Infer<typeof searchExplanationSchema>;

export const foodSeachResultExplanation = creatorOf(plannerTypes.FOOD_SEACH_RESULT_EXPLANATION);

const DEFAULT_LIMIT = 12;

const bookmarkedFoodSchema = s.map(listedFoodSchema, (row) => ({
  portionId: row.portionId,
  ...withProductDetails(row),
}));

/** Foods found by text, or the member's bookmarked ones. Never rejects. */
export const getFoods =
  (
    params: FoodListQuery,
    loadMore = false,
    force = false,
  ): AppThunk<Promise<StoreAction | null | undefined>> =>
  async (dispatch, getState) => {
    const limit = params.limit ?? DEFAULT_LIMIT;
    const offset = getOffset(params, loadMore);
    const keywords = params.query;
    const isBookmarks = params.filters === Filters.BOOKMARKED;
    const list = isBookmarks
      ? {
          type: GET_BOOKMARK_FOOD,
          path: `/members/${requireOwnId(getState)}/favourites/all`,
          requestData: { ...params, keywords, sort: 'DisplayName' },
          idOf: foodBookmarkResultsCollectionId,
          view: collectionViewIds.PLANNER_FOODS_BOOKMARK,
          entityType: entityTypes.BOOKMARK_FOOD,
          row: bookmarkedFoodSchema,
        }
      : {
          type: GET_SEARCH_FOOD,
          path: '/search/food',
          requestData: { ...params, keywords },
          idOf: foodSearchResultsCollectionId,
          view: collectionViewIds.PLANNER_FOODS_SEARCH,
          entityType: entityTypes.SEARCH_FOOD,
          row: foundFoodSchema,
        };
    try {
      const { result, fromCache } = await dispatch(
        apiGetCollection(
          list.type,
          gatewayIds.GATEWAY_FOOD_AUTH,
          list.path,
          list.idOf(list.requestData),
          { limit, offset },
          {
            requestData: list.requestData,
            answer: s.page(s.feed<FoodRecord>(list.row), { explanation: searchExplanationSchema }),
            entityType: list.entityType,
            getId: (food) => correctId('foods', food.portionId),
            caching: force ? false : undefined,
            updatePaginationView: { target: list.view, extend: true },
          },
        ),
      );
      const explanation = fromCache ? undefined : result.explanation;
      return explanation ? dispatch(foodSeachResultExplanation(explanation)) : null;
    } catch (error) {
      debug((error as Error).message || 'Error to request foods');
      return undefined;
    }
  };

import { requireOwnId } from '@/auth/account/requireOwnId';
import { correctId } from '@/common/search/listQueries';
import { statusOf } from '@/gateway/GatewayError';
import { gatewayIds } from '@/gateway/gatewayIds';
import { accepting, apiDelete, apiGet, apiPost } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { collectionRemoveRefs } from '@/store/collections/collectionActions';
import { foodBookmarkResultsCollectionId } from '@/store/collections/collectionIds';
import type { AppThunk } from '@/store/types';
import { bookmarkedFoodsQuery } from './foodListQueries';
import { getFoods } from './foodSearchActions';
import type { FoodFields } from './records';

/** One food's bookmark; its twin in `foodSearchActions` is the list of them. */
export const GET_BOOKMARK_FOOD = 'plannerFoodActions/GET_BOOKMARK_FOOD';
export const ADD_BOOKMARK_FOOD = 'plannerFoodActions/ADD_BOOKMARK_FOOD';
export const REMOVE_BOOKMARK_FOOD = 'plannerFoodActions/REMOVE_BOOKMARK_FOOD';

const FOOD = gatewayIds.GATEWAY_FOOD_AUTH;
const bookmarkSchema = s.record({ id: s.id });

export const BookmarkResult = {
  ADD_BOOKMARK_FAILED: 0,
  ADD_BOOKMARK_SUCCESS: 1,
  REMOVE_BOOKMARK_FAILED: 2,
  REMOVE_BOOKMARK_SUCCESS: 3,
} as const;
type BookmarkOutcome = {
  status: (typeof BookmarkResult)[keyof typeof BookmarkResult];
  id?: string | number;
};

/** The id of the food's bookmark, or null. */
export const getBookmarkFood =
  ({ portionId }: FoodFields): AppThunk<Promise<string | number | null>> =>
  async (dispatch, getState) => {
    try {
      const path = `/members/${requireOwnId(getState)}/favourites`;
      const { id } = await dispatch(
        apiGet(GET_BOOKMARK_FOOD, FOOD, path, { portionId }, { answer: bookmarkSchema }),
      );
      return id;
    } catch (errorObject) {
      if (statusOf(errorObject) !== 404) {
        captureErrorReport({ errorMessage: 'Error with getBookmarkFood', errorObject });
      }
      return null;
    }
  };

export const addBookmarkFood =
  (portionId: string | number): AppThunk<Promise<BookmarkOutcome>> =>
  async (dispatch, getState) => {
    try {
      const path = `/members/${requireOwnId(getState)}/favourites`;
      const { id } = await dispatch(
        apiPost(ADD_BOOKMARK_FOOD, FOOD, path, { portionId }, accepting(201, bookmarkSchema)),
      );
      dispatch(getFoods(bookmarkedFoodsQuery, false, true));
      return { status: BookmarkResult.ADD_BOOKMARK_SUCCESS, id };
    } catch (errorObject) {
      captureErrorReport({ errorMessage: 'Error with addBookmarkFood', errorObject });
      return { status: BookmarkResult.ADD_BOOKMARK_FAILED };
    }
  };

export const removeBookmarkFood =
  (favouriteId: string | number, portionId: string | number): AppThunk<Promise<BookmarkOutcome>> =>
  async (dispatch, getState) => {
    try {
      const path = `/members/${requireOwnId(getState)}/favourites/${favouriteId}`;
      await dispatch(apiDelete(REMOVE_BOOKMARK_FOOD, FOOD, path));
      const id = correctId('foods', portionId);
      dispatch(collectionRemoveRefs(foodBookmarkResultsCollectionId(bookmarkedFoodsQuery), [{ id }]));
      dispatch(getFoods(bookmarkedFoodsQuery, false, true));
      return { status: BookmarkResult.REMOVE_BOOKMARK_SUCCESS };
    } catch (errorObject) {
      captureErrorReport({ errorMessage: 'Error with removeBookmarkFood', errorObject });
      return { status: BookmarkResult.REMOVE_BOOKMARK_FAILED };
    }
  };

import { GET_RECENT_FOOD, getCustomFoods, getRecentFoods } from '@/common/diary/foodListActions';
import { bookmarkedFoodsQuery, customFoodsQuery, recentFoodsQuery } from '@/common/diary/foodListQueries';
import { getFoods } from '@/common/diary/foodSearchActions';
import { FOOD_TAB_IDS } from '@/common/diary/records';
import { DefaultLimitQuery } from '@/common/search/listQueries';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { collectionClearAll } from '@/store/collections/collectionActions';
import {
  foodBookmarkResultsCollectionId,
  foodCustomResultsCollectionId,
  foodRecentResultsCollectionId,
  foodSearchResultsCollectionId,
} from '@/store/collections/collectionIds';
import type { AppThunk } from '@/store/types';

/** A list that the screen shows: where it is held, and how a page is asked for. */
type FoodList = {
  collectionId: string;
  /** Resolves with whether the page came. Without `force` a page that is held isn't asked for again. */
  load: (isNextPage: boolean, force?: boolean) => AppThunk<Promise<boolean>>;
};

const recentFoods: FoodList = {
  collectionId: foodRecentResultsCollectionId(recentFoodsQuery),
  load: (isNextPage, force) => (dispatch) => {
    // Should they not come, the failure stands alone; until then the screen keeps them.
    if (!isNextPage) dispatch(collectionClearAll(recentFoods.collectionId));
    return dispatch(getRecentFoods(recentFoodsQuery, isNextPage, force)).then(
      () => true,
      (errorObject) => {
        captureErrorReport({ errorMessage: `Error with ${GET_RECENT_FOOD}`, errorObject });
        return false;
      },
    );
  },
};

const bookmarkedFoods: FoodList = {
  collectionId: foodBookmarkResultsCollectionId(bookmarkedFoodsQuery),
  load: (isNextPage, force) => async (dispatch) =>
    (await dispatch(getFoods(bookmarkedFoodsQuery, isNextPage, force))) !== undefined,
};

const customFoods: FoodList = {
  collectionId: foodCustomResultsCollectionId(customFoodsQuery),
  load: (isNextPage, force) => async (dispatch) =>
    (await dispatch(getCustomFoods(customFoodsQuery, isNextPage, force))) !== undefined,
};

const tabLists: Record<number, FoodList> = {
  [FOOD_TAB_IDS.RECENT]: recentFoods,
  [FOOD_TAB_IDS.BOOKMARK]: bookmarkedFoods,
  [FOOD_TAB_IDS.CUSTOM]: customFoods,
};

export const tabList = (tab: number): FoodList => tabLists[tab] ?? recentFoods;

export const searchList = (query: string): FoodList => {
  const params = { limit: DefaultLimitQuery.FOODS, query };
  return {
    collectionId: foodSearchResultsCollectionId(params),
    load: (isNextPage) => async (dispatch) => (await dispatch(getFoods(params, isNextPage))) !== undefined,
  };
};

import { requireOwnId } from '@/auth/account/requireOwnId';
import { apiGetCollection, type CollectionFetchResult } from '@/gateway/apiGetCollection';
import { gatewayIds } from '@/gateway/gatewayIds';
import { accepting, apiPatch } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { doneOrOverdue } from '@/platform/patience';
import { mealCategoryCollectionId } from '@/store/collections/collectionIds';
import { setEntity } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';
import { debug, mealCategorySchema } from './records';

const GET_USER_MEAL_CATEGORIES = 'plannerFoodSummaryActions/GET_USER_MEAL_CATEGORIES';
const UPDATE_MEAL_TYPES = 'profileActions/UPDATE_MEAL_TYPES';
const MEAL_CATEGORY_LIMIT = 12;

const FOOD = gatewayIds.GATEWAY_FOOD_AUTH;
const { MEAL_CATEGORY } = entityTypes;

export const getUserMealCategories =
  (limit = MEAL_CATEGORY_LIMIT): AppThunk<Promise<CollectionFetchResult<'mealCategory'>>> =>
  (dispatch, getState) => {
    const userId = requireOwnId(getState);
    return dispatch(
      apiGetCollection(
        GET_USER_MEAL_CATEGORIES,
        FOOD,
        `/mealcategories/${userId}`,
        mealCategoryCollectionId({ userId, limit }),
        { limit },
        { answer: s.bare(s.list(mealCategorySchema)), entityType: MEAL_CATEGORY },
      ),
    );
  };

/** Resolves with whether the service took the name. */
export const updateMealTypes =
  (mealCategoryId: number, name: string): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const path = `/mealcategories/memberId/${requireOwnId(getState)}`;
    try {
      await dispatch(apiPatch(UPDATE_MEAL_TYPES, FOOD, path, { mealCategoryId, name }, accepting(200)));
    } catch (error) {
      debug('Error Updating meal category', (error as Error).message);
      return false;
    }
    dispatch(setEntity(MEAL_CATEGORY, mealCategoryId, { name }, true));
    await doneOrOverdue(dispatch(getUserMealCategories()));
    return true;
  };

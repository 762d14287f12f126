import { requireOwnId } from '@/auth/account/requireOwnId';
import { gatewayIds } from '@/gateway/gatewayIds';
import { accepting, apiDelete, apiPost, apiPut } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { setEntity } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';
import { type CustomFoodRow, customFoodSchema } from './records';

export const CREATE_CUSTOM_FOOD = 'plannerFoodActions/CREATE_CUSTOM_FOOD';
export const EDIT_CUSTOM_FOOD = 'plannerFoodActions/EDIT_CUSTOM_FOOD';
export const DELETE_CUSTOM_FOOD = 'plannerFoodActions/DELETE_CUSTOM_FOOD';

const FOOD = gatewayIds.GATEWAY_FOOD_AUTH;

export type CustomFoodFields = {
  name: string;
  /** A category's name, or its code. */
  vittaraCategory: string | number;
  portionName: string | number;
  zets: string | number;
};

/** 409 says that the member has such a food already, which is as good as creating it. */
export const createCustomFood =
  (customFood: CustomFoodFields): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const memberId = requireOwnId(getState);
    const validateStatus = (status: number) => status === 201 || status === 409;
    return dispatch(
      apiPost(
        CREATE_CUSTOM_FOOD,
        FOOD,
        `/members/${memberId}/custom-foods`,
        { memberId, ...customFood },
        { validateStatus },
      ),
    );
  };

export const editCustomFood =
  (customFoodId: string, fields: CustomFoodFields): AppThunk<Promise<{ data: CustomFoodRow }>> =>
  (dispatch, getState) => {
    const path = `/members/${requireOwnId(getState)}/custom-foods/${customFoodId}`;
    return dispatch(
      apiPut(EDIT_CUSTOM_FOOD, FOOD, path, { ...fields }, accepting(201, s.wrapped(customFoodSchema))),
    );
  };

export const deleteCustomFood =
  (customFoodId: string): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const path = `/members/${requireOwnId(getState)}/custom-foods/${customFoodId}`;
    await dispatch(apiDelete(DELETE_CUSTOM_FOOD, FOOD, path, { id: customFoodId }));
    return dispatch(setEntity(entityTypes.CUSTOM_FOOD, customFoodId, null));
  };

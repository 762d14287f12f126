// No screen calls these: the shop opens in the browser.
import { requireOwnId } from '@/auth/account/requireOwnId';
import { GET_PRODUCT_DETAIL } from '@/content/productView';
import { apiGetCollection, collectionCachingNoPagination } from '@/gateway/apiGetCollection';
import { apiGetEntity } from '@/gateway/apiGetEntity';
import { gatewayIds } from '@/gateway/gatewayIds';
import { apiGet, apiPatch } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { debugLog } from '@/platform/reporting/debugLog';
import { productCollectionId } from '@/store/collections/collectionIds';
import { dedupeAsyncThunk } from '@/store/dedupeAsyncThunk';
import { getEntity } from '@/store/entities/entitiesReducer';
import { type EntityId, setEntity } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk, RootState } from '@/store/types';
import { crispaAllowanceSchema, productSchema, shoppingDetailsSchema } from './records';
import { addUserCrispaLimits } from './shopView';
import { CrispaLimits, NOTIFICATION_REQUESTED } from './tables';

const GET_PRODUCTS = 'shopActions/GET_PRODUCTS';
const GET_ORDER_LIMITS = 'shopActions/GET_ORDER_LIMITS';
const REQUEST_NOTIFICATION = 'shopActions/REQUEST_NOTIFICATION';
const GET_USER_CRISPA_LIMITS = 'shopActions/GET_USER_CRISPA_LIMITS';

const log = debugLog('shopActions');
const { GATEWAY_SHOP_AUTH } = gatewayIds;
const { PRODUCT } = entityTypes;
export const PRODUCT_LIMIT = 20;

export const productOf = (state: RootState, id: EntityId) => getEntity(state.entities, PRODUCT, id);

/** Never rejects. */
export const getProducts =
  (limit = PRODUCT_LIMIT, category?: number, regionCode?: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      await dispatch(
        apiGetCollection(
          GET_PRODUCTS,
          GATEWAY_SHOP_AUTH,
          '/products',
          productCollectionId({ limit, category, regionCode }),
          { limit },
          {
            answer: s.page(s.feed(productSchema)),
            entityType: PRODUCT,
            requestData: { category, regionCode },
            caching: collectionCachingNoPagination,
          },
        ),
      );
    } catch (error) {
      log('Unable to get products', error);
    }
  };

export const getProductDetail = dedupeAsyncThunk(
  (productId: EntityId, updateView = true) =>
    apiGetEntity(GET_PRODUCT_DETAIL, GATEWAY_SHOP_AUTH, `/products/${productId}`, PRODUCT, productId, {
      answer: s.wrapped(productSchema),
      updateEntityView: updateView ? 'view.components.productDetail.product' : null,
    }),
  true,
);

/** How many of each product the member may order; without ids, of all in that list. */
export const getUserShoppingDetails =
  (
    productIds?: EntityId[],
    force = false,
    limit = PRODUCT_LIMIT,
    category?: number,
    regionCode?: number,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const refs = getState().collections[productCollectionId({ limit, category, regionCode })]?.refs ?? [];
    const listed = refs.flatMap((ref) => (ref ? [ref.id] : []));
    const isKnown = (id: EntityId) =>
      listed.includes(id) && typeof productOf(getState(), id)?.personalOrderLimit === 'number';
    const ids = (productIds?.length ? productIds : listed).filter((id) => force || !isKnown(id));
    if (ids.length === 0) return;

    const query = { userId: requireOwnId(getState), productIds: ids.join(',') };
    const answer = s.record({}, { data: s.list(shoppingDetailsSchema) });
    const { data = [] } = await dispatch(
      apiGet(GET_ORDER_LIMITS, GATEWAY_SHOP_AUTH, '/user-shopping-details', query, { answer }),
    );
    for (const { productId, personalOrderLimit, states } of data) {
      const hasRequestedNotification = states === NOTIFICATION_REQUESTED;
      dispatch(setEntity(PRODUCT, productId, { personalOrderLimit, hasRequestedNotification }, true));
    }
  };

/** Asks to be told when the product is back in stock. Shows at once, and is taken back when refused. */
export const requestNotification =
  (productId: EntityId): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const wish = { productId, states: NOTIFICATION_REQUESTED, userId: requireOwnId(getState) };
    const show = (hasRequestedNotification: boolean) =>
      dispatch(setEntity(PRODUCT, productId, { hasRequestedNotification }, true));
    show(true);
    try {
      await dispatch(apiPatch(REQUEST_NOTIFICATION, GATEWAY_SHOP_AUTH, '/user-shopping-details', wish));
    } catch (error) {
      show(false);
      log('Unable to request notification: ', error);
    }
  };

/** Never rejects: without an answer the whole month's allowance counts. */
export const getUserCrispaLimits = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  try {
    const path = `/user-crispa-limits/${requireOwnId(getState)}`;
    const answer = s.wrapped(crispaAllowanceSchema);
    const { data } = await dispatch(
      apiGet(GET_USER_CRISPA_LIMITS, GATEWAY_SHOP_AUTH, path, null, { answer }),
    );
    dispatch(addUserCrispaLimits(data));
  } catch {
    dispatch(addUserCrispaLimits({ resetCountAtDateUTC: null, limit: CrispaLimits.MAXIMUM_AMOUNT }));
  }
};

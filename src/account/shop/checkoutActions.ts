// No screen calls these: the shop opens in the browser.
import { updateAccount } from '@/auth/account/accountActions';
import type { AccountRecord } from '@/auth/account/records';
import { requireOwnId } from '@/auth/account/requireOwnId';
import { changeField } from '@/forms/state/formState';
import { formNames } from '@/forms/tables/formNames';
import { apiGetCollection } from '@/gateway/apiGetCollection';
import { apiGetEntity } from '@/gateway/apiGetEntity';
import { gatewayIds } from '@/gateway/gatewayIds';
import { apiPost } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { collectionIds } from '@/store/collections/collectionIds';
import { getEntity } from '@/store/entities/entitiesReducer';
import type { EntityId } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk, RootState } from '@/store/types';
import { basketItemsSelector, emptyBasket, GET_BASKET_CONTENT } from './basketActions';
import { getProducts, PRODUCT_LIMIT, productOf } from './productActions';
import {
  basketIdOf,
  countryRegionSchema,
  creditCardSchema,
  type PurchaseDetail,
  purchaseSchema,
  type ShopBasketItem,
} from './records';
import { deliveryRegionUpdated, setCurrentDeliveryRegion } from './shopView';
import { DeliveryRegion } from './tables';

const GET_PURCHASE = 'shopActions/GET_PURCHASE';
const GET_CREDIT_CARD_DETAILS = 'shopActions/GET_CREDIT_CARD_DETAILS';
const GET_COUNTRY_REGIONS = 'shopActions/GET_COUNTRY_REGIONS';

const { GATEWAY_SHOP_AUTH, GATEWAY_PAYMENT_AUTH } = gatewayIds;

export const getCountryRegions = () =>
  apiGetCollection(
    GET_COUNTRY_REGIONS,
    GATEWAY_SHOP_AUTH,
    '/country-regions',
    collectionIds.COUNTRY_REGIONS,
    {},
    {
      answer: s.page(s.list(countryRegionSchema)),
      entityType: entityTypes.COUNTRY_REGION,
      getId: ({ countryCode }) => countryCode,
    },
  );

export const createCountryRegionSelector = (countryCode: string) => (state: RootState) =>
  getEntity(state.entities, entityTypes.COUNTRY_REGION, countryCode) ?? null;

type Address = AccountRecord & { updateProfile?: boolean };

/** Products and prices are those of a region, so an address in another one begins a new basket. */
export const updateDeliveryAddress =
  (previous: Address, next: Address, field: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const regionOf = ({ country = '' }: Address) =>
      createCountryRegionSelector(country)(getState())?.deliveryRegion ?? DeliveryRegion.OUTSIDE_EUROPE;
    const region = regionOf(next);
    dispatch(changeField(formNames.SHOP_CHECKOUT, field, { ...next }));
    if (region !== regionOf(previous)) {
      dispatch(emptyBasket());
      dispatch(deliveryRegionUpdated(true));
      void dispatch(getProducts(PRODUCT_LIMIT, undefined, region));
      dispatch(setCurrentDeliveryRegion(region));
    }
    const { updateProfile, ...address } = next;
    if (updateProfile) await dispatch(updateAccount(address));
  };

export const getCreditCardDetails =
  (status = 0, useForRecurring = true): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const userId = requireOwnId(getState);
    return dispatch(
      apiGetEntity(
        GET_CREDIT_CARD_DETAILS,
        GATEWAY_PAYMENT_AUTH,
        '/recurring-contracts',
        entityTypes.CREDIT_CARD,
        userId,
        {
          answer: s.wrapped(creditCardSchema),
          requestData: { userId, status, useForRecurring },
        },
      ),
    );
  };

/** Names the prices that the member has seen, so that the shop can refuse when they have changed. */
export const createPurchase =
  (purchaseDetail: PurchaseDetail, items: ShopBasketItem[]): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const priced = items.map(({ id: productId, quantity }) => {
      const price = productOf(getState(), productId)?.price;
      if (!price) throw new Error(`The price of product ${productId} is not known`);
      const { amount, currencyCode } = price;
      return {
        productId,
        itemPrice: amount,
        price: Math.round(amount * quantity * 100) / 100,
        currencyCode,
        quantity,
      };
    });
    const order = { purchaseDetail, basket: { items: priced } };
    const path = `/baskets/${basketIdOf(items)}/purchase`;
    return dispatch(apiPost(GET_BASKET_CONTENT, GATEWAY_SHOP_AUTH, path, order, { withCredentials: true }));
  };

export const createPurchaseShop =
  (purchaseDetail: PurchaseDetail): AppThunk<Promise<unknown>> =>
  (dispatch, getState) =>
    dispatch(createPurchase(purchaseDetail, basketItemsSelector(getState())));

export const getPurchase = (purchaseId: EntityId) =>
  apiGetEntity(
    GET_PURCHASE,
    GATEWAY_SHOP_AUTH,
    `/purchases/${purchaseId}`,
    entityTypes.PURCHASE,
    purchaseId,
    {
      answer: s.wrapped(purchaseSchema),
    },
  );

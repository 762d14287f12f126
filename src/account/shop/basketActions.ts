// No screen calls these: the shop opens in the browser.
import { clearValidation, type SubmitErrors, submitErrors } from '@/forms/state/enhancedFormActionTypes';
import { formValueSelector } from '@/forms/state/formSelectors';
import { changeField } from '@/forms/state/formState';
import { formNames } from '@/forms/tables/formNames';
import { refusalOf } from '@/gateway/GatewayError';
import { gatewayIds } from '@/gateway/gatewayIds';
import { apiGet } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import type { MessageKey } from '@/messages/catalogue';
import { debugLog } from '@/platform/reporting/debugLog';
import { setEntity } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk, RootState } from '@/store/types';
import { getProductDetail, getUserShoppingDetails, PRODUCT_LIMIT, productOf } from './productActions';
import { type Basket, basketIdOf, basketSchema, type ShopBasketItem } from './records';
import { ShopBasketFields } from './tables';

export const GET_BASKET_CONTENT = 'shopActions/GET_BASKET_CONTENT';

const log = debugLog('shopActions');
const form = formNames.SHOP_BASKET;
const { ITEMS } = ShopBasketFields;

const noItems: ShopBasketItem[] = [];

export const basketItemsSelector = (state: RootState) =>
  (formValueSelector(form, ITEMS)(state) as ShopBasketItem[] | undefined) ?? noItems;

export const emptyBasket = () => changeField(form, ITEMS, []);

const raise = (locale: MessageKey, generalErrorCode?: SubmitErrors['generalErrorCode']) =>
  submitErrors(form, { errors: {}, generalError: { locale }, generalErrorCode });

const takePrices =
  ({ items, shippingCost }: Basket): AppThunk =>
  (dispatch, getState) => {
    for (const { productId, itemPrice: amount, currencyCode, quantity } of items) {
      const known = productOf(getState(), productId)?.price;
      if (!known || known.amount === amount) continue;
      log(`product price outdated for product id ${productId}. Updating ${known.amount}=>${amount}`);
      dispatch(
        setEntity(entityTypes.PRODUCT, productId, { price: { amount, currencyCode }, quantity }, true),
      );
    }
    if (shippingCost) dispatch(setEntity(entityTypes.SHIPPING_COST, 0, shippingCost));
    else dispatch(raise('basket.errors.shipping', 'basketCannotGetShipping'));
  };

const cutToOrderLimits = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const ids = basketItemsSelector(getState()).map(({ id }) => id);
  const region = getState().view.pages.shop.currentDeliveryRegion;
  await dispatch(getUserShoppingDetails(ids, true, PRODUCT_LIMIT, undefined, region));
  for (const [index, { id, quantity }] of basketItemsSelector(getState()).entries()) {
    const limit = productOf(getState(), id)?.personalOrderLimit ?? quantity;
    if (quantity > limit) dispatch(changeField(form, `${ITEMS}[${index}].quantity`, limit));
  }
};

/** Has the shop price the basket. What is wrong ends up at the form; only a want of stock empties it. */
export const validateBasket = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const items = basketItemsSelector(getState());
  if (items.length === 0) return;
  dispatch(clearValidation(form));
  const fail = () => dispatch(raise('basket.errors.general'));

  try {
    await Promise.all(items.map(({ id }) => dispatch(getProductDetail(id, false))));
    const options = {
      withCredentials: true,
      answer: s.either(s.wrapped(basketSchema), s.bare(basketSchema)),
    };
    const path = `/baskets/${basketIdOf(items)}`;
    const { data } = await dispatch(
      apiGet(GET_BASKET_CONTENT, gatewayIds.GATEWAY_SHOP_AUTH, path, null, options),
    );
    dispatch(takePrices(data));
  } catch (error) {
    const code = refusalOf(error)?.code;
    if (code === 'out-of-stock') {
      dispatch(emptyBasket());
      dispatch(raise('basket.errors.outOfStock'));
    } else if (code === 'quantity-overflow') await dispatch(cutToOrderLimits()).catch(fail);
    else fail();
  }
};

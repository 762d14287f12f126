import { club, openAppAs, type Reply, settle } from '@tests/harness';
import { changeField } from '@/forms/state/formState';
import { basketItemsSelector, validateBasket } from './basketActions';
import {
  createPurchaseShop,
  getCountryRegions,
  getCreditCardDetails,
  getPurchase,
  updateDeliveryAddress,
} from './checkoutActions';
import {
  getProductDetail,
  getProducts,
  getUserCrispaLimits,
  getUserShoppingDetails,
  productOf,
  requestNotification,
} from './productActions';
import { getPurchaseDetail } from './records';

type Quantities = Record<number, number>;

const itemsOf = (quantities: Quantities) =>
  Object.entries(quantities).map(([id, quantity]) => ({ id: Number(id), quantity }));

const shopWith = async (quantities: Quantities) => {
  const { store, memberId } = await openAppAs('online');
  store.dispatch(changeField('shopBasket', 'items', itemsOf(quantities)));
  return { ...store, memberId };
};

test.each<[string, Quantities, Reply | undefined, Quantities, string | undefined]>([
  ['in order', { 7: 3 }, undefined, { 7: 3 }, undefined],
  ['over a limit', { 7: 6, 15: 1 }, undefined, { 7: 4, 15: 1 }, undefined],
  ['out of stock', { 7: 1, 8: 1 }, undefined, {}, 'outOfStock'],
  ['not deliverable', { 7: 1 }, { body: { data: { items: [] } } }, { 7: 1 }, 'shipping'],
  ['not checked', { 7: 1 }, 'offline', { 7: 1 }, 'general'],
])('a basket that is %s', async (_case, before, reply, after, error) => {
  const { dispatch, getState } = await shopWith(before);
  if (reply) club.answer('GET /baskets', reply);
  await dispatch(validateBasket());
  expect(basketItemsSelector(getState())).toEqual(itemsOf(after));
  expect(getState().enhancedForm.validation.shopBasket?.generalError ?? undefined).toEqual(
    error && { locale: `basket.errors.${error}` },
  );
});

test('a purchase is made at the prices that the check has brought, and uses up the allowance', async () => {
  const { dispatch, getState, memberId } = await shopWith({ 12: 6, 15: 1 });
  await dispatch(getProductDetail(12));
  expect(getState().view.components.productDetail.product.ref).toEqual({ type: 'product', id: 12 });
  for (const { price } of club.state.shop.products) price.amount = 1.1;

  await dispatch(validateBasket());
  await dispatch(createPurchaseShop(getPurchaseDetail({ firstName: 'Owen', addressLine1: '1 Example Way' })));
  expect(club.requests(`POST /baskets/${btoa('{"12":6,"15":1}')}/purchase`)[0]?.body).toMatchObject({
    purchaseDetail: {
      personalDetails: { firstName: 'Owen' },
      billingAddress: { addressLine1: '1 Example Way' },
    },
    basket: {
      items: [{ productId: 12, itemPrice: 1.1, price: 6.6, currencyCode: 'GBP' }, { productId: 15 }],
    },
  });
  await Promise.all([
    dispatch(getPurchase(1)),
    dispatch(getCreditCardDetails()),
    dispatch(getUserCrispaLimits()),
  ]);
  expect(getState().entities).toMatchObject({
    shippingCost: { 0: {} },
    purchase: { 1: {} },
    creditCard: { [memberId]: {} },
  });
  expect(getState().view.pages.shop.crispaAllowance?.limit).toBe(4);

  club.answer('GET /user-crispa-limits', { status: 500 });
  await dispatch(getUserCrispaLimits());
  expect(getState().view.pages.shop.crispaAllowance).toEqual({ limit: 10, resetCountAtDateUTC: null });
});

test('order limits are read once, and a refused wish to be told is taken back', async () => {
  const { dispatch, getState } = await shopWith({});
  await dispatch(getProducts());
  await dispatch(requestNotification(8));
  await dispatch(getUserShoppingDetails());
  await dispatch(getUserShoppingDetails([7]));
  expect(club.requests('GET /user-shopping-details').map(({ query }) => query.productIds)).toEqual([
    '7,8,12,15',
  ]);

  club.answer('PATCH /user-shopping-details', { status: 500 });
  await dispatch(requestNotification(7));
  expect([7, 8].map((id) => productOf(getState(), id))).toMatchObject([
    { personalOrderLimit: 4, hasRequestedNotification: false },
    { personalOrderLimit: 0, hasRequestedNotification: true },
  ]);
});

test.each([
  ['FR', 'ES', undefined],
  ['GB', 'JP', 255],
  ['GB', 'US', 0],
])('a move from %s to %s begins a basket in region %s', async (from, country, region) => {
  const { dispatch, getState, memberId } = await shopWith({ 7: 1 });
  await dispatch(getCountryRegions());
  await dispatch(
    updateDeliveryAddress({ country: from }, { country, updateProfile: true }, 'shippingAddress'),
  );
  await settle();
  expect(getState().form.shopCheckout?.values).toMatchObject({ shippingAddress: { country } });
  expect(club.state.account.accounts[memberId]?.country).toBe(country);
  expect(getState().view.pages.shop.currentDeliveryRegion).toBe(region);
  expect(basketItemsSelector(getState())).toHaveLength(region === undefined ? 1 : 0);
  expect(club.requests('GET /products').map(({ query }) => query.regionCode)).toEqual(
    region === undefined ? [] : [String(region)],
  );
});

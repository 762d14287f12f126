import { type Context, Hono } from 'hono';
import type { Basket, CountryRegion, PurchaseDetail } from '@/account/shop/records';
import {
  CrispaLimits,
  DeliveryRegion,
  NOTIFICATION_REQUESTED,
  ShopProductCategory,
} from '@/account/shop/tables';
import { done, type Env, invalid, notFound, page, readBody, refuse } from '../http';
import { signedIn } from '../identity/tokens';
import type { Store } from '../state';

const ORDER_LIMIT = 4;
const shippingCost = { amount: 2.95, currencyCode: 'GBP' };

const countryRegions: CountryRegion[] = Object.entries({
  US: DeliveryRegion.US,
  GB: DeliveryRegion.GB,
  IE: DeliveryRegion.ROI,
  FR: DeliveryRegion.EUROPE,
  ES: DeliveryRegion.EUROPE,
  CY: DeliveryRegion.EUROPE,
}).map(([countryCode, deliveryRegion]) => ({ countryCode, deliveryRegion }));

/** A basket's id is its content. */
const contentOf = (basketId = ''): [string, unknown][] => {
  try {
    return Object.entries(JSON.parse(atob(basketId)));
  } catch {
    return [];
  }
};

export function shopService(store: Store) {
  const productOf = (id: unknown) => store.state.shop.products.find((product) => product.id === Number(id));
  const isCrispa = (id: unknown) => productOf(id)?.category === ShopProductCategory.CRISPA;

  const crispaLeft = (memberId: string) => {
    const month = store.now().toISOString().slice(0, 7);
    return store.state.shop.purchases
      .filter((purchase) => purchase.memberId === memberId && purchase.createdDateUTC.startsWith(month))
      .flatMap(({ items }) => items.filter(({ productId }) => isCrispa(productId)))
      .reduce<number>((left, { quantity }) => left - quantity, CrispaLimits.MAXIMUM_AMOUNT);
  };
  const orderLimit = (memberId: string, productId: unknown) =>
    Math.min(productOf(productId)?.quantity ?? 0, isCrispa(productId) ? crispaLeft(memberId) : ORDER_LIMIT);

  /** The path's basket at today's prices, or why it can't be bought. */
  const price = (c: Context<Env>): Basket | Response => {
    const items: Basket['items'] = [];
    for (const [id, quantity] of contentOf(c.req.param('basketId'))) {
      const product = productOf(id);
      if (!product || typeof quantity !== 'number' || quantity < 1) return invalid(c, 'No such basket');
      if (product.quantity === 0) return refuse(c, 409, 'out-of-stock', `${product.title} is out of stock`);
      if (quantity > orderLimit(c.get('memberId'), id))
        return refuse(c, 409, 'quantity-overflow', 'That is more than you may order');
      items.push({
        productId: product.id,
        itemPrice: product.price.amount,
        currencyCode: product.price.currencyCode,
        quantity,
      });
    }
    return items.length > 0 ? { items, shippingCost } : invalid(c, 'No such basket');
  };

  return new Hono<Env>()
    .use(signedIn(store))
    .get('/v1/products', (c) => {
      const category = c.req.query('category');
      return c.json(
        page(
          c,
          store.state.shop.products.filter((product) => !category || product.category === Number(category)),
        ),
      );
    })
    .get('/v1/products/:id', (c) => {
      const product = productOf(c.req.param('id'));
      return product ? c.json({ data: product }) : notFound(c);
    })
    .get('/v1/baskets/:basketId', (c) => {
      const basket = price(c);
      return basket instanceof Response ? basket : c.json(basket);
    })
    .post('/v1/baskets/:basketId/purchase', async (c) => {
      const { purchaseDetail, basket: seen } = await readBody<{
        purchaseDetail: PurchaseDetail;
        basket: Basket;
      }>(c);
      const basket = price(c);
      if (basket instanceof Response) return basket;
      if (!purchaseDetail?.shippingAddress?.addressLine1) return invalid(c, 'Say where to send it');
      const isAsSeen = basket.items.every(({ productId, itemPrice }) =>
        seen?.items?.some((item) => Number(item.productId) === productId && item.itemPrice === itemPrice),
      );
      if (!isAsSeen) return refuse(c, 409, 'price-changed', 'A price has changed');

      const { products, purchases } = store.state.shop;
      for (const product of products)
        product.quantity -= basket.items.find(({ productId }) => productId === product.id)?.quantity ?? 0;
      const createdDateUTC = store.now().toISOString();
      purchases.push({
        ...basket,
        id: purchases.length + 1,
        memberId: c.get('memberId'),
        purchaseDetail,
        createdDateUTC,
      });
      return done(c);
    })
    .get('/v1/purchases/:id', (c) => {
      const purchase = store.state.shop.purchases.find(({ id }) => id === Number(c.req.param('id')));
      return purchase?.memberId === c.get('memberId') ? c.json({ data: purchase }) : notFound(c);
    })
    .get('/v1/user-shopping-details', (c) => {
      const memberId = c.get('memberId');
      const data = (c.req.query('productIds') ?? '')
        .split(',')
        .map(Number)
        .map((productId) => ({
          productId,
          personalOrderLimit: orderLimit(memberId, productId),
          states: store.state.shop.waiting.some(
            (wish) => wish.memberId === memberId && wish.productId === productId,
          )
            ? NOTIFICATION_REQUESTED
            : 0,
        }));
      return c.json({ data });
    })
    .patch('/v1/user-shopping-details', async (c) => {
      const product = productOf((await readBody(c)).productId);
      if (!product) return notFound(c);
      store.state.shop.waiting.push({ memberId: c.get('memberId'), productId: product.id });
      return done(c);
    })
    .get('/v1/country-regions', (c) => c.json({ data: countryRegions }))
    .get('/v1/user-crispa-limits/:id', (c) => {
      const now = store.now();
      const limit = crispaLeft(c.get('memberId'));
      const nextMonth = new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() + 1)).toISOString();
      return c.json({
        data: { limit, resetCountAtDateUTC: limit < CrispaLimits.MAXIMUM_AMOUNT ? nextMonth : null },
      });
    });
}

import type { Basket, PurchaseDetail } from '@/account/shop/records';
import { ShopProductCategory } from '@/account/shop/tables';

const { BOOK, CRISPA, MAGAZINE } = ShopProductCategory;

const product = (id: number, title: string, category: number, amount: number, quantity: number) => ({
  id,
  title,
  category,
  price: { amount, currencyCode: 'GBP' },
  /** In stock. */
  quantity,
});

type Purchase = Basket & {
  id: number;
  memberId: string;
  purchaseDetail: PurchaseDetail;
  createdDateUTC: string;
};

export const seedShop = () => ({
  products: [
    product(7, 'Soups for every season', BOOK, 6.95, 120),
    product(8, 'Suppers in thirty minutes', BOOK, 7.5, 0),
    product(12, 'Crispa bars, chocolate and orange', CRISPA, 2.35, 800),
    product(15, 'The Halvora magazine', MAGAZINE, 3.2, 400),
  ],
  purchases: [] as Purchase[],
  /** Who wants to hear when a product is back in stock. */
  waiting: [] as { memberId: string; productId: number }[],
});

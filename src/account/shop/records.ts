import type { AccountRecord } from '@/auth/account/records';
import * as s from '@/gateway/schema';

export const productSchema = s.record(
  { id: s.id, price: s.record({ amount: s.number, currencyCode: s.text }) },
  // The last two are the member's own, and come with the shopping details.
  { quantity: s.number, personalOrderLimit: s.number, hasRequestedNotification: s.flag },
);
type Product = s.Infer<typeof productSchema>;

export const shoppingDetailsSchema = s.record(
  { productId: s.id },
  { personalOrderLimit: s.number, states: s.number },
);

const shippingCostSchema = s.record({});
export const basketSchema = s.record(
  {
    items: s.list(
      s.record({ productId: s.id, itemPrice: s.number, currencyCode: s.text, quantity: s.number }),
    ),
  },
  { shippingCost: shippingCostSchema },
);
export type Basket = s.Infer<typeof basketSchema>;

export const countryRegionSchema = s.record({ countryCode: s.text, deliveryRegion: s.number });
export type CountryRegion = s.Infer<typeof countryRegionSchema>;

export const crispaAllowanceSchema = s.record({ resetCountAtDateUTC: s.orNull(s.text), limit: s.number });
export type CrispaAllowance = s.Infer<typeof crispaAllowanceSchema>;

/** Kept whole; no field is read yet. */
export const purchaseSchema = s.record({});
export const creditCardSchema = s.record({});

declare module '@/store/entities/entityTypes' {
  interface Entities {
    product: Product;
    shippingCost: s.Infer<typeof shippingCostSchema>;
    countryRegion: CountryRegion;
    purchase: s.Infer<typeof purchaseSchema>;
    creditCard: s.Infer<typeof creditCardSchema>;
  }
}

export type ShopBasketItem = { id: Product['id']; quantity: number };

/** The same in any order of the items, as a record keeps whole-number keys ascending. */
export const basketIdOf = (items: ShopBasketItem[]) =>
  btoa(JSON.stringify(Object.fromEntries(items.map(({ id, quantity }) => [id, quantity]))));

export const getPurchaseDetail = (member: AccountRecord) => {
  const {
    firstName,
    lastName,
    phoneNumber,
    addressLine1,
    addressLine2,
    addressLine3,
    city,
    state,
    county,
    zip,
    country,
  } = member;
  const address = { addressLine1, addressLine2, addressLine3, city, state, county, zip, country };
  return {
    personalDetails: { firstName, lastName, phoneNumber },
    shippingAddress: address,
    billingAddress: address,
  };
};
export type PurchaseDetail = ReturnType<typeof getPurchaseDetail>;

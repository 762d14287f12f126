export const ShopBasketFields = { ITEMS: 'items' } as const;
/** Packs: bought at a time at least, and in a calendar month at most. */
export const CrispaLimits = { MINIMUM_AMOUNT: 5, MAXIMUM_AMOUNT: 10 } as const;
export const ShopProductCategory = { BOOK: 0, CRISPA: 1, MAGAZINE: 2, SHIPPING_COST: 255 } as const;
export const DeliveryRegion = { US: 0, GB: 1, EUROPE: 2, ROI: 3, OUTSIDE_EUROPE: 255 } as const;

/** The `states` of a member who wants to hear when a product is back in stock. */
export const NOTIFICATION_REQUESTED = 1;

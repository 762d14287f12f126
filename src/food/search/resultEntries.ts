import type { EntityRef } from '@/store/entities/entityActions';

/** A row of the results: a food, or the offer to estimate one that isn't found. */
export type ResultEntry = EntityRef | { cta: true };

const PAGE = 30;
const FIRST_OFFER = 10;
const OFFERS = [FIRST_OFFER, FIRST_OFFER + PAGE, FIRST_OFFER + 2 * PAGE];
/** An offer this near above the end makes another one at the end too much. */
const NEAR = 15;

/** The offer stands after the tenth result of each of the first pages, and at the end unless one is near. */
export const withEstimatorOffers = (results: readonly EntityRef[]): ResultEntry[] => {
  const count = results.length;
  const entries = results.flatMap((result, index): ResultEntry[] =>
    OFFERS.includes(index + 1) ? [result, { cta: true }] : [result],
  );
  const isOfferNear = OFFERS.some((offer) => count >= offer && count <= offer + NEAR);
  return isOfferNear ? entries : [...entries, { cta: true }];
};

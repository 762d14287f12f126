/*
 * Defines the two payload-free actions that report how a member likes the app, and adds their
 * types to the store's Payloads map.
 */
import { createAction } from '@/store/actions';

export const HAD_GOOD_EXPERIENCE = 'homeActions/HAD_GOOD_EXPERIENCE';
export const HAD_BAD_EXPERIENCE = 'homeActions/HAD_BAD_EXPERIENCE';

declare module '@/store/actions' {
  interface Payloads {
    [HAD_GOOD_EXPERIENCE]: undefined;
    [HAD_BAD_EXPERIENCE]: undefined;
  }
}

/** The smart prompt's answers, for analytics. */
export const hadGoodExperience = () => createAction(HAD_GOOD_EXPERIENCE);
export const hadBadExperience = () => createAction(HAD_BAD_EXPERIENCE);

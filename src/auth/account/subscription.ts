import { createSelector } from 'reselect';
import { userAccountSelector } from './accountSelectors';

/** The dates of the signed-in member's membership, as far as the account tells them. */
export const subscriptionSelector = createSelector([userAccountSelector], (account) => ({
  startedDateUTC: account?.startedDateUTC,
  expirationDateUTC: account?.expirationDateUTC,
}));

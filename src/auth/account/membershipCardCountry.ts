import type { Handled } from '@/store/actions';
import { handleActionsAsync } from '@/store/handleActionsAsync';
import { CARD_CHECK_SAVE, SAVE_ACCOUNTS_EMAIL, VERIFIED_IDENTITY_TOKEN } from './groupAccountActions';

/** What the card check and the account recovery have answered so far. */
type MembershipCardCountryState = {
  flow?: number | null;
  cardVerification?: unknown;
  countryCode?: string | null;
  accountRecoveryTrackingToken?: string;
  email?: string;
  securityQuestion?: string;
  verifiedIdentityToken?: string;
  [answer: string]: unknown;
};

declare module '@/store/view/view' {
  interface ViewComponents {
    membershipCardCountry: MembershipCardCountryState;
  }
}

const mergeAnswer = (
  state: MembershipCardCountryState,
  { payload }: Handled<MembershipCardCountryState>,
): MembershipCardCountryState => ({ ...state, ...payload });

export const membershipCardCountryReducer = handleActionsAsync<MembershipCardCountryState>(
  {
    [CARD_CHECK_SAVE]: mergeAnswer,
    [SAVE_ACCOUNTS_EMAIL]: mergeAnswer,
    [VERIFIED_IDENTITY_TOKEN]: mergeAnswer,
  },
  { flow: null, cardVerification: null, countryCode: null },
);

import { apiGetEntity } from '@/gateway/apiGetEntity';
import { gatewayIds } from '@/gateway/gatewayIds';
import { accepting, apiPost } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { creatorOf } from '@/store/actions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';
import { fetchAntiForgeryToken, guardedPost } from './antiForgery';
import { type GroupMembershipDetails, groupMembershipDetailsSchema } from './records';
import { requireOwnId } from './requireOwnId';

export const CARD_CHECK = 'groupAccountActions/CARD_CHECK';
export const CARD_CHECK_SAVE = 'groupAccountActions/CARD_CHECK_SAVE';
export const SAVE_ACCOUNTS_EMAIL = 'groupAccountActions/SAVE_ACCOUNTS_EMAIL';
export const VERIFIED_IDENTITY_TOKEN = 'groupAccountActions/VERIFIED_IDENTITY_TOKEN';
export const GET_GROUP_MEMBERSHIP_DETAILS = 'groupAccountActions/GET_GROUP_MEMBERSHIP_DETAILS';
export const GROUP_MEMBERSHIP_DETAILS_PATH = '/accounts/me/group-membership-details';

export type CardCheckValues = {
  email: string;
  emailConfirm: string;
  /** 1 United Kingdom, 3 Ireland, 255 rest of Europe. */
  region: number;
  cardNumber: string;
  pin: string;
};

/** How joining with this card goes on (`flow`), and what finding a lost account needs. */
const cardCheckSchema = s.record({ flow: s.number }, { accountRecoveryTrackingToken: s.text });
type CardCheckAnswer = s.Infer<typeof cardCheckSchema>;

export const accountRecoverySchema = s.record(
  {},
  { securityQuestion: s.text, email: s.text, verifiedIdentityToken: s.text },
);
export type AccountRecoveryAnswer = s.Infer<typeof accountRecoverySchema>;

declare module '@/store/actions' {
  interface Payloads {
    [CARD_CHECK_SAVE]: CardCheckAnswer;
    [SAVE_ACCOUNTS_EMAIL]: AccountRecoveryAnswer;
    [VERIFIED_IDENTITY_TOKEN]: AccountRecoveryAnswer;
  }
}

export const saveCardResults = creatorOf(CARD_CHECK_SAVE);
export const saveAccountsEmail = creatorOf(SAVE_ACCOUNTS_EMAIL);
export const saveVerifiedIdentityToken = creatorOf(VERIFIED_IDENTITY_TOKEN);

export const getAntiForgeryToken = () => fetchAntiForgeryToken(gatewayIds.GATEWAY_GROUP_ACCOUNT);

export const cardCheck =
  (values: CardCheckValues): AppThunk<Promise<CardCheckAnswer>> =>
  async (dispatch) => {
    const gateway = gatewayIds.GATEWAY_GROUP_ACCOUNT;
    const options = { ...(await guardedPost(gateway)), ...accepting(200, s.wrapped(cardCheckSchema)) };
    const { data } = await dispatch(apiPost(CARD_CHECK, gateway, '/cards', values, options));
    dispatch(saveCardResults(data));
    return data;
  };

/** What a group member needs before entering; a failure is reported, and rejects. */
export const requireGroupMembershipDetails = (): AppThunk<Promise<unknown>> => (dispatch) =>
  dispatch(getGroupMembershipDetails()).catch((errorObject: unknown) => {
    captureErrorReport({ errorMessage: 'Error getting groupMemberShipDetails', errorObject });
    throw errorObject;
  });

/** Asks the service once per sign-in. */
export const getGroupMembershipDetails =
  (): AppThunk<Promise<{ entity: GroupMembershipDetails; fromCache: boolean }>> =>
  async (dispatch, getState) =>
    dispatch(
      apiGetEntity(
        GET_GROUP_MEMBERSHIP_DETAILS,
        gatewayIds.GATEWAY_ACCOUNT_AUTH,
        GROUP_MEMBERSHIP_DETAILS_PATH,
        entityTypes.GROUP_MEMBERSHIP_DETAILS,
        requireOwnId(getState),
        { answer: s.map(s.orEmpty(groupMembershipDetailsSchema), (data = {}) => ({ data })) },
      ),
    );

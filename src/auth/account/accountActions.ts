import { apiGetEntity } from '@/gateway/apiGetEntity';
import { statusOf } from '@/gateway/GatewayError';
import { gatewayIds } from '@/gateway/gatewayIds';
import { accepting, apiDelete, apiGet, apiPatch, apiPost, apiPut } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { doneOrOverdue } from '@/platform/patience';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { messageOf } from '@/platform/reporting/messageOf';
import { dedupeAsyncThunk, UNTIL_WRITTEN } from '@/store/dedupeAsyncThunk';
import { type EntityId, setEntity } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';
import { fetchAntiForgeryToken, guardedPost } from './antiForgery';
import {
  type AccountRecoveryAnswer,
  accountRecoverySchema,
  saveAccountsEmail,
  saveVerifiedIdentityToken,
} from './groupAccountActions';
import { type AccountRecord, accountSchema } from './records';
import { requireOwnId, resolveId } from './requireOwnId';

export const GET_ACCOUNT = 'accountActions/GET_ACCOUNT';
const GET_TERMS_VERSION = 'accountActions/GET_TERMS_VERSION';
export const UPDATE_ACCOUNT = 'accountActions/UPDATE_ACCOUNT';
const UPDATE_ACCOUNT_AVATAR = 'accountActions/UPDATE_ACCOUNT_AVATAR';
const DELETE_ACCOUNT_AVATAR = 'accountActions/DELETE_ACCOUNT_AVATAR';
const SEND_EMAIL_CONFIRMATION = 'accountActions/SEND_EMAIL_CONFIRMATION';
const IDS_RESET_PASSWORD = 'accountActions/IDS_RESET_PASSWORD';
const VERIFY_DETAILS = 'accountActions/VERIFY_DETAILS';
const VERIFY_SECURITY_ANSWER = 'accountActions/VERIFY_SECURITY_ANSWER';
const GET_PROFILE_PROGRESS = 'accountActions/GET_PROFILE_PROGRESS';
const UPDATE_PROFILE_PROGRESS = 'accountActions/UPDATE_PROFILE_PROGRESS';
export const UPDATE_USERNAME = 'accountActions/UPDATE_USERNAME';

const { GATEWAY_ACCOUNT, GATEWAY_ACCOUNT_AUTH, GATEWAY_COMMUNITY_AUTH } = gatewayIds;

export const getAntiForgeryToken = () => fetchAntiForgeryToken(GATEWAY_ACCOUNT);

/** Asks the service only for an account that isn't stored, unless forced. */
export const getAccount = dedupeAsyncThunk(
  (isForced = false, id: EntityId = 'me'): AppThunk<Promise<{ entity: AccountRecord; fromCache: boolean }>> =>
    async (dispatch, getState) => {
      const accountId = resolveId(getState, id);
      return dispatch(
        apiGetEntity(
          GET_ACCOUNT,
          gatewayIds.GATEWAY_ACCOUNT_V2_AUTH,
          `/accounts/${accountId}`,
          entityTypes.ACCOUNT,
          accountId,
          { answer: s.wrapped(accountSchema), caching: isForced ? false : undefined },
        ),
      );
    },
  true,
  UNTIL_WRITTEN,
);

export const getTermsVersion = (): AppThunk<Promise<string | number>> => async (dispatch) => {
  const path = '/pages/terms-of-use';
  const answer = s.wrapped(s.record({ pageVersion: s.textOrNumber }));
  const body = await dispatch(
    apiGet(GET_TERMS_VERSION, gatewayIds.GATEWAY_CONTENT_V2, path, null, { answer }),
  );
  return body.data.pageVersion;
};

/** Changes fields of the own account and fetches it anew; its twin in `accountApiActions` doesn't fetch. */
export const updateAccount =
  (fields: Partial<AccountRecord>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    try {
      const id = requireOwnId(getState);
      await dispatch(apiPatch(UPDATE_ACCOUNT, GATEWAY_ACCOUNT_AUTH, `/accounts/${id}`, fields));
      dispatch(setEntity(entityTypes.ACCOUNT, id, fields, true));
    } catch (error) {
      console.log(`error updating account: ${messageOf(error)}`);
      throw error;
    }
    await doneOrOverdue(dispatch(getAccount(true)));
  };

/** Takes the picture, a JPEG, as Base64 text. */
export const updateAvatar =
  (picture: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const id = requireOwnId(getState);
    const path = `/accounts/${id}/avatar`;
    await dispatch(apiPut(UPDATE_ACCOUNT_AVATAR, GATEWAY_ACCOUNT_AUTH, path, { avatar: picture }));
    // Shown until the account tells the picture's address.
    const avatar = `data:image/jpeg;base64,${picture}`;
    dispatch(setEntity(entityTypes.ACCOUNT, id, { avatar }, true));
    await doneOrOverdue(dispatch(getAccount(true)));
  };

export const deleteAvatar = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const id = requireOwnId(getState);
  await dispatch(apiDelete(DELETE_ACCOUNT_AVATAR, GATEWAY_ACCOUNT_AUTH, `/accounts/${id}/avatar`));
  dispatch(setEntity(entityTypes.ACCOUNT, id, { avatar: null }, true));
};

export const sendEmailConfirmation =
  (id: EntityId = 'me'): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const path = `/accounts/${resolveId(getState, id)}/send-email-confirmation`;
    return dispatch(apiPost(SEND_EMAIL_CONFIRMATION, GATEWAY_ACCOUNT_AUTH, path));
  };

export const forgotPasswordHandler =
  (email: string): AppThunk<Promise<unknown>> =>
  async (dispatch) => {
    const options = await guardedPost(GATEWAY_ACCOUNT);
    return dispatch(
      apiPost(
        IDS_RESET_PASSWORD,
        gatewayIds.GATEWAY_ACCOUNT_IDS,
        '/request-password-reset',
        { email },
        options,
      ),
    );
  };

/** One step of finding a lost account again; the card check before it gave the token. */
const verify =
  (type: string, path: string, values: Record<string, unknown>): AppThunk<Promise<AccountRecoveryAnswer>> =>
  async (dispatch, getState) => {
    const cardToken = getState().view.components.membershipCardCountry.accountRecoveryTrackingToken;
    const options = {
      ...(await guardedPost(GATEWAY_ACCOUNT)),
      ...accepting(200, s.wrapped(accountRecoverySchema)),
    };
    const body = await dispatch(apiPost(type, GATEWAY_ACCOUNT, path, { ...values, cardToken }, options));
    return body.data;
  };

export const verifySecurityDetails =
  ({ dateOfBirth }: { dateOfBirth: string }): AppThunk<Promise<AccountRecoveryAnswer>> =>
  async (dispatch) => {
    // The timestamp names the day as it was picked; converting it could move a birthday.
    const day = dateOfBirth.slice(0, 'YYYY-MM-DD'.length);
    const answer = await dispatch(verify(VERIFY_DETAILS, '/accounts/verify/name', { dateOfBirth: day }));
    dispatch(saveAccountsEmail(answer));
    return answer;
  };

export const verifySecurityAnswer =
  (values: { securityQuestionAnswer: string }): AppThunk<Promise<AccountRecoveryAnswer>> =>
  async (dispatch) => {
    const answer = await dispatch(verify(VERIFY_SECURITY_ANSWER, '/accounts/verify/answer', values));
    dispatch(saveVerifiedIdentityToken(answer));
    return answer;
  };

type ProfileProgress = AppThunk<Promise<{ data: Record<string, unknown> } | null>>;

/** The answers of an unfinished profile; null when none were saved. Rejects when they can't be read. */
export const readProfileProgress = (): ProfileProgress => async (dispatch, getState) => {
  try {
    const path = `/incompleteprofiles/${requireOwnId(getState)}`;
    const answer = s.wrapped(s.orNull(s.dictionary(s.anything)));
    const { data } = await dispatch(
      apiGet(GET_PROFILE_PROGRESS, GATEWAY_COMMUNITY_AUTH, path, null, { answer }),
    );
    return data && { data };
  } catch (error) {
    if (statusOf(error) === 404) return null;
    throw error;
  }
};

/** Never rejects: answers that can't be read are reported, and count as none. */
export const getProfileProgress = (): ProfileProgress => (dispatch) =>
  dispatch(readProfileProgress()).catch((errorObject) => {
    captureErrorReport({
      errorMessage: `Error with getProfileProgress, ${messageOf(errorObject)}`,
      errorObject,
    });
    return null;
  });

/** Never rejects. */
export const updateProfileProgress =
  (progress: Record<string, unknown>, signal?: AbortSignal): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    try {
      const record = { ...progress, id: requireOwnId(getState) };
      return await dispatch(
        apiPut(UPDATE_PROFILE_PROGRESS, GATEWAY_COMMUNITY_AUTH, '/incompleteprofiles/', record, { signal }),
      );
    } catch (errorObject) {
      captureErrorReport({
        errorMessage: `Error with updateProfileProgress, ${messageOf(errorObject)}`,
        errorObject,
      });
      return null;
    }
  };

/** Sets one key of the stored account's `initialUserState`. No service is told. */
export const changeInitialUserState =
  (key: string, value: unknown, current: AccountRecord['initialUserState']): AppThunk<void> =>
  (dispatch, getState) => {
    const initialUserState = { ...current, [key]: value };
    dispatch(setEntity(entityTypes.ACCOUNT, requireOwnId(getState), { initialUserState }, true));
  };

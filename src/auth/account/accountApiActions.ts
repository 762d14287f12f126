import { gatewayIds } from '@/gateway/gatewayIds';
import { accepting, apiDelete, apiGet, apiPatch, apiPost, apiPut } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { sendOnce } from '@/gateway/sendOnce';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { messageOf } from '@/platform/reporting/messageOf';
import { reportAs } from '@/platform/reporting/reportAs';
import { createAction } from '@/store/actions';
import { collectionClearAll } from '@/store/collections/collectionActions';
import {
  awardsCollectionId,
  collectionIds,
  goalsCollectionId,
  userWeighInHistoryCollectionId,
  userWeighInsCollectionId,
} from '@/store/collections/collectionIds';
import { setEntity } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';
import { getProfile, requestProfile } from '../profile/profileActions';
import { getCurrentJourneySelector, getJourneyIdSelector } from '../profile/profileSelectors';
import type { Journey, MemberProfile } from '../profile/records';
import { getAccount, getTermsVersion, UPDATE_USERNAME } from './accountActions';
import { guardedPost, requireGateway } from './antiForgery';
import { GET_MEMBER_PASSWORD_VALIDATION_CONFIG, passwordPolicySchema } from './passwordRules';
import type { AccountRecord } from './records';
import { requireOwnId } from './requireOwnId';

/** Not the type of the other account change, which listeners follow: one letter differs. */
export const UPDATE_ACCOUNT = 'AccountActions/UPDATE_ACCOUNT';
export const DELETE_ACCOUNT = 'AccountActions/DELETE_ACCOUNT';
export const RESTART_JOURNEY = 'communityActions/RESTART_JOURNEY';
/** Whatever keeps something of the old journey lets go of it. */
export const JOURNEY_RESTARTED = 'communityActions/JOURNEY_RESTARTED';

declare module '@/store/actions' {
  interface Payloads {
    [JOURNEY_RESTARTED]: undefined;
  }
}

const { GATEWAY_ACCOUNT, GATEWAY_ACCOUNT_AUTH } = gatewayIds;

const copiedFields = [
  'email',
  'password',
  'height',
  'initialWeight',
  'weightUnit',
  'heightUnit',
  'pin',
  'cardNumber',
  'firstName',
  'lastName',
  'gender',
  'dateOfBirth',
  'addressLine1',
  'addressLine2',
  'addressLine3',
  'city',
  'state',
  'zip',
  'country',
  'county',
  'phoneNumber',
  'securityQuestionId',
  'securityQuestionAnswer',
  'isPregnant',
  'isBreastfeeding',
  'region',
  'receiveConsultantSupportEmails',
  'receiveSupportEmails',
] as const;

export type RegistrationValues = Partial<Record<(typeof copiedFields)[number], unknown>>;

const YES = 1;
/** What a ticked support-mail box gives its field. */
const TICKED = 'receiveSupportEmails';

const accountBody = (values: RegistrationValues): Record<string, unknown> => {
  const body: Record<string, unknown> = {};
  for (const field of copiedFields) {
    const value = values[field];
    if (field === 'isPregnant' || field === 'isBreastfeeding') body[field] = value === YES;
    else if (field === 'state' && values.country !== 'US') continue;
    else if (field === 'securityQuestionId' && value) body[field] = Number.parseInt(String(value), 10);
    else if (field === 'receiveSupportEmails' || field === 'receiveConsultantSupportEmails') {
      if (value !== undefined) body[field] = value === TICKED ? true : value;
    } else if (value !== undefined) body[field] = value;
  }
  return body;
};

/** Goes past the store: its actions keep what they send, and this holds a password. */
export const createAccount =
  (values: RegistrationValues, isGroupRegister = false): AppThunk<Promise<unknown>> =>
  async (dispatch) => {
    const termsOfServiceVersion = await dispatch(getTermsVersion());
    const options = { ...(await guardedPost(GATEWAY_ACCOUNT)), ...accepting(200) };
    const body = { ...accountBody(values), termsOfServiceVersion, isGroupRegister };
    return requireGateway(GATEWAY_ACCOUNT).post('/accounts/', body, options);
  };

/** Never rejects: a failure is what it resolves with. */
export const updateUserName =
  (userName: string): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    try {
      const id = requireOwnId(getState);
      const path = `/accounts/${id}/username`;
      await dispatch(apiPut(UPDATE_USERNAME, GATEWAY_ACCOUNT_AUTH, path, JSON.stringify(userName)));
      dispatch(setEntity(entityTypes.ACCOUNT, id, { userName }, true));
      return undefined;
    } catch (errorObject) {
      captureErrorReport({ errorMessage: 'Error getting user data', errorObject });
      return errorObject;
    }
  };

/** Changes fields of any account without fetching it anew; its twin in `accountActions` does fetch. */
export const updateAccount =
  (fields: Partial<AccountRecord>, accountId?: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const id = accountId ?? requireOwnId(getState);
    await dispatch(apiPatch(UPDATE_ACCOUNT, GATEWAY_ACCOUNT_AUTH, `/accounts/${id}`, fields));
    dispatch(setEntity(entityTypes.ACCOUNT, id, fields, true));
  };

export type JourneyValues = {
  startDateUTC: string;
  currentHeight: number;
  startWeight: number;
  targetWeight: number | null;
  /** Accepts a start weight below the service's lowest body-mass index. */
  overrideMinimumStartWeightBmi?: boolean;
};

/** Nothing of the old journey stays on show, even if the new one is slow to come. */
const replaceJourney =
  (id: Journey['id'], { startDateUTC, currentHeight, startWeight, targetWeight }: JourneyValues): AppThunk =>
  (dispatch, getState) => {
    const userId = requireOwnId(getState);
    const outdated = [
      awardsCollectionId({ userId }),
      goalsCollectionId({ userId }),
      userWeighInsCollectionId({ userId }),
      userWeighInHistoryCollectionId({ userId }),
      collectionIds.NOTIFICATIONS,
    ];
    for (const collectionId of outdated) dispatch(collectionClearAll(collectionId));
    const afresh: MemberProfile = {
      currentJourney: {
        id,
        startDateUTC,
        startWeight,
        targetWeight,
        currentWeight: startWeight,
        startDetailsConfirmed: true,
      },
      height: currentHeight,
      weighIns: [],
      commitments: [],
      weighInWeek: undefined,
      weighInSituation: undefined,
    };
    dispatch(setEntity(entityTypes.PROFILE, userId, afresh, true));
    dispatch(createAction(JOURNEY_RESTARTED, undefined));
    void dispatch(getProfile(true));
    dispatch(getAccount(true)).catch(reportAs('Error getting the account of a new journey'));
  };

/** For one opening of a screen: restarts the journey once, also when an answer is lost between two tries. */
export const createRestarter = (actionType: `${string}/RESTART_JOURNEY` = RESTART_JOURNEY) => {
  const create =
    ({
      startDateUTC,
      currentHeight,
      startWeight,
      targetWeight,
      ...values
    }: JourneyValues): AppThunk<Promise<Journey['id']>> =>
    async (dispatch) => {
      const { overrideMinimumStartWeightBmi = false } = values;
      const journey = {
        startDateUTC,
        currentHeight,
        startWeight,
        targetWeight,
        overrideMinimumStartWeightBmi,
      };
      const accepted = accepting(200, s.orEmpty(s.record({}, { id: s.id })));
      const gateway = gatewayIds.GATEWAY_COMMUNITY_V2_AUTH;
      const answer = await dispatch(apiPost(actionType, gateway, '/journeys', journey, accepted));
      if (!answer?.id) throw new Error('The service started no new journey');
      return answer.id;
    };
  return sendOnce<JourneyValues, Journey, Journey['id']>({
    create,
    read: () => async (dispatch, getState) => {
      await dispatch(requestProfile(true, 'me'));
      const current = getCurrentJourneySelector(getState());
      return current ? [current] : [];
    },
    isFrom: ({ id, startWeight }, { draft, before }) =>
      id !== getJourneyIdSelector(before) && Math.abs((startWeight ?? 0) - draft.startWeight) < 0.1,
    adopt: ({ id }, values, { draft }) =>
      JSON.stringify(values) === JSON.stringify(draft) ? async () => id : create(values),
  });
};

/** Resolves only when there is a new journey. Where the answer is lost or names none, the profile tells. */
export const restartJourney =
  (
    values: JourneyValues,
    actionType: `${string}/RESTART_JOURNEY` = RESTART_JOURNEY,
    restartOnce = createRestarter(actionType),
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const id = await dispatch(restartOnce(values));
    dispatch(replaceJourney(id, values));
  };

export const requestAccountDelete = (): AppThunk<Promise<unknown>> => async (dispatch, getState) => {
  const path = `/accounts/${requireOwnId(getState)}/account-delete-request`;
  return dispatch(apiDelete(DELETE_ACCOUNT, gatewayIds.GATEWAY_ACCOUNT_V2_AUTH, path));
};

/** Never rejects: without an answer the rules stay as they are. */
export const getMemberPasswordValidationConfig = (): AppThunk<Promise<unknown>> => async (dispatch) => {
  try {
    const path = '/password-validation/member';
    const answer = s.record({}, { data: passwordPolicySchema });
    return await dispatch(
      apiGet(GET_MEMBER_PASSWORD_VALIDATION_CONFIG, GATEWAY_ACCOUNT, path, null, { answer }),
    );
  } catch (errorObject) {
    captureErrorReport({
      errorMessage: `Error with getMemberPasswordValidationConfig, returning default password validation config to recover, ${messageOf(errorObject)}`,
      errorObject,
    });
    return undefined;
  }
};

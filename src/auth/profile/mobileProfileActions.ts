import { statusOf } from '@/gateway/GatewayError';
import { gatewayIds } from '@/gateway/gatewayIds';
import { apiGet, apiHead, apiPost } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { setEntity } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';
import { getAccount } from '../account/accountActions';
import { userAccountSelector } from '../account/accountSelectors';
import { AccountState } from '../account/accountState';
import type { UserEventType } from '../account/memberTables';
import { requireOwnId } from '../account/requireOwnId';
import { GET_PROFILE, getProfile } from './profileActions';
import { BUILD_PROFILE } from './profileAnswers';

export const GET_SUGGESTED_USERNAMES = 'profileActions/GET_SUGGESTED_USERNAMES';
const POST_USER_EVENT = 'profileActions/POST_USER_EVENT';

const { GATEWAY_ACCOUNT_AUTH, GATEWAY_COMMUNITY_AUTH, GATEWAY_COMMUNITY_V4_AUTH } = gatewayIds;

/**
 * True when nobody has the name yet. Unlike its twin in `profileActions` it stores nothing and never rejects:
 * without an answer the name counts as taken.
 */
export const checkUserNameRegistered =
  (userName: string): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    try {
      await dispatch(apiHead(GET_PROFILE, GATEWAY_ACCOUNT_AUTH, '/accounts', { userName }));
      return false;
    } catch (error) {
      return statusOf(error) === 404;
    }
  };

/** What the member answered while building the profile. */
type ProfileValues = Partial<
  Record<
    | 'targetWeight'
    | 'medical'
    | 'diet'
    | 'dateJoinedGroupUTC'
    | 'weighInDay'
    | 'startWeight'
    | 'previousMember'
    | 'cookingAbility'
    | 'activityLevel'
    | 'joiningMotivation'
    | 'joiningMotivationOther',
    unknown
  >
>;

const profileBody = (values: ProfileValues, isGroupMember: boolean) => {
  const { targetWeight, medical, diet, dateJoinedGroupUTC, weighInDay, startWeight } = values;
  const { previousMember, cookingAbility, activityLevel, joiningMotivation, joiningMotivationOther } = values;
  return {
    targetWeight,
    medical,
    diet,
    consultantLedGroupProfile: isGroupMember
      ? { dateJoinedGroupUTC, dayOfGroup: weighInDay, weightAtStartOfGroup: startWeight }
      : null,
    enhancedProfile: {
      previousMember,
      cookingAbility,
      activityLevel,
      joiningMotivation,
      joiningMotivationOther,
    },
  };
};

/** Rejects only when the profile wasn't accepted. */
export const buildProfileMobile =
  (values: ProfileValues, isGroupMember: boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const id = requireOwnId(getState);
    const body = profileBody(values, isGroupMember);
    const answer = s.orEmpty(s.record({}, { data: s.anything }));
    await dispatch(apiPost(BUILD_PROFILE, GATEWAY_COMMUNITY_V4_AUTH, `/profiles/${id}/`, body, { answer }));

    const flag = isGroupMember ? AccountState.GROUP_PROFILE_COMPLETE : AccountState.ONLINE_PROFILE_COMPLETE;
    const state = userAccountSelector(getState())?.accountState;
    const accountState = state ? state | flag : state;
    dispatch(setEntity(entityTypes.ACCOUNT, id, { isProfileCompleted: flag, accountState }, true));
    try {
      await dispatch(getProfile(true));
      await dispatch(getAccount(true));
    } catch (errorObject) {
      captureErrorReport({ errorMessage: 'Error getting the account of a new profile', errorObject });
    }
  };

export const getSuggestedUsernames = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const id = requireOwnId(getState);
  const { data: suggestedUsernames } = await dispatch(
    apiGet(GET_SUGGESTED_USERNAMES, GATEWAY_COMMUNITY_AUTH, `/profiles/${id}/suggested-usernames`, null, {
      answer: s.wrapped(s.feed(s.text)),
    }),
  );
  dispatch(setEntity(entityTypes.PROFILE, id, { suggestedUsernames }, true));
};

export const postUserEvent =
  (type: UserEventType): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const path = `/profiles/${requireOwnId(getState)}/events/${type}`;
    await dispatch(apiPost(POST_USER_EVENT, GATEWAY_COMMUNITY_AUTH, path));
    void dispatch(getProfile(true));
  };

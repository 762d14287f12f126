import { addEntitiesFromApiData } from '@/gateway/apiGetCollection';
import { apiGetEntity, getDefaultApiEntityTransform } from '@/gateway/apiGetEntity';
import { statusOf } from '@/gateway/GatewayError';
import { gatewayIds } from '@/gateway/gatewayIds';
import { apiGet, apiHead, apiPatch, apiPost } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { debugLog } from '@/platform/reporting/debugLog';
import { dedupeAsyncThunk, UNTIL_WRITTEN } from '@/store/dedupeAsyncThunk';
import { type EntityId, setEntity } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';
import type { UserEventType } from '../account/memberTables';
import { requireOwnId, resolveId } from '../account/requireOwnId';
import { CHECK_USER_NAME_REGISTERED } from './profileAnswers';
import { getPrivacySelector } from './profileSelectors';
import {
  type MemberProfile,
  type PrivacySetting,
  type PrivacySettings,
  privacySettingSchema,
  profileSchema,
} from './records';

export const GET_PROFILE = 'profileActions/GET_PROFILE';
const ACCOUNTS_CHECK_USER_NAME = 'profileActions/ACCOUNTS_CHECK_USER_NAME';
export const UPDATE_PROFILE = 'accountActions/UPDATE_PROFILE';
export const GET_PRIVACY_SETTINGS = 'profileActions/GET_PRIVACY_SETTINGS';
export const UPDATE_PRIVACY_SETTINGS = 'profileActions/PrivacySettings';
export const SUBMIT_EVENT = 'profileActions/SUBMIT_EVENT';
export const GET_EVENT = 'profileActions/GET_EVENT';

const { GATEWAY_COMMUNITY_AUTH } = gatewayIds;
const log = debugLog('AppActions');

/** For a screen that must tell a failure from a profile that isn't there. */
export const requestProfile = dedupeAsyncThunk(
  (isForced = false, id: EntityId = 'me'): AppThunk<Promise<MemberProfile>> =>
    async (dispatch, getState) => {
      const profileId = resolveId(getState, id);
      const path = `/profiles/${profileId}`;
      const { entity: profile, meanwhile } = await dispatch(
        apiGetEntity(
          GET_PROFILE,
          gatewayIds.GATEWAY_COMMUNITY_V4_AUTH,
          path,
          entityTypes.PROFILE,
          profileId,
          { answer: s.wrapped(profileSchema), caching: isForced ? false : undefined },
        ),
      );
      const stamp = getDefaultApiEntityTransform(path, GET_PROFILE);
      const { currentJourney, weighIns } = profile;
      if (currentJourney) {
        dispatch(addEntitiesFromApiData([currentJourney], entityTypes.JOURNEY, undefined, stamp, meanwhile));
      }
      if (weighIns?.length) {
        dispatch(addEntitiesFromApiData(weighIns, entityTypes.WEIGH_IN, undefined, stamp, meanwhile));
      }
      return profile;
    },
  true,
  UNTIL_WRITTEN,
);

/** Never rejects: whoever needs the profile finds it in the store, or doesn't. */
export const getProfile =
  (isForced = false, id: EntityId = 'me'): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      await dispatch(requestProfile(isForced, id));
    } catch (error) {
      log('Error getting profile', error);
    }
  };

/**
 * True when nobody has the name yet. Unlike its twin in `mobileProfileActions` it keeps the verdict in the store,
 * and rejects without an answer.
 */
export const checkUserNameRegistered =
  (userName: string): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    let isFree = false;
    try {
      await dispatch(
        apiHead(ACCOUNTS_CHECK_USER_NAME, gatewayIds.GATEWAY_ACCOUNT_AUTH, '/accounts', { userName }),
      );
    } catch (error) {
      if (statusOf(error) !== 404) throw error;
      isFree = true;
    }
    dispatch({ type: CHECK_USER_NAME_REGISTERED, payload: { data: isFree } });
    return isFree;
  };

export const updateProfile =
  (fields: Partial<MemberProfile>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const id = requireOwnId(getState);
    await dispatch(apiPatch(UPDATE_PROFILE, GATEWAY_COMMUNITY_AUTH, `/profiles/${id}`, fields));
    dispatch(setEntity(entityTypes.PROFILE, id, fields, true));
  };

const privacySettings = s.map(
  s.list(privacySettingSchema),
  (list): PrivacySettings => Object.fromEntries(list.map((each) => [each.privacySetting, each.accessLevel])),
);

type ReadPrivacySettings = { entity: PrivacySettings; fromCache: boolean };

const requestPrivacySettings = dedupeAsyncThunk(
  (isForced: boolean, id: EntityId): AppThunk<Promise<ReadPrivacySettings>> =>
    async (dispatch, getState) =>
      dispatch(
        apiGetEntity(
          GET_PRIVACY_SETTINGS,
          GATEWAY_COMMUNITY_AUTH,
          `/profiles/${id}/privacy-settings`,
          entityTypes.PRIVACY_SETTINGS,
          resolveId(getState, id),
          {
            answer: s.wrapped(privacySettings),
            caching: isForced ? false : undefined,
            transformEntity: ({ _source, _updated, ...settings }) => settings,
          },
        ),
      ),
  true,
  UNTIL_WRITTEN,
);

/** Gives nothing after a failure. */
export const getPrivacySettings =
  (isForced = false, id: EntityId = 'me'): AppThunk<Promise<ReadPrivacySettings | undefined>> =>
  async (dispatch) => {
    try {
      return await dispatch(requestPrivacySettings(isForced, id));
    } catch (error) {
      log('Error getting privacy settings: ', error);
      return undefined;
    }
  };

/** Shows the change at once and takes it back when the service refuses it. Never rejects; false then. */
export const updatePrivacySettings =
  (change: PrivacySetting): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { privacySetting, accessLevel } = change;
    const { PRIVACY_SETTINGS } = entityTypes;
    const id = requireOwnId(getState);
    const before = getPrivacySelector(getState())?.[privacySetting];
    const show = () => dispatch(setEntity(PRIVACY_SETTINGS, id, { [privacySetting]: accessLevel }, true));

    show();
    try {
      const path = `/profiles/${id}/privacy-settings`;
      await dispatch(apiPatch(UPDATE_PRIVACY_SETTINGS, GATEWAY_COMMUNITY_AUTH, path, [change]));
      show();
      return true;
    } catch (error) {
      log('Error updating privacy settings', error);
      const takeBack = (settings: Partial<PrivacySettings>) => {
        const { [privacySetting]: shown, ...others } = settings;
        // The member may have changed it once more in the meantime.
        if (shown !== accessLevel) return settings;
        return before === undefined ? others : { ...others, [privacySetting]: before };
      };
      dispatch(setEntity(PRIVACY_SETTINGS, id, {}, takeBack));
      return false;
    }
  };

export const submitEvent =
  (type: UserEventType): AppThunk<Promise<unknown>> =>
  async (dispatch) => {
    try {
      return await dispatch(apiPost(SUBMIT_EVENT, GATEWAY_COMMUNITY_AUTH, `/profiles/me/events/${type}`));
    } catch (error) {
      log('Error setting user event: ', error);
      return undefined;
    }
  };

/** The member's events of one kind, of which only the number is read; the list is empty until there is one. */
export const getUserEvents = (type: UserEventType): AppThunk<Promise<{ data: unknown[] }>> =>
  apiGet(GET_EVENT, GATEWAY_COMMUNITY_AUTH, `/profiles/me/events/${type}`, null, {
    answer: s.wrapped(s.list(s.anything)),
  });

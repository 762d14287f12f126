import { addEntitiesFromApiData } from '@/gateway/apiGetCollection';
import { apiGetEntity, getDefaultApiEntityTransform } from '@/gateway/apiGetEntity';
import { statusOf } from '@/gateway/GatewayError';
import { gatewayIds } from '@/gateway/gatewayIds';
import { apiGet, apiHead, apiPatch, apiPost } from '@/gateway/requests';
import { debugLog } from '@/platform/reporting/debugLog';
import { dedupeAsyncThunk } from '@/store/dedupeAsyncThunk';
import { getEntity } from '@/store/entities/entitiesReducer';
import { type Entity, type EntityId, setEntity } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';
import type { UserEventType } from '../account/memberTables';
import { requireOwnId, resolveId } from '../account/requireOwnId';
import { CHECK_USER_NAME_REGISTERED } from './profileAnswers';

export const GET_PROFILE = 'profileActions/GET_PROFILE';
export const ACCOUNTS_CHECK_USER_NAME = 'profileActions/ACCOUNTS_CHECK_USER_NAME';
export const UPDATE_PROFILE = 'accountActions/UPDATE_PROFILE';
export const GET_PRIVACY_SETTINGS = 'profileActions/GET_PRIVACY_SETTINGS';
export const UPDATE_PRIVACY_SETTINGS = 'profileActions/PrivacySettings';
export const SUBMIT_EVENT = 'profileActions/SUBMIT_EVENT';
export const GET_EVENT = 'profileActions/GET_EVENT';

/** The fields that signing in reads; the features that show a profile know more of them. */
export type ProfileRecord = Entity & {
  currentJourney?: Entity | null;
  weighIns?: Entity[];
  userEvents?: { userEventType: number }[];
  biography?: string;
  coverPhotoId?: EntityId;
  /** Bits, or names with commas between them. */
  diet?: number | string;
  medical?: number | string;
};

export type PrivacySetting = { privacySetting: number; accessLevel: number };
/** Access level by setting. */
export type PrivacySettings = Record<number, number>;
export type UserEvent = { userEventType?: number; [field: string]: unknown };

const { GATEWAY_COMMUNITY_AUTH } = gatewayIds;
const log = debugLog('AppActions');

/** Never rejects: whoever needs the profile finds it in the store, or doesn't. */
export const getProfile = dedupeAsyncThunk(
  (isForced = false, id: EntityId = 'me'): AppThunk<Promise<void>> =>
    async (dispatch, getState) => {
      try {
        const profileId = resolveId(getState, id);
        const path = `/profiles/${profileId}`;
        const { entity: profile } = await dispatch(
          apiGetEntity<ProfileRecord>(
            GET_PROFILE,
            gatewayIds.GATEWAY_COMMUNITY_V4_AUTH,
            path,
            entityTypes.PROFILE,
            profileId,
            isForced ? { caching: false } : {},
          ),
        );
        const stamp = getDefaultApiEntityTransform(path, GET_PROFILE);
        const { currentJourney, weighIns } = profile;
        if (currentJourney) {
          dispatch(addEntitiesFromApiData([currentJourney], entityTypes.JOURNEY, undefined, stamp));
        }
        if (weighIns?.length) {
          dispatch(addEntitiesFromApiData(weighIns, entityTypes.WEIGH_IN, undefined, stamp));
        }
      } catch (error) {
        log('Error getting profile', error);
      }
    },
  true,
);

/** True when nobody has the name yet. */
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
  (fields: Partial<ProfileRecord>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const id = requireOwnId(getState);
    await dispatch(apiPatch(UPDATE_PROFILE, GATEWAY_COMMUNITY_AUTH, `/profiles/${id}`, fields));
    dispatch(setEntity(entityTypes.PROFILE, id, fields, true));
  };

/** Gives nothing after a failure. */
export const getPrivacySettings = dedupeAsyncThunk(
  (
    isForced = false,
    id: EntityId = 'me',
  ): AppThunk<Promise<{ entity: PrivacySettings; fromCache: boolean } | undefined>> =>
    async (dispatch, getState) => {
      try {
        return await dispatch(
          apiGetEntity<PrivacySettings>(
            GET_PRIVACY_SETTINGS,
            GATEWAY_COMMUNITY_AUTH,
            `/profiles/${id}/privacy-settings`,
            entityTypes.PRIVACY_SETTINGS,
            resolveId(getState, id),
            {
              ...(isForced ? { caching: false } : {}),
              transformResponse: ({ data }: { data: PrivacySetting[] }) => ({
                data: Object.fromEntries(
                  data.map(({ privacySetting, accessLevel }) => [privacySetting, accessLevel]),
                ),
              }),
              transformEntity: ({ _source, _updated, ...settings }) => settings,
            },
          ),
        );
      } catch (error) {
        log('Error getting privacy settings: ', error);
        return undefined;
      }
    },
  true,
);

/** Shows the change at once and takes it back when the service refuses it. Never rejects. */
export const updatePrivacySettings =
  (change: PrivacySetting): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { privacySetting, accessLevel } = change;
    const { PRIVACY_SETTINGS } = entityTypes;
    const id = requireOwnId(getState);
    const before = getEntity<PrivacySettings>(getState().entities, PRIVACY_SETTINGS, id)?.[privacySetting];
    const show = () => dispatch(setEntity(PRIVACY_SETTINGS, id, { [privacySetting]: accessLevel }, true));

    show();
    try {
      const path = `/profiles/${id}/privacy-settings`;
      await dispatch(apiPatch(UPDATE_PRIVACY_SETTINGS, GATEWAY_COMMUNITY_AUTH, path, [change]));
      show();
    } catch (error) {
      log('Error updating privacy settings', error);
      const takeBack = (settings: Entity): Entity => {
        const { [privacySetting]: shown, ...others } = settings;
        // The member may have changed it once more in the meantime.
        if (shown !== accessLevel) return settings;
        return before === undefined ? others : { ...others, [privacySetting]: before };
      };
      dispatch(setEntity(PRIVACY_SETTINGS, id, {}, takeBack));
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

/** The member's events of one kind; the list is empty until there is one. */
export const getUserEvents = (type: UserEventType): AppThunk<Promise<{ data: UserEvent[] }>> =>
  apiGet(GET_EVENT, GATEWAY_COMMUNITY_AUTH, `/profiles/me/events/${type}`);

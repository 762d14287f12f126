import { type JourneyValues, restartJourney as restart } from '@/auth/account/accountApiActions';
import { getProfile } from '@/auth/profile/profileActions';
import { getJourneyIdSelector } from '@/auth/profile/profileSelectors';
import { journeySchema } from '@/auth/profile/records';
import { apiGetCollection } from '@/gateway/apiGetCollection';
import { gatewayIds } from '@/gateway/gatewayIds';
import { apiPost } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { sendThenLook } from '@/gateway/sendOnce';
import { doneOrOverdue } from '@/platform/patience';
import { collectionIds } from '@/store/collections/collectionIds';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';

export const UPDATE_JOURNEYS_START_DETAILS = 'journeyActions/UPDATE_JOURNEYS_START_DETAILS';
export const START_GROUP_JOURNEY = 'journeyActions/START_GROUP_JOURNEY';
export const START_ONLINE_JOURNEY = 'journeyActions/START_ONLINE_JOURNEY';
export const RESTART_JOURNEY = 'journeyActions/RESTART_JOURNEY';
export const GET_USER_JOURNEYS = 'journeyActions/GET_USER_JOURNEYS';

const { GATEWAY_COMMUNITY_AUTH } = gatewayIds;

export const updateJourneysStartDetails =
  (details: { height: number; weight: number }): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const journeyId = getJourneyIdSelector(getState());
    if (!journeyId) throw new Error('There is no journey to confirm');
    const path = `/journeys/${journeyId}/start-details`;
    await dispatch(apiPost(UPDATE_JOURNEYS_START_DETAILS, GATEWAY_COMMUNITY_AUTH, path, details));
    await doneOrOverdue(dispatch(getProfile(true)));
  };

/** A member has one journey: if there is another one after a lost answer, it has been started. */
const start =
  (request: AppThunk<Promise<unknown>>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const oldId = getJourneyIdSelector(getState());
    const look: AppThunk<Promise<true | undefined>> = async (dispatch, getState) => {
      await dispatch(getProfile(true));
      return getJourneyIdSelector(getState()) !== oldId || undefined;
    };
    try {
      await dispatch(sendThenLook(request, look));
    } finally {
      // Refused, too: it may have been started by an earlier try, or on another phone.
      await doneOrOverdue(dispatch(getProfile(true)));
    }
  };

type GroupJourney = {
  startDateUTC: string;
  currentHeight: number;
  targetWeight: number;
  startWeight: number;
};

export const startGroupJourney = (journey: GroupJourney) =>
  start(apiPost(START_GROUP_JOURNEY, GATEWAY_COMMUNITY_AUTH, '/journeys/group-start', journey));

export const startOnlineJourney = (weights: { currentWeight: number; targetWeight: number }) =>
  start(apiPost(START_ONLINE_JOURNEY, GATEWAY_COMMUNITY_AUTH, '/journeys', weights));

export const restartJourney = (journey: JourneyValues) => restart(journey, RESTART_JOURNEY);

export const getUserJourneys = () =>
  apiGetCollection(
    GET_USER_JOURNEYS,
    GATEWAY_COMMUNITY_AUTH,
    '/profiles/me/journeys',
    collectionIds.USER_JOURNEYS,
    { limit: 12 },
    { answer: s.page(s.list(journeySchema)), entityType: entityTypes.JOURNEY, caching: false },
  );

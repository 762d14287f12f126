import { getProfile } from '@/auth/profile/profileActions';
import { getJourneyIdSelector } from '@/auth/profile/profileSelectors';
import { gatewayIds } from '@/gateway/gatewayIds';
import { apiPost } from '@/gateway/requests';
import type { AppThunk } from '@/store/types';

export const UPDATE_JOURNEYS_START_DETAILS = 'journeyActions/UPDATE_JOURNEYS_START_DETAILS';
export const START_GROUP_JOURNEY = 'journeyActions/START_GROUP_JOURNEY';

const { GATEWAY_COMMUNITY_AUTH } = gatewayIds;

export const updateJourneysStartDetails =
  (details: { height: number; weight: number }): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const journeyId = getJourneyIdSelector(getState());
    if (!journeyId) throw new Error('There is no journey to confirm');
    const path = `/journeys/${journeyId}/start-details`;
    await dispatch(apiPost(UPDATE_JOURNEYS_START_DETAILS, GATEWAY_COMMUNITY_AUTH, path, details));
    await dispatch(getProfile(true));
  };

type GroupJourney = {
  startDateUTC: string;
  currentHeight: number;
  targetWeight: number;
  startWeight: number;
};

export const startGroupJourney =
  (journey: GroupJourney): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(apiPost(START_GROUP_JOURNEY, GATEWAY_COMMUNITY_AUTH, '/journeys/group-start', journey));
    await dispatch(getProfile(true));
  };

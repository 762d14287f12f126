import { requireOwnId } from '@/auth/account/requireOwnId';
import { getProfile } from '@/auth/profile/profileActions';
import { weighInSchema } from '@/auth/profile/records';
import { weighInFields } from '@/auth/profile/weighInFields';
import { formValueSelector } from '@/forms/state/formSelectors';
import { formNames } from '@/forms/tables/formNames';
import { apiGetCollection } from '@/gateway/apiGetCollection';
import { gatewayIds } from '@/gateway/gatewayIds';
import { apiGet, apiPatch } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { creatorOf } from '@/store/actions';
import { userWeighInsCollectionId } from '@/store/collections/collectionIds';
import { collectionViewIds } from '@/store/collections/collectionViewIds';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';
import { weighInTypes } from './weighInSlice';

export const GET_USER_WEIGH_INS = 'weighInActions/GET_USER_WEIGH_INS';
export const POST_UPDATE_WEIGHT = 'weighInActions/POST_UPDATE_WEIGHT';

const COMMUNITY = gatewayIds.GATEWAY_COMMUNITY_AUTH;
const WEIGH_INS_SHOWN = 12;

/** The verdict on a weight, for the steps that show it and wait for it. */
const weightChecked = creatorOf(weighInTypes.VALIDATE_WEIGHT);

export const getUserWeighIns = (): AppThunk<Promise<unknown>> => (dispatch, getState) => {
  const userId = requireOwnId(getState);
  return dispatch(
    apiGetCollection(
      GET_USER_WEIGH_INS,
      COMMUNITY,
      `/profiles/${userId}/weigh-ins`,
      userWeighInsCollectionId({ userId }),
      { limit: WEIGH_INS_SHOWN },
      {
        answer: s.page(s.list(weighInSchema)),
        entityType: entityTypes.WEIGH_IN,
        caching: false,
        updatePaginationView: { target: collectionViewIds.WEIGH_IN_HISTORY },
      },
    ),
  );
};

/** Asks whether a new weigh-in's weight is plausible; the answer goes to the weigh-in state. */
export const validateWeight =
  (weight: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const weighingDateUTC = getState().weighIn.weighInToAdd?.weighingDateUTC || undefined;
    const query = { weight, generateWarning: true, weighingDateUTC };
    try {
      await dispatch(apiGet(weighInTypes.VALIDATE_WEIGHT, COMMUNITY, '/profiles/me/weigh-ins/weight', query));
    } catch (error) {
      dispatch(weightChecked(error));
    }
  };

/** Sends the weigh-in being edited; with `generateWarning` it is only judged, not stored. */
export const updateWeight =
  (generateWarning = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const weighIn = getState().weighIn.weighInById;
    if (!weighIn) throw new Error('No weigh-in is being edited');
    const weight = formValueSelector(formNames.EWI_EDIT_WEIGHT, weighInFields.CURRENT_WEIGHT)(getState());
    const path = `/profiles/${requireOwnId(getState)}/weigh-ins/${weighIn.id}`;
    try {
      await dispatch(apiPatch(POST_UPDATE_WEIGHT, COMMUNITY, path, { weight, generateWarning }));
      dispatch(weightChecked({ response: [] }));
    } catch (error) {
      dispatch(weightChecked(error));
    }
    try {
      await dispatch(getProfile(true));
      await dispatch(getUserWeighIns());
    } catch (errorObject) {
      captureErrorReport({ errorMessage: 'Error reloading weigh-ins', errorObject });
    }
  };

import { requireOwnId } from '@/auth/account/requireOwnId';
import { gatewayIds } from '@/gateway/gatewayIds';
import { accepting, apiGet } from '@/gateway/requests';
import { debugLog } from '@/platform/reporting/debugLog';
import { creatorOf } from '@/store/actions';
import type { AppThunk } from '@/store/types';
import { SET_FEATURE_ACCESS } from './betaFeature';

const GET_FEATURE_ACCESS = 'betaFeatureActions/GET_FEATURE_ACCESS';
const log = debugLog('betaFeatureActions');

export const setFeatureAccess = creatorOf(SET_FEATURE_ACCESS);

/** Only a 204 turns a feature on; whatever else happens turns it off. */
export const getFeatureAccess =
  (feature: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const userId = requireOwnId(getState);
    const path = `/beta-feature/${userId}/${feature}`;
    let isOn = true;
    try {
      await dispatch(
        apiGet(GET_FEATURE_ACCESS, gatewayIds.GATEWAY_BETAFEATURE_AUTH, path, null, accepting(204)),
      );
    } catch {
      log(`No access to ${feature} for member ${userId}`);
      isOn = false;
    }
    dispatch(setFeatureAccess({ [feature]: isOn }));
  };

import { nobodySignedIn } from '@/gateway/GatewayError';
import { gatewayIds } from '@/gateway/gatewayIds';
import { apiGet } from '@/gateway/requests';
import { decodeToken } from '@/platform/jsonWebToken';
import { debugLog } from '@/platform/reporting/debugLog';
import { messageOf } from '@/platform/reporting/messageOf';
import { signedInMemberOf } from '@/store/member';
import type { AppDispatch, GetState } from '@/store/types';
import { groupOrOnlineSelector } from '../account/accountState';
import { GET_GROUP_MEMBERSHIP_DETAILS, GROUP_MEMBERSHIP_DETAILS_PATH } from '../account/groupAccountActions';
import { IdentityError, isRefusal } from '../identity/identityError';
import { getAuthenticationHelper } from './getAuthenticationHelper';
import { hasRefreshToken } from './refreshTokenStore';
import { updateAccountType } from './sessionActions';
import { hasTokenNotExpired } from './tokenExpiry';

const log = debugLog('useAuthentication');

/** The member is still signed in, but no longer as the kind of member the app was set up for. */
const INVALID_MEMBERSHIP = 'INVALID_MEMBERSHIP';

const renew = async (getState: GetState, dispatch: AppDispatch): Promise<string> => {
  const refresh_token = await hasRefreshToken();
  // Signing nobody out once more would throw whoever is signing in back to the start.
  if (!refresh_token && !signedInMemberOf(getState())) throw nobodySignedIn();
  const renewed = await getAuthenticationHelper().useRefreshToken({ refresh_token });
  if (!renewed) throw new IdentityError('unusable', 'The renewed tokens were not kept');
  const { access_token } = renewed;
  // The request below would ask for the next renewal, and so on without end.
  if (!hasTokenNotExpired(access_token)) throw new IdentityError('unusable', 'The new token has expired');

  const { account_state } = decodeToken(access_token);
  if (account_state === undefined) {
    log('INVALID_TOKEN returned when using refresh token.');
    throw new Error(INVALID_MEMBERSHIP);
  }
  const { GATEWAY_ACCOUNT_AUTH } = gatewayIds;
  await dispatch(apiGet(GET_GROUP_MEMBERSHIP_DETAILS, GATEWAY_ACCOUNT_AUTH, GROUP_MEMBERSHIP_DETAILS_PATH));

  const before = getState().app.accountType;
  const now = groupOrOnlineSelector(account_state);
  if (before === 'public') dispatch(updateAccountType(now));
  else if (now !== 'public' && now !== before) {
    log('*** account type has been updated, invalidate membership and return to splashscreen');
    dispatch(updateAccountType(now));
    throw new Error(INVALID_MEMBERSHIP);
  }
  return access_token;
};

/**
 * A valid access token for a request about to be sent, renewed when it has expired. Only a refusal by the
 * identity server or a changed membership signs the member out; without an answer just the request fails.
 */
export const useAuthentication = async (getState: GetState, dispatch: AppDispatch): Promise<string> => {
  const { accessToken } = getState().authentication;
  if (accessToken && hasTokenNotExpired(accessToken)) return accessToken;

  try {
    return await renew(getState, dispatch);
  } catch (failure) {
    const reason = messageOf(failure);
    log(`Error in useAuthentication: ${reason}`);
    const isOtherMembership = reason === INVALID_MEMBERSHIP;
    if (isOtherMembership || isRefusal(failure)) getAuthenticationHelper().executeRedirectSignin();
    if (isOtherMembership) getAuthenticationHelper().executeRedirectSplashscreen();
    throw failure;
  }
};

import { getAuthenticationHelper } from '@/auth/session/getAuthenticationHelper';
import { hasRefreshToken } from '@/auth/session/refreshTokenStore';

/** The access token says how the account stands, so a change of that calls for a new one. */
export const renewLogin = async (): Promise<void> => {
  const refresh_token = await hasRefreshToken();
  await getAuthenticationHelper().useRefreshToken({ refresh_token });
};

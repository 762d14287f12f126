import { decodeToken, decodeTokenHeader } from '@/platform/jsonWebToken';
import { loginErrorCodes } from '../signIn/loginErrorCodes';
import { IdentityError } from './identityError';
import type { MetadataService } from './metadataService';

const CLOCK_TOLERANCE_S = 60;

const isWithinClockTolerance = (issuedAt: number | undefined): boolean =>
  issuedAt !== undefined && Math.abs(issuedAt - Math.floor(Date.now() / 1000)) <= CLOCK_TOLERANCE_S;

/** Throws unless the token names one of the server's keys and was issued just now. */
export const checkNewToken = async (token: string, metadata: MetadataService): Promise<void> => {
  const { kid } = decodeTokenHeader(token);
  const { iat } = decodeToken(token);
  if (!kid) throw new IdentityError('unusable', 'No kid property in JWT header');

  const isKnown = (keys: { kid: string }[]) => keys.some((key) => key.kid === kid);
  // The server may have changed its keys since they were fetched.
  if (
    !isKnown(await metadata.getSigningKeys()) &&
    !isKnown(await metadata.getSigningKeys({ isRefresh: true }))
  ) {
    throw new IdentityError('unusable', 'No key found to verify token');
  }
  if (!isWithinClockTolerance(iat)) throw new IdentityError('unusable', loginErrorCodes.JWT_NOT_ACTIVE);
};

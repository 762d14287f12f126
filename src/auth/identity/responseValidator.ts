/*
 * Checks a new token's key id and time of issue before it is accepted. The key id is compared with
 * the keys that MetadataService holds or fetches, and the time with the phone's clock. A failed
 * check throws an IdentityError of kind `unusable`, which isn't a refusal and so doesn't end a
 * session.
 */
import { decodeToken, decodeTokenHeader } from '@/platform/jsonWebToken';
import { loginErrorCodes } from '../signIn/loginErrorCodes';
import { authConstants } from './authConstants';
import { IdentityError } from './identityError';
import type { MetadataService } from './metadataService';

/** All in seconds. */
type Clock = { tokenIat?: number; currentTime: number; clockTolerance: number };

/**
 * The difference counts both ways: with a tolerance of 60 and a current time of 1000, 940 and 1060
 * pass and 1061 fails. A token without a time fails.
 */
const isTokenWithinClockTolerance = ({ tokenIat, currentTime, clockTolerance }: Clock): boolean =>
  tokenIat !== undefined && Math.abs(tokenIat - currentTime) <= clockTolerance;

export class ResponseValidator {
  constructor(private readonly metadata: MetadataService) {}

  /** Rejects unless the token names one of the server's keys and was issued just now. */
  async containsValidToken(token: string): Promise<void> {
    const { kid } = decodeTokenHeader(token);
    const { iat: tokenIat } = decodeToken(token);
    // Checked before the keys are asked for, as no key could match.
    if (!kid) throw new IdentityError('unusable', 'No kid property in JWT header');

    // The second lookup runs only when the kept keys lack this id, so a known key costs no extra
    // request.
    const isKnown = (keys: { kid: string }[]) => keys.some((key) => key.kid === kid);
    // The server may have changed its keys since they were fetched.
    if (
      !isKnown(await this.metadata.getSigningKeys()) &&
      !isKnown(await this.metadata.getSigningKeys({ isRefresh: true }))
    ) {
      throw new IdentityError('unusable', 'No key found to verify token');
    }
    // Date.now gives milliseconds, while the token's time is in whole seconds.
    const currentTime = Math.floor(Date.now() / 1000);
    if (
      !isTokenWithinClockTolerance({
        tokenIat,
        currentTime,
        clockTolerance: authConstants.JWT_CLOCK_TOLERANCE,
      })
    ) {
      throw new IdentityError('unusable', loginErrorCodes.JWT_NOT_ACTIVE);
    }
  }
}

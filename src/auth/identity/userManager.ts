import type { OidcSettings } from '@/config/buildConfig';
import { IdentityError } from './identityError';
import { MetadataService } from './metadataService';
import { ResponseValidator } from './responseValidator';
import { type Credentials, type Renewal, TokenClient } from './tokenClient';

export type { Credentials };
export type TokenResponse = { access_token: string; refresh_token: string };

/** Exchanges a password or a refresh token for new tokens at the identity server. Keeps none of them. */
export class UserManager {
  private readonly client: TokenClient;
  private readonly validator: ResponseValidator;

  constructor(settings: OidcSettings) {
    this.client = new TokenClient(settings);
    this.validator = new ResponseValidator(new MetadataService(settings));
  }

  async signInPassword(credentials: Credentials): Promise<TokenResponse> {
    const response = await this.client.exchangeCredentials(credentials);
    if (!response) throw new IdentityError('unusable', 'No response returned from token endpoint');
    return this.accept(response, 'No access token returned from token endpoint');
  }

  /** `keep` is given the next refresh token when the access token can't be accepted: the old one is used up. */
  async useRefreshToken(
    renewal: Renewal,
    keep?: (refreshToken: string) => Promise<void>,
  ): Promise<TokenResponse> {
    const response = await this.client.exchangeRefreshToken(renewal);
    if (!response) throw new IdentityError('unusable', 'No result from token endpoint');
    try {
      return await this.accept(response, 'No access token returned from token refresh endpoint');
    } catch (failure) {
      const { refresh_token } = response;
      if (typeof refresh_token === 'string' && refresh_token) await keep?.(refresh_token);
      throw failure;
    }
  }

  private async accept(response: Record<string, unknown>, withoutToken: string): Promise<TokenResponse> {
    if (typeof response.access_token !== 'string' || !response.access_token) {
      throw new IdentityError('unusable', withoutToken);
    }
    await this.validator.containsValidToken(response.access_token);
    return response as TokenResponse;
  }
}

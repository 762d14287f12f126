import type { OidcSettings } from '@/config/buildConfig';
import { IdentityError } from './identityError';
import { postForm } from './jsonService';
import { MetadataService } from './metadataService';
import { checkNewToken } from './responseValidator';

export type Credentials = { username: string; password: string };
export type TokenResponse = { access_token: string; refresh_token: string };

/** Exchanges a password or a refresh token for new tokens at the identity server. Keeps none of them. */
export class UserManager {
  private readonly metadata: MetadataService;

  constructor(private readonly settings: OidcSettings) {
    this.metadata = new MetadataService(settings);
  }

  signInPassword({ username, password }: Credentials): Promise<TokenResponse> {
    return this.exchange(
      { username, password, grant_type: 'password', scope: 'api offline_access' },
      'No access token returned from token endpoint',
    );
  }

  async exchangeRefreshToken({ refresh_token }: { refresh_token: string | null }): Promise<TokenResponse> {
    if (!refresh_token) throw new IdentityError('refused', 'A refresh_token is required');
    return this.exchange(
      { refresh_token, grant_type: 'refresh_token' },
      'No access token returned from token refresh endpoint',
    );
  }

  private async exchange(form: Record<string, string>, withoutToken: string): Promise<TokenResponse> {
    const endpoint = await this.metadata.getTokenEndpoint();
    const response = await postForm(endpoint, { ...form, client_id: this.settings.client_id });
    if (typeof response?.access_token !== 'string' || !response.access_token) {
      throw new IdentityError('unusable', withoutToken);
    }
    await checkNewToken(response.access_token, this.metadata);
    return response as TokenResponse;
  }
}

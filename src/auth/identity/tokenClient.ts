import type { OidcSettings } from '@/config/buildConfig';
import { IdentityError } from './identityError';
import { postForm } from './jsonService';
import { MetadataService } from './metadataService';

export type Credentials = { username: string; password: string };
export type Renewal = { refresh_token: string | null };

/** Posts the two grants to the token endpoint. Its answers are not checked yet. */
export class TokenClient {
  private readonly metadata: MetadataService;

  constructor(private readonly settings: OidcSettings) {
    this.metadata = new MetadataService(settings);
  }

  async exchangeCredentials({ username, password }: Credentials) {
    if (!this.settings.client_id) throw new IdentityError('unusable', 'No client id provided');
    return this.post({ username, password, grant_type: 'password', scope: 'api offline_access' });
  }

  async exchangeRefreshToken({ refresh_token }: Renewal) {
    if (!refresh_token) throw new IdentityError('refused', 'A refresh_token is required');
    if (!this.settings.client_id) throw new IdentityError('unusable', 'A client_id is required');
    return this.post({ refresh_token, grant_type: 'refresh_token' });
  }

  private async post(form: Record<string, string>): Promise<Record<string, unknown> | null> {
    return postForm(await this.metadata.getTokenEndpoint(), { ...form, client_id: this.settings.client_id });
  }
}

/*
 * Finds the identity server's token endpoint and signing keys, fetching them when first needed.
 * Both getters go through getMetadataProperty, which loads the discovery document unless the
 * settings already hold it. Results are written into the settings object that was passed in, so
 * whoever shares that object sees them too.
 */
import type { OidcSettings } from '@/config/buildConfig';
import { IdentityError } from './identityError';
import { getJson } from './jsonService';

const DISCOVERY_PATH = '.well-known/openid-configuration';
const KEY_SET_TYPE = 'application/jwk-set+json';

type SigningKeys = NonNullable<OidcSettings['signingKeys']>;
type Metadata = NonNullable<OidcSettings['metadata']>;

const isAddress = (value: unknown): value is string =>
  typeof value === 'string' && /^https?:\/\//.test(value);

/**
 * A configured metadataUrl wins, then an authority that already holds the discovery path.
 * Otherwise the path is appended with exactly one slash between: "a" and "a/" give the same
 * result.
 */
const getMetadataUrl = ({ metadataUrl, authority }: OidcSettings): string => {
  if (metadataUrl) return metadataUrl;
  if (authority.includes(DISCOVERY_PATH)) return authority;
  return `${authority}${authority.endsWith('/') ? '' : '/'}${DISCOVERY_PATH}`;
};

/** The identity server's addresses and keys. What was fetched and found usable is kept in the settings. */
export class MetadataService {
  constructor(private readonly settings: OidcSettings) {}

  getTokenEndpoint(): Promise<string> {
    return this.getMetadataProperty('token_endpoint');
  }

  async getSigningKeys({ isRefresh = false } = {}): Promise<SigningKeys> {
    // A refresh skips the kept keys but still uses kept metadata for the address.
    if (this.settings.signingKeys && !isRefresh) return this.settings.signingKeys;
    const { keys } = await getJson(await this.getMetadataProperty('jwks_uri'), [KEY_SET_TYPE]);
    if (!Array.isArray(keys)) throw new IdentityError('unusable', 'Missing keys on keyset');
    this.settings.signingKeys = keys;
    return keys;
  }

  private async getMetadataProperty(name: keyof Metadata): Promise<string> {
    const metadata =
      this.settings.metadata ?? ((await getJson(getMetadataUrl(this.settings))) as Metadata | null);
    const value = metadata?.[name];
    if (!isAddress(value)) throw new IdentityError('unusable', `Metadata doesn't contain property ${name}`);
    // Kept only when both addresses are usable. With one of them missing, the other can still be
    // returned, and the next call fetches the document again.
    if (isAddress(metadata?.token_endpoint) && isAddress(metadata.jwks_uri))
      this.settings.metadata = metadata;
    return value;
  }
}

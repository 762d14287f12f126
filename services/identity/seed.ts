import type { JWK } from 'jose';

export type SigningKey = { kid: string; privateKey: JWK; publicKey: JWK };

type IdentityState = {
  /** Newest first. An older key still vouches for tokens that it signed. */
  keys: SigningKey[];
  tokenLifetimeSeconds: number;
  sessions: Record<string, { memberId: string; startedUTC: string }>;
  /** By the token's hash: the file never holds a usable token. */
  refreshTokens: Record<string, { sessionId: string; replacedAt?: number }>;
};

export const seedIdentity = (): IdentityState => ({
  keys: [],
  tokenLifetimeSeconds: 3600,
  sessions: {},
  refreshTokens: {},
});

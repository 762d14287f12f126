// Nothing calls these: what the app needs of a token's claims it reads from the token.
import { createAction } from '@/store/actions';

export const STORE_IDENTITY = 'identityActions/STORE_IDENTITY';

const CLAIMS_TO_STORE = ['name', 'email', 'sub', 'preferred_username', 'account_state'];

type Claims = Record<string, unknown>;

declare module '@/store/actions' {
  interface Payloads {
    [STORE_IDENTITY]: Claims | null;
  }
}

/** Tells listeners who the first identity is; no slice keeps it. */
export const storeIdentity = ({ identities }: { identities?: { parsedClaims?: Claims }[] }) => {
  const claims = identities?.[0]?.parsedClaims;
  const kept = claims && Object.entries(claims).filter(([name]) => CLAIMS_TO_STORE.includes(name));
  return createAction(STORE_IDENTITY, kept ? Object.fromEntries(kept) : null);
};

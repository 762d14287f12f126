/** The claims the app reads. Which of them a token carries is up to the identity server. */
export type TokenClaims = {
  sub?: string;
  exp?: number;
  iat?: number;
  preferred_username?: string;
  role?: string | string[];
  zoneinfo?: string;
  account_state?: number;
  group_id?: string | number | (string | number)[];
  aua?: string;
};

const decodePart = (token: string, index: 0 | 1): Record<string, unknown> => {
  try {
    const base64 = (token.split('.')[index] ?? '').replace(/-/g, '+').replace(/_/g, '/');
    const bytes = atob(base64);
    // atob gives bytes; names and claims may hold any letter.
    const text = decodeURIComponent(
      Array.from(bytes, (byte) => `%${byte.charCodeAt(0).toString(16).padStart(2, '0')}`).join(''),
    );
    const part: unknown = JSON.parse(text);
    if (part && typeof part === 'object') return part as Record<string, unknown>;
  } catch {
    // The parsers' own messages quote what they read, and this is a secret.
  }
  throw new Error('Invalid token specified');
};

/** Reads the claims without checking the signature. Throws when the text is no token. */
export const decodeToken = (token: string): TokenClaims => decodePart(token, 1);
export const decodeTokenHeader = (token: string): { kid?: string } => decodePart(token, 0);

import { decodeToken } from '@/platform/jsonWebToken';

/** A token that can't be read, or never says when it ends, counts as expired. */
export const hasTokenNotExpired = (token: string | null | undefined): boolean => {
  if (!token) return false;
  try {
    return (decodeToken(token).exp ?? 0) * 1000 > Date.now();
  } catch {
    return false;
  }
};

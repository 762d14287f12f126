import { maybeCompleteAuthSession } from 'expo-web-browser';

const REDIRECT_PATH = '/oauth-redirect';

/** A browser can't be sent to the app's own scheme. */
export const redirectAddress = (_appAddress: string): string => `${window.location.origin}${REDIRECT_PATH}`;

export const completeSignInWindow = (): boolean =>
  window.location.pathname === REDIRECT_PATH && maybeCompleteAuthSession().type === 'success';

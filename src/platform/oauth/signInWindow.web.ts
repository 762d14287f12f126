import type { Start } from './signInWindow';

const REDIRECT_PATH = '/oauth-redirect';

/** A browser can't be sent to the app's own scheme. */
export const redirectAddress = (_appAddress: string): string => `${window.location.origin}${REDIRECT_PATH}`;

export const startUnlessSignInWindow: Start = (register, loadRoot) => {
  const start = () => register(loadRoot());
  if (window.location.pathname === REDIRECT_PATH) {
    // Only that window has a use for the library.
    import('expo-web-browser').then(({ maybeCompleteAuthSession }) => {
      if (maybeCompleteAuthSession().type !== 'success') start();
    }, start);
  } else start();
};

/** Empties the whole store, saved slices included. */
export const LOGOUT_USER = 'appActions/LOGOUT_USER';

declare module './actions' {
  interface Payloads {
    [LOGOUT_USER]: undefined;
  }
}

/** Empties the whole store, saved slices included, but for the slices that its `meta.kept` names. */
export const LOGOUT_USER = 'appActions/LOGOUT_USER';

declare module './actions' {
  interface Payloads {
    [LOGOUT_USER]: undefined;
  }
}

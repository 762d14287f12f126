/** Empties the whole store, saved slices included. */
export const LOGOUT_USER = 'appActions/LOGOUT_USER';

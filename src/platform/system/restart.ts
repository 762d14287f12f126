import { reloadAppAsync } from 'expo';

/** Loads the app's code again from its entry point; what is saved stays. */
export const restartApp = (): Promise<void> => reloadAppAsync();

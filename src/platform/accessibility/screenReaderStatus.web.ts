import type { screenReaderStatus as Status } from './screenReaderStatus';

/** Browsers keep it to themselves: to take every visitor for a blind one would serve nobody. */
export const screenReaderStatus: typeof Status = () => () => undefined;

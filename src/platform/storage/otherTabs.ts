/** A phone runs the app once, and nobody else uses what is stored. */
export const setInUse = (_isInUse: boolean): void => {};
export const isInUseElsewhere = async (): Promise<boolean> => false;

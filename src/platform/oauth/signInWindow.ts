/** Where a provider sends the member back to. */
export const redirectAddress = (appAddress: string): string => appAddress;

/** Whether this is only the window of a provider's sign-in, come back with its answer; it is then handed over. */
export const completeSignInWindow = (): boolean => false;

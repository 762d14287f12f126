import type { ComponentType } from 'react';

export type Start = (register: (root: ComponentType) => void, loadRoot: () => ComponentType) => void;

/** Where a provider sends the member back to. */
export const redirectAddress = (appAddress: string): string => appAddress;

/** The window of a provider's sign-in, come back with its answer, only hands that over. Phones have no such window. */
export const startUnlessSignInWindow: Start = (register, loadRoot) => register(loadRoot());

import type { HostInstance, ViewProps } from 'react-native';

/** Phones move the focus into a new page, and back to where it was, by themselves. */
export const enterPage = (_page: HostInstance | null): void => undefined;
export const enterPageAnew = (): void => undefined;
export const pageFocusProps: ViewProps = {};

import type { HostInstance } from 'react-native';

/** In the browser the screen reader follows the keyboard's focus, which plain texts don't take by themselves. */
export const moveScreenReaderFocus = (element: HostInstance | null): void => {
  const node = element as unknown as HTMLElement | null;
  if (node && node.tabIndex < 0) {
    node.tabIndex = -1;
    node.style.outline = 'none';
  }
  node?.focus();
};

export const focusedElement = (): HostInstance | null =>
  document.activeElement as unknown as HostInstance | null;

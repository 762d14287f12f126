import { AccessibilityInfo, type HostInstance } from 'react-native';

/** Makes the screen reader go on from this element. */
export const moveScreenReaderFocus = (element: HostInstance | null): void => {
  if (element) AccessibilityInfo.sendAccessibilityEvent(element, 'focus');
};

/** What has the keyboard's focus, to give it back later; phones keep track of that themselves. */
export const focusedElement = (): HostInstance | null => null;

import type { AccessibilityRole, AccessibilityState, ViewProps } from 'react-native';

/** A control's state as properties of its view. The phones speak any state of any role. */
export const stateProps = (
  _role: AccessibilityRole,
  { busy, checked, expanded, selected }: AccessibilityState = {},
): ViewProps => ({
  'aria-busy': busy,
  'aria-checked': checked,
  'aria-expanded': expanded,
  'aria-selected': selected,
});

/** Makes a panel that is no `Modal` all that a screen reader finds while it is open. */
export const dialogProps = (isOpen: boolean, _name: string): ViewProps => ({
  'aria-modal': isOpen,
  accessibilityViewIsModal: isOpen,
});

/** Of a heading that opens and closes what stands under it. */
export const foldingRole: AccessibilityRole = 'header';

import type * as Phone from './spokenProps';

/** A browser knows one way for each role to say that it is on, and ignores the others. */
const onAttributes: Record<string, string> = {
  button: 'aria-pressed',
  togglebutton: 'aria-pressed',
  imagebutton: 'aria-pressed',
  checkbox: 'aria-checked',
  radio: 'aria-checked',
  switch: 'aria-checked',
  tab: 'aria-selected',
};

export const stateProps: typeof Phone.stateProps = (role, { busy, checked, expanded, selected } = {}) => ({
  'aria-busy': busy,
  'aria-expanded': expanded,
  [onAttributes[role] ?? 'aria-current']: checked ?? selected,
});

export const dialogProps: typeof Phone.dialogProps = (isOpen, name) =>
  isOpen ? { role: 'dialog', 'aria-modal': true, 'aria-label': name } : {};

/** A browser's headings can't be pressed with the space bar, nor do they say that they can be pressed. */
export const foldingRole: typeof Phone.foldingRole = 'button';

import type { KeyboardEvent } from 'react';
import type * as Phone from './adjustable';

export const adjustableProps: typeof Phone.adjustableProps = ({
  label,
  min,
  max,
  now,
  text,
  page,
  onChange,
}) => {
  const byKey: Partial<Record<string, number>> = {
    ArrowLeft: now - 1,
    ArrowDown: now - 1,
    ArrowRight: now + 1,
    ArrowUp: now + 1,
    PageDown: now - page,
    PageUp: now + page,
    Home: min,
    End: max,
  };
  return {
    role: 'slider',
    tabIndex: 0,
    'aria-label': label,
    'aria-valuemin': min,
    'aria-valuemax': max,
    'aria-valuenow': Math.min(Math.max(now, min), max),
    'aria-valuetext': text,
    onKeyDown: (event: KeyboardEvent) => {
      const value = byKey[event.key];
      if (value === undefined || event.altKey || event.metaKey) return;
      event.preventDefault();
      onChange(value);
    },
  };
};

import type { ViewProps } from 'react-native';

export type Adjustable = {
  label: string;
  min: number;
  max: number;
  now: number;
  /** What is said for the value. */
  text: string;
  /** How far the page keys go. */
  page: number;
  /** The value may lie beyond either end. */
  onChange: (value: number) => void;
};

/** Lets a screen reader or a keyboard move what fingers drag. */
export const adjustableProps = ({ label, text, now, onChange }: Adjustable): ViewProps => ({
  accessible: true,
  accessibilityRole: 'adjustable',
  accessibilityLabel: label,
  accessibilityValue: { text },
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }) =>
    onChange(now + (nativeEvent.actionName === 'increment' ? 1 : -1)),
});

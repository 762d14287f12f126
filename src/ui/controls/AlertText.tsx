import { isValidElement, type ReactNode } from 'react';
import { Text, type TextProps } from 'react-native';
import { useAnnouncement } from '@/platform/accessibility/useAnnouncement';

const wordsOf = (node: ReactNode): string => {
  if (Array.isArray(node)) return node.map(wordsOf).join('');
  if (isValidElement<{ children?: ReactNode }>(node)) return wordsOf(node.props.children);
  return typeof node === 'string' || typeof node === 'number' ? String(node) : '';
};

/** A text that a screen reader says as soon as it appears. */
export const AlertText = (text: TextProps) => {
  useAnnouncement(wordsOf(text.children));
  return <Text accessibilityRole="alert" accessibilityLiveRegion="polite" {...text} />;
};

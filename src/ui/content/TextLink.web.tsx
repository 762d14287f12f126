import type { KeyboardEvent } from 'react';
import { Text } from 'react-native';
import type { TextLinkProps } from './TextLink';

/** No anchor of the browser's, which would open any address that a member writes. */
export const TextLink = ({ onPress, ...text }: TextLinkProps) => {
  const keyboard = {
    onKeyDown: ({ key }: KeyboardEvent) => {
      if (key === 'Enter') onPress();
    },
  };
  return <Text accessibilityRole="link" {...text} {...keyboard} onPress={onPress} />;
};

import type { KeyboardEvent } from 'react';
import { Text } from 'react-native';
import type { TextLinkProps } from './TextLink';

/** No anchor of the browser's, which would open any address that a member writes. */
export const TextLink = ({ onPress, ...text }: TextLinkProps) => {
  const keyboard = {
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key !== 'Enter') return;
      // Else the same key also presses the button of a question that opens.
      event.preventDefault();
      onPress();
    },
  };
  return <Text accessibilityRole="link" {...text} {...keyboard} onPress={onPress} />;
};

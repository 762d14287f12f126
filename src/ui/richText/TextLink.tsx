import { Text, type TextProps } from 'react-native';
import { usePressLimit } from '../buttons/usePressLimit';

type TextLinkProps = Pick<TextProps, 'children'> & { onPress: () => void };

/** A link within a text. No anchor in the browser, which would open any address that a member writes. */
export const TextLink = ({ onPress, ...text }: TextLinkProps) => (
  <Text accessibilityRole="link" {...text} onPress={usePressLimit(onPress)} />
);
